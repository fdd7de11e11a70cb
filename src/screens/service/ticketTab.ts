import { useTicketDescription } from '@/components/tickets/ticketDescription';
import { record } from '@/core/backend/results';
import { _getServiceDetail, ticketChanges, type TicketRecord } from '@/core/backend/tickets';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { useLatest } from '@/core/useLatest';

/** Every tab of a ticket reads it from the description in the top bar. */
export type TicketTabProps = ScreenProps<DetailParams<TicketRecord>>;

/** The ticket of a tab that changes it. What changes here reaches every tab and the top bar. */
export function useTicket({ params }: TicketTabProps['route']) {
  const describe = useTicketDescription();
  const ticket = params.topComponentData.payload;

  const change = useLatest((changed: (now: TicketRecord) => Partial<TicketRecord>) =>
    params.refreshParams({ ...params, topComponentData: describe({ ...ticket, ...changed(ticket) }) }),
  );
  /** What is done to the ticket meanwhile puts the reading out of date. */
  const readAnew = async (): Promise<TicketRecord | undefined> => {
    const begun = ticketChanges();
    const read = await record(_getServiceDetail({ ticketId: ticket.id }));
    if (begun !== ticketChanges()) return readAnew();
    if (read) change(() => read);
    return read;
  };
  return { ticket, change, readAnew };
}
