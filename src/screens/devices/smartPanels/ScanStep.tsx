/*
 * Ties a search for panels to the focus of the screen, and shows just a hint and a spinner
 * meanwhile. The variant turns the chosen model into the service to search for, and the search
 * gets a handler that opens the list step. The selection from the route travels on with the
 * peripherals that were found.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ActivityIndicator, SafeAreaView, StyleSheet, Text } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconScanBluetoothLight } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { useLatest } from '@/core/useLatest';
import type { Peripheral } from '@/platform/bluetooth';
import { useTexts } from '@/texts/texts';
import type { SmartPanelSelection } from './panel';
import { searchPanels } from './search';
import { stepRoute, stepTexts, variants, type StepProps } from './variants';

/** Searches while it is focused, and opens the list step with the panels that were found. */
export function ScanStep({ variant, navigation, route }: StepProps<SmartPanelSelection>) {
  const { deviceType, vendor, model, premiseId, customerId } = route.params;
  const texts = useTexts(stepTexts(variant, 'Scan'));
  const sizes = useSizes(designValues);
  // A dependency of the focus effect below, so it must compare equal from one render to the next.
  // A fresh object each time would restart the search on every render.
  const service = variants[variant].scanService(model);

  const handOver = useLatest((peripherals: Peripheral[]) =>
    navigation.navigate(stepRoute(variant, 'DeviceList'), {
      peripherals,
      panel: { deviceType, vendor, model, premiseId, customerId },
    }),
  );
  // What `searchPanels` returns becomes the cleanup that runs on blur and on unmount, so it has to
  // end the search. Coming back from the list step starts a new one. Without useCallback the
  // effect would run again after every render.
  useFocusEffect(useCallback(() => searchPanels(service, handOver), [service, handOver]));

  return (
    <SafeAreaView style={styles.page}>
      <Text text={texts.warn} style={[styles.text, sizes.warn]} />
      <SvgIconScanBluetoothLight />
      <ActivityIndicator show />
      <Text text={texts.scanning} style={[styles.text, sizes.scanning]} />
    </SafeAreaView>
  );
}

const designValues = [
  { variableName: 'warn', values: { modelWidth: 250, modelFontSize: 14, modelMarginBottom: 40 } },
  { variableName: 'scanning', values: { modelWidth: 285, modelFontSize: 14, modelMarginTop: 40 } },
] as const;

const colors = ColorTheme.ScreenOstra365Scan;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 30,
    backgroundColor: colors.background,
  },
  text: { textAlign: 'center', color: colors.scanning },
});
