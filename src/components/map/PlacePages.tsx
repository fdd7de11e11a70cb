/*
 * Shows one of two given views, the rows at first, and swaps them on a press. Only the chosen one
 * is mounted, so the other loses its own state when the user switches.
 */
import { useState, type ReactNode } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet, View } from '@/components/kit/kit';
import { useSizes } from '@/core/sizes/sizes';

type Page = 'detail' | 'location';
/**
 * The two views are props named after the pages, so that `page` picks both the view and the
 * button's text.
 */
type Props = Record<Page, ReactNode> & { texts: Record<Page, string> };

/** An address as a page of rows and as a map, with a button that goes from one to the other. */
export function PlacePages({ texts, ...pages }: Props) {
  const sizes = useSizes(designValues);
  const [page, setPage] = useState<Page>('detail');
  // The button is labelled with the page it leads to, not the one shown.
  const other = page === 'detail' ? 'location' : 'detail';

  return (
    <View style={styles.tab}>
      <FilledButton
        buttonStyle={sizes.buttonSize}
        buttonText={texts[other]}
        buttonTextStyle={sizes.buttonTextSize}
        onPress={() => setPage(other)}
      />
      {pages[page]}
    </View>
  );
}

const designValues = [
  {
    variableName: 'buttonSize',
    values: {
      modelHeight: 33,
      modelMarginTop: 15,
      modelMarginBottom: 10,
      modelMarginLeft: 20,
      modelMarginRight: 20,
    },
  },
  { variableName: 'buttonTextSize', values: { modelFontSize: 10 } },
] as const;

const styles = StyleSheet.create({ tab: { flex: 1 } });
