/*
 * Loads the signal whose id is in the route and shows it as titled groups of rows. The load is
 * handed to `DetailTab`, and the groups inside it are built only once data is there.
 * `signalSections` decides on titles and rows, so this screen only lays them out. A load that
 * fails opens the failure sheet.
 */
import { DetailTab } from '@/components/details/DetailTab';
import { FieldRows } from '@/components/details/FieldRows';
import { BackButton } from '@/components/kit/BackButton';
import { SafeAreaView, StyleSheet, Text, View } from '@/components/kit/kit';
import { useLoad } from '@/components/loading/useLoad';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { SignalCard } from '@/components/signals/SignalCard';
import { ColorTheme } from '@/components/theme/theme';
import { record } from '@/core/backend/results';
import { _getSignalDetail } from '@/core/backend/signals';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { signalSections } from './signalSections';

/** Everything that is known about one signal. */
export function ScreenSignalDetail({ route }: ScreenProps<{ signalId: string }>) {
  const texts = useTexts((table) => table.ScreenSignals.ScreenSignalDetail);
  const sizes = useSizes(designValues);
  const failure = useFailureSheet({ texts });

  const load = useLoad(() => record(_getSignalDetail(route.params.signalId)), {
    onFailure: () => failure.show(),
  });

  // The sections come in a fixed order, so index 0 is the signal's own section and the card stands
  // under its title. A section without rows still shows its title. Titles serve as keys and so
  // have to differ from each other. The assertion on `load.data` holds because the mapping runs
  // only when data is set.
  return (
    <SafeAreaView style={styles.page}>
      <BackButton icon="left" style={styles.back} />
      <DetailTab load={load}>
        {load.data &&
          signalSections(load.data, texts).map(({ title, rows }, index) => (
            <View key={title}>
              <Text text={title} style={[styles.title, sizes.titleSize]} />
              {index === 0 && <SignalCard signal={load.data!} style={sizes.cardSize} />}
              <FieldRows labels="as written" rows={rows} />
            </View>
          ))}
      </DetailTab>
    </SafeAreaView>
  );
}

const designValues = [
  { variableName: 'titleSize', values: { modelFontSize: 24, modelMarginTop: 29, modelMarginLeft: 20 } },
  { variableName: 'cardSize', values: { modelMarginTop: 16, modelMarginBottom: 6 } },
] as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.ScreenSignalDetail.background },
  back: { alignSelf: 'flex-start' },
  title: { fontWeight: '600', color: ColorTheme.defaultTextColor },
});
