/*
 * Shows a search field with a list of suggestions below it. The caller owns the text, while this
 * component keeps the result of the search and whether the list is open. Submitting opens the list
 * and reloads; picking a suggestion closes it and hands the suggestion to the caller.
 */
import { useState } from 'react';
import { FlatList, Input, StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { useLoad } from '@/components/loading/useLoad';
import { palette } from '@/components/theme/palette';
import { _getSuggestions, type Suggestion } from '@/core/backend/premises';
import { SvgIconSearchLight } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';

type Props = {
  text: string;
  onChangeText: (text: string) => void;
  onPick: (suggestion: Suggestion) => void;
  /** Stands in the list when nothing was found. */
  noResult: string;
};

/** Finds a place by its address. Searches when the user submits the text, not while typing. */
export function AddressSearch({ text, onChangeText, onPick, noResult }: Props) {
  const sizes = useSizes(designValues);
  const labels = useTexts((table) => table.iconLabels);
  const [open, setOpen] = useState(false);
  // Empty text gives an empty list without a request, which also covers a load that no search has
  // started. A reply without a result counts as nothing found, while a failed request gives
  // undefined, so the two stay distinct.
  const found = useLoad(async () => {
    if (!text) return [];
    const result = await _getSuggestions(text);
    return result.status === 'succeed' ? (result.data.result ?? []) : undefined;
  });
  // Both are needed: the load can be ready before anyone has searched, and without `open` the row
  // for no result would then stand under an empty field.
  const listed = open && found.state === 'ready';

  // Submitting empty text does nothing, so a list that is already open stays. `void` marks that
  // the reload isn't waited for.
  const search = () => {
    if (!text) return;
    setOpen(true);
    void found.reload();
  };
  // Only hides the list; the found suggestions stay in the load until the next search.
  const pick = (suggestion: Suggestion) => {
    setOpen(false);
    onPick(suggestion);
  };

  // With `handled`, a tap on a suggestion counts at once while the keyboard is up, instead of just
  // closing it. The keys are positions, so two suggestions with the same name don't clash. A press
  // on the row for no result closes the list.
  return (
    <View style={[styles.box, sizes.searchComponentSize]}>
      <View style={[styles.row, sizes.searchBoxItemSize]}>
        <Input
          accessibilityLabel={labels.search}
          inputStyle={styles.input}
          textStyle={sizes.searchTextSize}
          autoCorrect={false}
          returnKeyType="search"
          value={text}
          onChangeText={onChangeText}
          onSubmitEditing={search}
        />
        <SvgIconSearchLight color={palette.line} />
      </View>
      {listed && (
        <FlatList
          style={{ maxHeight: sizes.listSize.height }}
          keyboardShouldPersistTaps="handled"
          data={found.data}
          keyExtractor={(_, index) => String(index)}
          ListEmptyComponent={<Row text={noResult} onPress={() => setOpen(false)} />}
          renderItem={({ item }) => <Row text={item.name} onPress={() => pick(item)} />}
        />
      )}
    </View>
  );
}

/**
 * Takes the height and side padding of the search field, so that the suggestions line up with the
 * typed text. A longer address is cut after two lines.
 */
function Row({ text, onPress }: { text: string; onPress: () => void }) {
  const sizes = useSizes(designValues);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.row, styles.suggestion, sizes.searchBoxItemSize]}
      onPress={onPress}
    >
      <Text text={text} numberOfLines={2} style={[styles.text, sizes.searchTextSize]} />
    </TouchableOpacity>
  );
}

/**
 * `listSize` is a maximum: two suggestions of 50 take 100, and from the sixth on the list scrolls,
 * as 250 holds five.
 */
const designValues = [
  { variableName: 'searchComponentSize', values: { modelWidth: 335, modelMarginTop: 15 } },
  {
    variableName: 'searchBoxItemSize',
    values: { modelHeight: 50, modelPaddingLeft: 15, modelPaddingRight: 15 },
  },
  { variableName: 'searchTextSize', values: { modelFontSize: 14 } },
  { variableName: 'listSize', values: { modelHeight: 250 } },
] as const;

/**
 * The absolute position lets the box grow over what lies below it without moving it.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: palette.dim,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, height: '100%', color: palette.line },
  suggestion: { borderTopWidth: 1, borderTopColor: palette.track },
  text: { flex: 1, color: palette.line },
});
