import type { ReactElement } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from '@/components/kit/kit';
import { Inactive } from '@/components/kit/Inactive';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { Loading } from '@/components/loading/Loading';
import type { PagedList as List } from '@/components/loading/usePagedList';
import { keepsPlace } from './keepsPlace';

type Props<Row> = {
  list: List<Row>;
  renderRow: (row: Row, index: number) => ReactElement;
  /** Runs when the user pulls the list down. Reloads the first page by default. */
  onRefresh?: () => void;
};

/** Shows the rows of `usePagedList`. Reaching the end loads the next page, pulling down reloads the first. */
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
          {...keepsPlace}
          data={list.rows}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => <Inactive when={list.outdated}>{renderRow(item, index)}</Inactive>}
          // Otherwise the first press after a search would only close the keyboard.
          keyboardShouldPersistTaps="handled"
          onEndReached={list.next}
          // Phones round sizes, so the list may never reach its exact end.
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
