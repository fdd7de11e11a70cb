import { FlatList, StyleSheet, Text, View } from '@/components/kit/kit';
import { Loading } from '@/components/loading/Loading';
import { useLoad } from '@/components/loading/useLoad';
import { ColorTheme } from '@/components/theme/theme';
import { ServiceCard } from '@/components/tickets/ServiceCard';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { rows } from '@/core/backend/results';
import { _getServiceHistory } from '@/core/backend/tickets';
import { useTexts } from '@/texts/texts';
import type { TicketTabProps } from './ticketTab';

/** Every ticket of the same customer's same device, this one included. */
export function ScreenTechnicServiceHistory({ route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceHistory);
  const { topComponentData, refreshCallback } = route.params;
  const { customer, device } = topComponentData.payload;
  const failure = useFailureSheet(texts);

  const history = useLoad(async () => {
    if (!device?.id) return [];
    const tickets = await rows(_getServiceHistory({ customerId: customer.id, deviceId: device.id }));
    if (!tickets) failure.show();
    return tickets;
  });

  return (
    <View style={styles.tab}>
      {device?.id ? (
        <FlatList
          data={history.data}
          keyExtractor={(ticket) => ticket.id}
          renderItem={({ item }) => <ServiceCard service={item} refreshCallback={refreshCallback} />}
          contentContainerStyle={styles.list}
        />
      ) : (
        <Text text={texts.noRecordsFound} style={styles.none} />
      )}
      {history.state === 'loading' && <Loading />}
      {failure.element}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  list: { paddingTop: 15, paddingBottom: '10%' },
  none: { marginTop: 30, fontSize: 16, textAlign: 'center', color: ColorTheme.defaultTextColor },
});
