import { usePagedList, type PagedListOptions } from '@/components/loading/usePagedList';
import { rows } from '@/core/backend/results';
import { _getTickets, ticketChanges, type TicketQueryFilter } from '@/core/backend/tickets';

/** The company's tickets, page by page. They load again after a change, also one that was made from another list. */
export function useTickets(filter: () => Omit<TicketQueryFilter, 'page'>, options?: PagedListOptions) {
  return usePagedList((page) => rows(_getTickets({ ...filter(), page })), {
    changes: ticketChanges,
    ...options,
  });
}
