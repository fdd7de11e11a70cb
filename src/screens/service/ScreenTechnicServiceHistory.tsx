import { ListTab } from '@/components/lists/ListTab';
import { NothingThere } from '@/components/loading/NothingThere';
import { useLoad } from '@/components/loading/useLoad';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { ServiceCard } from '@/components/tickets/ServiceCard';
import { rows } from '@/core/backend/results';
import { _getServiceHistory } from '@/core/backend/tickets';
import { useTexts } from '@/texts/texts';
import { useTicket, type TicketTabProps } from './ticketTab';

/** Every ticket of the same customer's same device, this one included. */
export function ScreenTechnicServiceHistory({ route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceHistory);
  const { ticket: open, readAnew } = useTicket(route);
  const { customer, device } = open;
  const failure = useFailureSheet({ texts });

  const history = useLoad(
    async () => {
      if (!device?.id || !customer) return [];
      return rows(_getServiceHistory({ customerId: customer.id, deviceId: device.id }));
    },
    { onFailure: () => failure.show() },
  );

  // This ticket may be opened once more from here, and changed there.
  const refreshCallback = () => {
    history.reload();
    readAnew();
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
