import type { ReactElement } from 'react';
import { FlatList, RefreshControl, StyleSheet } from '@/components/kit/kit';
import { Loaded, type LoadedProps } from '@/components/loading/Loaded';
import type { Load } from '@/components/loading/useLoad';

type Props<Row> = LoadedProps & {
  load: Load<Row[]>;
  renderRow: (row: Row) => ReactElement;
  /** Stands above the rows, also above none. */
  header?: ReactElement | false;
};

/** A tab that lists everything of one kind that belongs to a record. Pulling it down loads it again. */
export function ListTab<Row extends { id: string }>({ load, failure, renderRow, header }: Props<Row>) {
  return (
    <Loaded load={load} failure={failure}>
      <FlatList
        data={load.data}
        ListHeaderComponent={header || null}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => renderRow(item)}
        refreshControl={<RefreshControl refreshing={false} onRefresh={load.reload} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </Loaded>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 15, paddingBottom: '10%' } });
