import { usePagedList } from '@/components/loading/usePagedList';
import { rows } from '@/core/backend/results';
import { _getTickets, ticketChanges, type TicketQueryFilter } from '@/core/backend/tickets';
import { useObservable } from '@/core/observable';

type Options = Omit<NonNullable<Parameters<typeof usePagedList>[1]>, 'changes'>;

/** The company's tickets, page by page. They load again after a change, also one that was made from another list. */
export function useTickets(filter: () => Omit<TicketQueryFilter, 'page'>, options?: Options) {
  const changes = useObservable(ticketChanges);
  return usePagedList((page) => rows(_getTickets({ ...filter(), page })), { ...options, changes });
}
