import type { ReactNode } from 'react';
import { rows, type QueryResult, type ServiceResult } from '@/core/backend/results';
import { Loaded } from './Loaded';
import { useLoad } from './useLoad';

type Props<Row> = {
  id: string;
  load: (id: string) => Promise<ServiceResult<QueryResult<Row>>>;
  /** Draws the form once the record is there. */
  children: (record: Row) => ReactNode;
};

/**
 * Loads the record that a form edits. The form saves the whole record, so the copy of a list, which may be hours old,
 * would undo what other users have changed since.
 */
export function CurrentRecord<Row extends { id: string }>({ id, load, children }: Props<Row>) {
  // A backend that ignores the filter would reply with other records too.
  const current = useLoad(async () => (await rows(load(id)))?.find((record) => record.id === id));
  return <Loaded load={current}>{current.data && children(current.data)}</Loaded>;
}
