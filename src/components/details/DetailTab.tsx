import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from '@/components/kit/kit';
import { Loaded, type LoadedProps } from '@/components/loading/Loaded';

/** A tab that shows what was loaded for one record. Pulling it down loads it again. */
export function DetailTab({ load, failure, children }: LoadedProps & { children: ReactNode }) {
  return (
    <Loaded load={load} failure={failure}>
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={load.reload} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </Loaded>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: '10%' } });
