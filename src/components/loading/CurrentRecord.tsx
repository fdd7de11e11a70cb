import type { ReactNode } from 'react';
import { rows, type QueryResult, type ServiceResult } from '@/core/backend/results';
import { useTexts } from '@/texts/texts';
import { Loaded } from './Loaded';
import { NothingThere } from './NothingThere';
import { useLoad } from './useLoad';

type Props<Row> = {
  id: string;
  load: (id: string) => Promise<ServiceResult<QueryResult<Row>>>;
  /**
   * Reloads the list that the form was opened from, if it still shows a record that a colleague has deleted. Not needed
   * for a list that loads on each return.
   */
  reloadList?: () => void;
  /** Draws the form once the record is there. */
  children: (record: Row) => ReactNode;
};

/**
 * Loads the record that a form edits. The form saves the whole record, so the copy of a list, which may be hours old,
 * would undo what other users have changed since.
 */
export function CurrentRecord<Row extends { id: string }>({ id, load, reloadList, children }: Props<Row>) {
  const { deleted } = useTexts((table) => table.loadFailure);
  const current = useLoad(
    async () => {
      const found = await rows(load(id));
      // A backend that ignores the filter would reply with other records too.
      return found && { record: found.find((record) => record.id === id) };
    },
    { onLoaded: ({ record }) => !record && reloadList?.() },
  );
  const { record } = current.data ?? {};
  return (
    <Loaded load={current}>
      {record ? children(record) : current.data && <NothingThere text={deleted} />}
    </Loaded>
  );
}
