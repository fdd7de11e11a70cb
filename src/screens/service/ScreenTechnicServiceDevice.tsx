/*
 * Shows the device of a ticket as scrollable rows, which `getTicketDeviceRows` makes from the
 * ticket on the route and the texts of this tab.
 */
import { FieldRows } from '@/components/details/FieldRows';
import { ScrollView } from '@/components/kit/kit';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { getTicketDeviceRows } from './ticketRows';
import { useShownTicket, type TicketTabProps } from './ticketTab';

export function ScreenTechnicServiceDevice({ route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceDevice);
  const sizes = useSizes(designValues);
  // A ticket can lack a device. This tab passes the value on as it is, so `getTicketDeviceRows`
  // has to cope with undefined.
  const { device } = useShownTicket(route);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={sizes.pageSize}>
      <FieldRows labels="as written" rows={getTicketDeviceRows(device, texts.deviceDetailItems)} />
    </ScrollView>
  );
}

const designValues = [
  { variableName: 'pageSize', values: { modelPaddingTop: 15, modelPaddingBottom: 20 } },
] as const;
