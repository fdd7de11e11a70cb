import { ListTab } from '@/components/lists/ListTab';
import { NothingThere } from '@/components/loading/NothingThere';
import { useLoad } from '@/components/loading/useLoad';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { ServiceCard } from '@/components/tickets/ServiceCard';
import { rows } from '@/core/backend/results';
import { _getServiceHistory } from '@/core/backend/tickets';
import { useTexts } from '@/texts/texts';
import { useTicket, type TicketTabProps } from './ticketTab';

/** All tickets of the customer for the same device, including this one. */
export function ScreenTechnicServiceHistory({ route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceHistory);
  const { ticket: open, reloadTicket } = useTicket(route);
  const { customer, device } = open;
  const failure = useFailureSheet({ texts });

  const history = useLoad(
    async () => {
      if (!device?.id || !customer) return [];
      return rows(_getServiceHistory({ customerId: customer.id, deviceId: device.id }));
    },
    { onFailure: () => failure.show() },
  );

  // The user may open this same ticket from the list and change it.
  const refreshCallback = () => {
    history.reload();
    reloadTicket();
    route.params.refreshCallback?.();
  };

  if (!device?.id || !customer) return <NothingThere text={texts.noRecordsFound} />;
  return (
    <ListTab
      load={history}
      renderRow={(ticket) => (
        <ServiceCard service={ticket.id === open.id ? open : ticket} refreshCallback={refreshCallback} />
      )}
    />
  );
}
