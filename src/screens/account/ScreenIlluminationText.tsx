/*
 * Shows a title, a subtitle and a long description in one scrolling page, with the texts taken
 * from the table of the user's texts. Font sizes and margins come from useSizes, while colours and
 * the line height are fixed styles.
 */
import { SafeAreaView, ScrollView, StyleSheet, Text } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { appWindow } from '@/platform/appWindow';
import { useTexts } from '@/texts/texts';

/** The privacy notice for the company's dealers. */
export function ScreenIlluminationText() {
  const texts = useTexts((table) => table.ScreenIlluminationText);
  const sizes = useSizes(designValues);
  return (
    <SafeAreaView style={styles.page}>
      <ScrollView contentContainerStyle={sizes.contentSize}>
        <Text text={texts.title} style={[styles.title, sizes.titleSize]} />
        <Text text={texts.subTitle} style={[styles.subTitle, sizes.subTitleSize]} />
        <Text text={texts.description} style={[styles.description, sizes.descriptionSize]} />
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * The paddings belong to the scrolled content, not to the ScrollView, so the space of 20 at the
 * bottom appears after the last line of text.
 */
const designValues = [
  {
    variableName: 'contentSize',
    values: { modelPaddingLeft: 39, modelPaddingRight: 40, modelPaddingBottom: 20 },
  },
  { variableName: 'titleSize', values: { modelFontSize: 24, modelMarginTop: 20, modelMarginBottom: 6 } },
  { variableName: 'subTitleSize', values: { modelFontSize: 14, modelMarginBottom: 18 } },
  { variableName: 'descriptionSize', values: { modelFontSize: 12 } },
] as const;

const color = ColorTheme.defaultTextColor;

/**
 * The line height is worked out once, when the module loads: a window 909 high gives 909 / 30.3 =
 * 30. A later change of the window's height doesn't alter it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.background },
  title: { fontWeight: '700', color },
  subTitle: { fontWeight: '500', color },
  description: { lineHeight: appWindow.height / 30.3, color },
});
