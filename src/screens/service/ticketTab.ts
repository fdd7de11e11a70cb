import { useTicketDescription } from '@/components/tickets/ticketDescription';
import { record } from '@/core/backend/results';
import { _getServiceDetail, ticketChangeCount, type TicketRecord } from '@/core/backend/tickets';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { useLatest } from '@/core/useLatest';

/** Every tab reads the ticket from the top bar's data, `topComponentData`. */
export type TicketTabProps = ScreenProps<DetailParams<TicketRecord>>;

/** For tabs that change the ticket: the top bar and all tabs show the change too. */
export function useTicket({ params }: TicketTabProps['route']) {
  const describe = useTicketDescription();
  const ticket = params.topComponentData.payload;

  const change = useLatest((changed: (now: TicketRecord) => Partial<TicketRecord>) =>
    params.refreshParams({ ...params, topComponentData: describe({ ...ticket, ...changed(ticket) }) }),
  );
  const reloadTicket = async (): Promise<TicketRecord | undefined> => {
    const changes = ticketChangeCount();
    const read = await record(_getServiceDetail({ ticketId: ticket.id }));
    // A change during the request makes the reply stale.
    if (changes !== ticketChangeCount()) return reloadTicket();
    if (read) change(() => read);
    return read;
  };
  return { ticket, change, reloadTicket };
}
