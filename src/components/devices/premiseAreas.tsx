import { useState, type ReactNode } from 'react';
import { useLoad, type Load } from '@/components/loading/useLoad';
import { useToldRows } from '@/components/sheets/useToldRows';
import { _getPremiseAreas, type Place } from '@/core/backend/premises';
import type { Area } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import { observable, useObservable, type Observable } from '@/core/observable';

/** What was read of them so far. */
type KnownAreas = Observable<Area[] | undefined>;

/** The areas of a premise for a step and, as `known`, for the sheets that it opens. `held` ones aren't asked for. */
export function usePremiseAreas(place: Place, title?: string, held?: Area[]) {
  const rowsOf = useToldRows(title);
  const [known] = useState<KnownAreas>(() => observable(held));
  const load = useLoad(
    async (wanted) => {
      const found = await rowsOf(_getPremiseAreas(place), wanted);
      if (found) known.set(found);
      return found;
    },
    place.premiseId,
    held,
  );
  return { ...load, known };
}

type Props = { place: Place; known: KnownAreas; children: (areas: Load<Area[]>) => ReactNode };

/** An open sheet isn't drawn anew by its step. Areas that this couldn't read are asked for again in the sheet. */
export function SheetAreas({ place, known, children }: Props) {
  const held = useObservable(known);
  const load = useLoad(
    async () => {
      const found = await rows(_getPremiseAreas(place));
      if (found) known.set(found);
      return found;
    },
    '',
    held,
  );
  return children(held ? { ...load, data: held, state: 'ready' } : load);
}
