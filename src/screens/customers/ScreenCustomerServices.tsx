import { FlatList, RefreshControl, StyleSheet, View } from '@/components/kit/kit';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { Loading } from '@/components/loading/Loading';
import { useLoad } from '@/components/loading/useLoad';
import { ServiceCard } from '@/components/tickets/ServiceCard';
import { rows } from '@/core/backend/results';
import { _getServices } from '@/core/backend/tickets';
import type { DetailParams } from '@/core/navigation/DetailStack';
import type { ScreenProps } from '@/core/navigation/screen';

export function ScreenCustomerServices({ route }: ScreenProps<DetailParams>) {
  const customerId = route.params.topComponentData.payload.id;
  const tickets = useLoad(() => rows(_getServices({ customerId })));

  return (
    <View style={styles.tab}>
      {tickets.state === 'failed' ? (
        <LoadFailure
          text="Teknik Servis Detaylarına Ulaşılamadı."
          hint="Tekrar denemek için aşağı sürükleyin."
          onRetry={tickets.reload}
        />
      ) : (
        <FlatList
          data={tickets.data}
          keyExtractor={(ticket) => ticket.id}
          renderItem={({ item }) => <ServiceCard service={item} refreshCallback={tickets.reload} />}
          contentContainerStyle={styles.list}
          refreshControl={<RefreshControl refreshing={false} onRefresh={tickets.reload} />}
        />
      )}
      {tickets.state === 'loading' && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 }, list: { paddingTop: 15 } });
