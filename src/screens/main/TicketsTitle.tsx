import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { openTab } from '@/core/navigation/ways';
import { useSizes } from '@/core/sizes/sizes';

/** The title of the dashboard's ticket sections, with a link to all tickets. */
export function TicketsTitle({ title, seeAll }: { title: string; seeAll: string }) {
  const sizes = useSizes(designValues);
  return (
    <View style={[styles.line, sizes.lineSize]}>
      <Text text={title} style={[styles.text, sizes.titleSize]} />
      <Text
        text={seeAll}
        style={[styles.text, styles.seeAll, sizes.seeAllSize]}
        onPress={() => openTab('technicServiceScreen')}
      />
    </View>
  );
}

const designValues = [
  { variableName: 'lineSize', values: { modelMarginBottom: 11 } },
  { variableName: 'titleSize', values: { modelFontSize: 14 } },
  { variableName: 'seeAllSize', values: { modelFontSize: 10 } },
] as const;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { color: ColorTheme.defaultTextColor },
  // A finger needs more room than such small letters take up.
  seeAll: { padding: 12, margin: -12 },
});
