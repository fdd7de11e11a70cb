import { useState, type ReactNode } from 'react';
import { useLoad, type Load } from '@/components/loading/useLoad';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { _getPremiseAreas, type Place } from '@/core/backend/premises';
import type { Area } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import { observable, useObservable, type Observable } from '@/core/observable';

/** The premise's areas, once they are loaded. */
type KnownAreas = Observable<Area[] | undefined>;

/** Loads a premise's areas for a step and, as `known`, for the sheets that it opens. With `held`, nothing is loaded. */
export function usePremiseAreas(place: Place, title?: string, held?: Area[]) {
  const failure = useFailureSheet({ title });
  const [known] = useState<KnownAreas>(() => observable(held));
  const load = useLoad((watch) => rows(watch(_getPremiseAreas(place))), {
    key: place.premiseId,
    held,
    onLoaded: known.set,
    onFailure: failure.show,
  });
  return { ...load, known };
}

type Props = { place: Place; known: KnownAreas; children: (areas: Load<Area[]>) => ReactNode };

/** Gives the areas to an open sheet, which doesn't re-render with its step. Loads them if the step couldn't. */
export function SheetAreas({ place, known, children }: Props) {
  const held = useObservable(known);
  const load = useLoad(() => rows(_getPremiseAreas(place)), { held, onLoaded: known.set });
  return children(held ? { ...load, data: held, state: 'ready' } : load);
}
