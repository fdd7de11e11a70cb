import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useLoad } from '@/components/loading/useLoad';
import { useTicketDescription } from '@/components/tickets/ticketDescription';
import { record } from '@/core/backend/results';
import { _getServiceDetail, ticketChanges, type TicketRecord } from '@/core/backend/tickets';
import type { DetailParams, Navigation, ScreenProps } from '@/core/navigation/screen';
import { useReturn } from '@/core/navigation/useReturn';
import { increase } from '@/core/observable';
import { useLatest } from '@/core/useLatest';

/** `turn` is the number of the request that the ticket comes from. One that comes from a list has none. */
type ShownTicket = TicketRecord & { turn?: number };

/** Every tab reads the ticket from the top bar's data, `topComponentData`. */
export type TicketTabProps = ScreenProps<DetailParams<ShownTicket>>;

/** Differs after each new plan, even if the status has stayed the same. */
export const planOf = ({ planned, assignee }: TicketRecord) => `${planned?.visit?.start} ${assignee?.id}`;

let requests = 0;

async function readTicket(ticketId: string): Promise<(TicketRecord & { turn: number }) | undefined> {
  const changes = ticketChanges.get();
  const turn = ++requests;
  const read = await record(_getServiceDetail({ ticketId }));
  // A change during the request makes the reply stale.
  if (changes !== ticketChanges.get()) return readTicket(ticketId);
  return read && { ...read, turn };
}

/** The ticket, and how to change it: the top bar and all tabs show the change too. */
function useTicket({ params }: TicketTabProps['route']) {
  const tab = useNavigation<Navigation>();
  const describe = useTicketDescription();
  const ticket = params.topComponentData.payload;

  const change = useLatest((changed: (now: ShownTicket) => Partial<ShownTicket>) =>
    params.refreshParams({ ...params, topComponentData: describe({ ...ticket, ...changed(ticket) }) }, tab),
  );
  const reloadTicket = async () => {
    const read = await readTicket(ticket.id);
    if (read)
      change((now) => {
        // Another tab may have asked later and got its reply first.
        if ((now.turn ?? 0) > read.turn) return {};
        // The customer or a colleague has changed the ticket, so the lists are stale.
        if (now.status !== read.status || planOf(now) !== planOf(read)) increase(ticketChanges);
        return read;
      });
    return read;
  };
  return { ticket, change, reloadTicket };
}

/**
 * For tabs that only show the ticket. The user may have opened it a second time, above this page or in another tab, and
 * changed it there, so it is loaded each time they return.
 */
export function useShownTicket(route: TicketTabProps['route']) {
  const { ticket, reloadTicket } = useTicket(route);
  useReturn(() => void reloadTicket());
  return ticket;
}

/**
 * For tabs that need the ticket as it is now. It may have been opened from an outdated row, or changed by a
 * colleague since, so it is loaded each time the user opens the tab.
 */
export function useCurrentTicket(route: TicketTabProps['route']) {
  const shown = useTicket(route);
  const { state, reload } = useLoad(shown.reloadTicket, { held: shown.ticket });
  useFocusEffect(useLatest(() => void reload()));
  return { ...shown, loading: state === 'loading' };
}
