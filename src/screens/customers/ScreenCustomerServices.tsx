/*
 * Lists the service tickets of the customer whose id arrives in the route params. The query runs
 * inside useLoad with ticketChanges as its source of changes, and ListTab turns the loaded tickets
 * into ServiceCards.
 */
import { ListTab } from '@/components/lists/ListTab';
import { useLoad } from '@/components/loading/useLoad';
import { ServiceCard } from '@/components/tickets/ServiceCard';
import { rows } from '@/core/backend/results';
import { _getServices, ticketChanges } from '@/core/backend/tickets';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';

export function ScreenCustomerServices({ route }: ScreenProps<DetailParams>) {
  const customerId = route.params.topComponentData.payload.id;
  const tickets = useLoad(() => rows(_getServices({ customerId })), { changes: ticketChanges });

  return (
    <ListTab
      load={tickets}
      failure="Teknik Servis Detaylarına Ulaşılamadı."
      renderRow={(ticket) => <ServiceCard service={ticket} />}
    />
  );
}
