import { ListTab } from '@/components/lists/ListTab';
import { useLoad } from '@/components/loading/useLoad';
import { ServiceCard } from '@/components/tickets/ServiceCard';
import { rows } from '@/core/backend/results';
import { _getServices, ticketChangeCount } from '@/core/backend/tickets';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { useReturn } from '@/core/navigation/useReturn';

export function ScreenCustomerServices({ route }: ScreenProps<DetailParams>) {
  const customerId = route.params.topComponentData.payload.id;
  const tickets = useLoad(() => rows(_getServices({ customerId })), { countChanges: ticketChangeCount });
  useReturn(tickets.reloadOnReturn);

  return (
    <ListTab
      load={tickets}
      failure="Teknik Servis Detaylarına Ulaşılamadı."
      renderRow={(ticket) => <ServiceCard service={ticket} refreshCallback={tickets.reload} />}
    />
  );
}
