import { useState, type ReactNode } from 'react';
import { useLoad, type Load } from '@/components/loading/useLoad';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { _getPremiseAreas, type Place } from '@/core/backend/premises';
import type { Area } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import { observable, useObservable, type Observable } from '@/core/observable';

/** What was read of them so far. */
type KnownAreas = Observable<Area[] | undefined>;

/** The areas of a premise for a step and, as `known`, for the sheets that it opens. `held` ones aren't asked for. */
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

/** An open sheet isn't drawn anew by its step. Areas that this couldn't read are asked for again in the sheet. */
export function SheetAreas({ place, known, children }: Props) {
  const held = useObservable(known);
  const load = useLoad(() => rows(_getPremiseAreas(place)), { held, onLoaded: known.set });
  return children(held ? { ...load, data: held, state: 'ready' } : load);
}
