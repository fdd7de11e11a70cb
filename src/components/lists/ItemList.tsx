import { memo } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import { FlatList, RefreshControl, StyleSheet, Text } from '@/components/kit/kit';
import { refreshHint } from '@/components/kit/RefreshControl';
import type { Load } from '@/components/loading/useLoad';
import { ItemRow } from '@/components/rows/ItemRow';
import { palette } from '@/components/theme/palette';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';

type Props<Item> = {
  items: Item[];
  row: (item: Item) => { title?: string; description?: string };
  onOpen: (item: Item) => void;
  /** The button above the items, if the user can add one. */
  add?: { text: string; onPress: () => void };
  /** Data for editing the items. If it couldn't be loaded, the items still show, and a refresh control retries. */
  needs?: Pick<Load<unknown>, 'state' | 'reload'>;
};

type RowProps<Item> = Pick<Props<Item>, 'row' | 'onOpen'> & { item: Item };

function PlainRow<Item>({ item, row, onOpen }: RowProps<Item>) {
  return <ItemRow {...row(item)} onPress={() => onOpen(item)} />;
}
// The list re-renders all of its rows whenever it adds a few, and there can be hundreds.
const Row = memo(PlainRow) as typeof PlainRow;

/** The items of a wizard's step. A press opens an item in its `ItemSheet`. */
export function ItemList<Item>({ items, row, onOpen, add, needs }: Props<Item>) {
  const failure = useTexts((table) => table.loadFailure);
  const sizes = useSizes(designValues);
  const failed = needs?.state === 'failed';
  return (
    <>
      {add && (
        <FilledButton
          buttonStyle={[styles.add, sizes.addButtonSize]}
          buttonText={add.text}
          buttonTextStyle={sizes.addButtonTextSize}
          onPress={add.onPress}
        />
      )}
      <FlatList
        data={items}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Row item={item} row={row} onOpen={onOpen} />}
        windowSize={7}
        ListHeaderComponent={failed ? <Text text={failure[refreshHint]} style={styles.hint} /> : null}
        refreshControl={failed ? <RefreshControl refreshing={false} onRefresh={needs.reload} /> : undefined}
        showsVerticalScrollIndicator={false}
      />
    </>
  );
}

const designValues = [
  {
    variableName: 'addButtonSize',
    values: { modelWidth: 330, modelHeight: 30, modelMarginTop: 10, modelMarginBottom: 10 },
  },
  { variableName: 'addButtonTextSize', values: { modelFontSize: 11 } },
] as const;

const styles = StyleSheet.create({
  add: { alignSelf: 'center' },
  hint: { marginHorizontal: 20, marginBottom: 10, textAlign: 'center', color: palette.halfWhite },
});
