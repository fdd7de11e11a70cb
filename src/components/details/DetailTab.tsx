import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from '@/components/kit/kit';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { Loading } from '@/components/loading/Loading';
import type { Load } from '@/components/loading/useLoad';

type Props = {
  load: Pick<Load<unknown>, 'state' | 'reload'>;
  /** What a failure says; in the user's language unless given. */
  failure?: { text?: string; hint?: string };
  children: ReactNode;
};

/** A tab that shows what was loaded for one record. Pulling it down loads it again. */
export function DetailTab({ load, failure, children }: Props) {
  return (
    <View style={styles.tab}>
      {load.state === 'failed' ? (
        <LoadFailure {...failure} onRetry={load.reload} />
      ) : (
        <ScrollView
          refreshControl={<RefreshControl refreshing={false} onRefresh={load.reload} />}
          showsVerticalScrollIndicator={false}
        >
          {children}
        </ScrollView>
      )}
      {load.state === 'loading' && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
