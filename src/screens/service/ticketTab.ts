import { useFocusEffect } from '@react-navigation/native';
import { useLoad } from '@/components/loading/useLoad';
import { useTicketDescription } from '@/components/tickets/ticketDescription';
import { record } from '@/core/backend/results';
import { _getServiceDetail, ticketChanges, type TicketRecord } from '@/core/backend/tickets';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { useLatest } from '@/core/useLatest';

/** `askedAt` is when the ticket was requested. A ticket that comes from a list has none. */
type ShownTicket = TicketRecord & { askedAt?: number };

/** Every tab reads the ticket from the top bar's data, `topComponentData`. */
export type TicketTabProps = ScreenProps<DetailParams<ShownTicket>>;

async function readTicket(ticketId: string): Promise<(TicketRecord & { askedAt: number }) | undefined> {
  const changes = ticketChanges.get();
  const askedAt = Date.now();
  const read = await record(_getServiceDetail({ ticketId }));
  // A change during the request makes the reply stale.
  if (changes !== ticketChanges.get()) return readTicket(ticketId);
  return read && { ...read, askedAt };
}

/** For tabs that change the ticket: the top bar and all tabs show the change too. */
export function useTicket({ params }: TicketTabProps['route']) {
  const describe = useTicketDescription();
  const ticket = params.topComponentData.payload;

  const change = useLatest((changed: (now: ShownTicket) => Partial<ShownTicket>) =>
    params.refreshParams({ ...params, topComponentData: describe({ ...ticket, ...changed(ticket) }) }),
  );
  const reloadTicket = async () => {
    const read = await readTicket(ticket.id);
    // Another tab may have asked later and got its reply first.
    if (read) change(({ askedAt = 0 }) => (askedAt > read.askedAt ? {} : read));
    return read;
  };
  return { ticket, change, reloadTicket };
}

/**
 * The same for tabs that need the ticket as it is now. It may have been opened from an outdated row, or changed by a
 * colleague since, so it is loaded each time the user opens the tab.
 */
export function useCurrentTicket(route: TicketTabProps['route']) {
  const shown = useTicket(route);
  const { state, reload } = useLoad(shown.reloadTicket, { held: shown.ticket });
  useFocusEffect(useLatest(() => void reload()));
  return { ...shown, loading: state === 'loading' };
}
