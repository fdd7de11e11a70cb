/*
 * Lays out a bottom sheet as a coloured header, a scrolling list, optional fixed buttons and a
 * strip at the foot. The header has no background of its own: `headerColor` fills the whole frame,
 * and the parts below paint white over it. `Prices` fills the price lines of the header when
 * `prices` is given. `SheetSection` and `SheetText` are the building blocks that callers pass as
 * `children`, and they take their sizes from the same `designValues`.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import type { SheetProps } from '@/components/sheets/sheetControl';
import { SheetFrame, useSheetRoom } from '@/components/sheets/SheetFrame';
import { SheetList } from '@/components/sheets/SheetList';
import { palette } from '@/components/theme/palette';
import type { PricedPackage } from '@/core/backend/packages';
import { useSizes, type SizeStyle } from '@/core/sizes/sizes';
import { currencySymbol, priceText, type PriceTexts } from './price';

type Props = SheetProps & {
  name: string;
  /** Left out for a monitoring centre, which has no price. */
  prices?: { pack: PricedPackage; texts: PriceTexts & { taxExcluded: string } };
  headerColor: string;
  /** Below the prices. */
  headerLine?: string;
  /**
   * Comes last in the list's style array, so it can override the usual height of 394.
   */
  listSize?: SizeStyle;
  /** Scrolls below the header. */
  children: ReactNode;
  /** Stay in place below the scrolling part. */
  buttons?: ReactNode;
};

/** Describes a package or a monitoring centre: its name and price in the header, the details below. */
export function PackageSheet(props: Props) {
  const { sheet, name, prices, headerColor, headerLine, listSize, children, buttons } = props;
  const sizes = useSizes(designValues);
  // Caps the whole frame, header and buttons included, not just the list.
  const maxHeight = useSheetRoom();

  return (
    <SheetFrame sheet={sheet} style={{ maxHeight }} backgroundStyle={{ backgroundColor: headerColor }}>
      <View style={[styles.header, sizes.headerSize]}>
        <Text text={name} style={[styles.name, sizes.nameSize]} />
        {prices && <Prices {...prices} />}
        {headerLine && <Text text={headerLine} style={[styles.note, sizes.noteSize]} />}
      </View>
      <SheetList
        style={[styles.body, sizes.bodySize, listSize]}
        contentContainerStyle={sizes.contentSize}
        showsVerticalScrollIndicator={false}
      >
        {children}
      </SheetList>
      {buttons && <View style={styles.body}>{buttons}</View>}
      <Foot />
    </SheetFrame>
  );
}

function Prices({ pack, texts }: NonNullable<Props['prices']>) {
  const sizes = useSizes(designValues);
  // `displayPrice` is the struck-through price above the real one, and a package without it shows
  // only the real one. `Number` drops trailing zeros, so "199.90" in TRY reads "₺ 199.9", in line
  // with how `priceText` prints its amount. The ternary ends in null because `&&` would hand a
  // numeric 0 on as a child outside a `Text`.
  return (
    <>
      {pack.displayPrice ? (
        <Text
          text={`${currencySymbol(pack.currency)} ${Number(pack.displayPrice)}`}
          style={[styles.listPrice, sizes.listPriceSize]}
        />
      ) : null}
      <Text text={priceText(pack, texts)} style={[styles.price, sizes.priceSize]} />
      <Text text={texts.taxExcluded} style={[styles.note, sizes.noteSize]} />
    </>
  );
}

/** Covers the area behind the phone's navigation bar, where the sheet would show the header's colour. */
function Foot() {
  const { bottom } = useSafeAreaInsets();
  // The negative margin cancels the height, so the strip adds nothing to the layout: with an inset
  // of 34 it is 34 high, has a margin of -34 and hangs below the content. With an inset of 0
  // nothing is drawn.
  return <View style={[styles.body, { height: bottom, marginBottom: -bottom }]} />;
}

/**
 * Adds no view around its children, so they lie directly in the scrolling content and bring their
 * own margins. The title shows even when there are no children.
 */
export function SheetSection({ title, children }: { title: string; children: ReactNode }) {
  const sizes = useSizes(designValues);
  return (
    <>
      <Text text={title} style={[styles.section, sizes.sectionSize]} />
      {children}
    </>
  );
}

/** A paragraph of a `SheetSection`. */
export function SheetText({ text }: { text?: string }) {
  const sizes = useSizes(designValues);
  return <Text text={text} style={[styles.centred, sizes.lineTextSize]} />;
}

/**
 * The side padding belongs to `contentSize`, not `bodySize`, so the white background reaches both
 * edges while the content is set in by 40.
 */
const designValues = [
  {
    variableName: 'headerSize',
    values: { modelPaddingTop: 10, modelPaddingBottom: 25, modelPaddingLeft: 40, modelPaddingRight: 40 },
  },
  { variableName: 'nameSize', values: { modelFontSize: 22 } },
  { variableName: 'listPriceSize', values: { modelFontSize: 14, modelMarginTop: 4 } },
  { variableName: 'priceSize', values: { modelFontSize: 16, modelMarginTop: 4 } },
  { variableName: 'noteSize', values: { modelFontSize: 12, modelMarginTop: 4 } },
  { variableName: 'bodySize', values: { modelHeight: 394 } },
  {
    variableName: 'contentSize',
    values: { modelPaddingLeft: 40, modelPaddingRight: 40, modelPaddingBottom: 30 },
  },
  { variableName: 'sectionSize', values: { modelFontSize: 12, modelMarginTop: 21, modelMarginBottom: 8 } },
  { variableName: 'lineTextSize', values: { modelFontSize: 12 } },
] as const;

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  body: { backgroundColor: palette.white },
  name: { fontWeight: '600', textAlign: 'center', color: palette.productTitle },
  listPrice: { textDecorationLine: 'line-through', color: palette.packageDetail },
  price: { fontWeight: '600', color: palette.productTitle },
  note: { color: palette.packageDetail },
  section: { fontWeight: '600', textAlign: 'center', color: palette.productTitle },
  centred: { textAlign: 'center', color: palette.packageDetail },
});
