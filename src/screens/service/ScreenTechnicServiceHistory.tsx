/*
 * Fetches the tickets with `useLoad` and gives the whole load to `ListTab`, which draws a card for
 * a ticket through `renderRow`. The load also gets the counter `ticketChanges.get`, which links it
 * to changes of tickets made elsewhere. Without a device id or a customer, a short text takes the
 * place of the list.
 */
import { ListTab } from '@/components/lists/ListTab';
import { NothingThere } from '@/components/loading/NothingThere';
import { useLoad } from '@/components/loading/useLoad';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { ServiceCard } from '@/components/tickets/ServiceCard';
import { rows } from '@/core/backend/results';
import { _getServiceHistory, ticketChanges } from '@/core/backend/tickets';
import { useTexts } from '@/texts/texts';
import { useShownTicket, type TicketTabProps } from './ticketTab';

/** All tickets of the customer for the same device, including this one. */
export function ScreenTechnicServiceHistory({ navigation, route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceHistory);
  const open = useShownTicket(route);
  const { customer, device } = open;
  const failure = useFailureSheet({ texts });

  const history = useLoad(
    async () => {
      // Repeats the condition of the early return below. React needs the same hooks at each
      // render, so `useLoad` has to stand before that return and must itself avoid a request
      // without ids.
      if (!device?.id || !customer) return [];
      return rows(_getServiceHistory({ customerId: customer.id, deviceId: device.id }));
    },
    {
      countChanges: ticketChanges.get,
      // If the user has left the tab, it loads again when they return.
      onFailure: () => navigation.isFocused() && failure.showNow(),
    },
  );

  if (!device?.id || !customer) return <NothingThere text={texts.noRecordsFound} />;
  // The open ticket's card is drawn from the record on the route, not from the loaded copy, so it
  // agrees with the other tabs. If ticket 7 is open, row 7 shows `open` and row 8 shows what was
  // loaded.
  return (
    <ListTab
      load={history}
      renderRow={(ticket) => (
        <ServiceCard
          service={ticket.id === open.id ? open : ticket}
          refreshCallback={route.params.refreshCallback}
        />
      )}
    />
  );
}
