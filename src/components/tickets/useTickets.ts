import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { usePagedList } from '@/components/loading/usePagedList';
import { rows } from '@/core/backend/results';
import { _getTickets, ticketChanges, type TicketQueryFilter } from '@/core/backend/tickets';

/**
 * The company's tickets, page by page. A ticket may have been opened from another list: who comes back to this one
 * finds it loaded anew if something was done meanwhile, or if it couldn't be loaded before.
 */
export function useTickets(
  filter: () => Omit<TicketQueryFilter, 'page'>,
  options?: Parameters<typeof usePagedList>[1],
) {
  const navigation = useNavigation();
  const seen = useRef<number>(undefined);
  const tickets = usePagedList(async (page) => {
    if (page === 1) seen.current = ticketChanges();
    const came = await rows(_getTickets({ ...filter(), page }));
    if (page === 1 && !came) seen.current = undefined;
    return came;
  }, options);
  const { renew } = tickets;

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (seen.current !== ticketChanges()) renew();
      }),
    [navigation, renew],
  );

  return tickets;
}
