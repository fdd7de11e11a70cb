import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { usePagedList } from '@/components/loading/usePagedList';
import { rows } from '@/core/backend/results';
import { _getTickets, ticketChangeCount, type TicketQueryFilter } from '@/core/backend/tickets';

/**
 * The company's tickets, page by page. When the user returns to the list, it reloads if a ticket was changed meanwhile,
 * perhaps from another list, or if the last attempt failed.
 */
export function useTickets(
  filter: () => Omit<TicketQueryFilter, 'page'>,
  options?: Parameters<typeof usePagedList>[1],
) {
  const navigation = useNavigation();
  const seen = useRef(0);
  const tickets = usePagedList((page) => {
    if (page === 1) seen.current = ticketChangeCount();
    return rows(_getTickets({ ...filter(), page }));
  }, options);
  const { reloadAfterEdit, reloadOnReturn } = tickets;

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (seen.current === ticketChangeCount()) reloadOnReturn();
        else reloadAfterEdit();
      }),
    [navigation, reloadAfterEdit, reloadOnReturn],
  );

  return tickets;
}
