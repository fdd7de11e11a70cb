import type { ReactElement } from 'react';
import { FlatList, RefreshControl, StyleSheet } from '@/components/kit/kit';
import { Inactive } from '@/components/kit/Inactive';
import { Loaded, type LoadedProps } from '@/components/loading/Loaded';
import type { Load } from '@/components/loading/useLoad';
import { useReloadOnReturn } from '@/components/loading/useReloadOnReturn';
import { keepsPlace } from './keepsPlace';

type Rows<Row> = {
  renderRow: (row: Row) => ReactElement;
  /** Stands above the rows, even if there are none. */
  header?: ReactElement | false;
};

type Props<Row> = LoadedProps & Rows<Row> & { load: Load<Row[]> };

/**
 * A tab of a record that lists what belongs to it, such as a customer's premises. It reloads when the user pulls it down
 * or returns to it.
 */
export function ListTab<Row extends { id: string }>({ load, failure, ...list }: Props<Row>) {
  useReloadOnReturn(load);
  return (
    <Loaded load={load} failure={failure}>
      <RowList {...list} rows={load.data} outdated={load.outdated} onRefresh={load.reload} />
    </Loaded>
  );
}

type ListProps<Row> = Rows<Row> & { rows?: Row[]; outdated?: boolean; onRefresh?: () => void };

/** The list of a `ListTab`, for rows that don't have to be loaded. */
export function RowList<Row extends { id: string }>({
  rows,
  outdated = false,
  renderRow,
  header,
  onRefresh,
}: ListProps<Row>) {
  return (
    <FlatList
      {...keepsPlace}
      data={rows}
      ListHeaderComponent={header || null}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Inactive when={outdated}>{renderRow(item)}</Inactive>}
      refreshControl={onRefresh && <RefreshControl refreshing={false} onRefresh={onRefresh} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 15, paddingBottom: '10%' } });
