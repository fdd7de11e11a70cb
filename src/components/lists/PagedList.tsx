import type { ReactElement } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from '@/components/kit/kit';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { Loading } from '@/components/loading/Loading';
import type { PagedList as List } from '@/components/loading/usePagedList';

type Props<Row> = {
  list: List<Row>;
  renderRow: (row: Row, index: number) => ReactElement;
  /** Pulling the list down; loads the first page anew unless the screen has more to do. */
  onRefresh?: () => void;
};

/** The rows of `usePagedList`: the next page comes at the end, the first one again by pulling. */
export function PagedList<Row extends { id: string }>({
  list,
  renderRow,
  onRefresh = list.reload,
}: Props<Row>) {
  return (
    <View style={styles.area}>
      {list.state === 'failed' && (list.outdated || list.rows.length === 0) ? (
        <LoadFailure onRetry={onRefresh} />
      ) : (
        <FlatList
          key={list.start}
          data={list.rows}
          keyExtractor={(row, index) => `${row.id} ${index}`}
          renderItem={({ item, index }) => renderRow(item, index)}
          // Below a search field the first press would otherwise only put the keyboard away.
          keyboardShouldPersistTaps="handled"
          onEndReached={list.next}
          // Phones round sizes, so the very end may never be reached.
          onEndReachedThreshold={0.01}
          refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
          showsVerticalScrollIndicator={false}
          windowSize={7}
        />
      )}
      {list.state === 'loading' && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
