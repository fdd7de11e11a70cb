/*
 * Shows a titled header and, centred in the space below it, an icon above a short notice. The page
 * loads nothing and keeps no state.
 */
import { SafeAreaView, StyleSheet, Text, View } from '@/components/kit/kit';
import { ListHeader } from '@/components/lists/ListHeader';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconComingSoonLight } from '@/core/icons/icons';
import { useTexts } from '@/texts/texts';

/** A placeholder for the company's finances. No screen links to it yet. */
export function ScreenFinance() {
  // The header's title follows the text table, whereas the notice below is a literal in the markup
  // and stays the same in every language.
  const { financeText } = useTexts((table) => table.ScreenFinance);
  return (
    <SafeAreaView style={styles.page}>
      <ListHeader title={financeText} button={false} />
      <View style={styles.notice}>
        <SvgIconComingSoonLight />
        <Text text="Bu sayfayı bir sonraki versiyonda kullanıma açıyoruz." style={styles.text} />
      </View>
    </SafeAreaView>
  );
}

/**
 * The notice's flex of 1 claims the height under the header, without which its content would not
 * be centred vertically.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.background },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { width: '70%', marginTop: 20, textAlign: 'center', color: ColorTheme.defaultTextColor },
});
