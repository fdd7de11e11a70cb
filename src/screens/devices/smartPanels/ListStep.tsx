/*
 * Shows the given Bluetooth peripherals as cards and connects to the one that is pressed.
 * `connection.run` joins the peripheral with the selection from the route, waits for `holdPanel`
 * and then passes the resulting device to the naming step. If that fails, the sheet opens and the
 * list stays. The panel is held while the later steps are open and released when this screen
 * unmounts.
 */
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { ColorTheme } from '@/components/theme/theme';
import { asMinHeight, useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import type { Peripheral } from '@/platform/bluetooth';
import { useTexts } from '@/texts/texts';
import { holdPanel, releasePanel } from './connection';
import type { SmartPanelDevice, SmartPanelSelection } from './panel';
import { PanelStep } from './PanelStep';
import { SmartPanelSvg } from './SmartPanelSvg';
import { stepRoute, stepTexts, type StepProps } from './variants';

type Params = { peripherals: Peripheral[]; panel: SmartPanelSelection };

export function ListStep({ variant, navigation, route }: StepProps<Params>) {
  const { peripherals, panel } = route.params;
  const texts = useTexts(stepTexts(variant, 'DeviceList'));
  const sizes = useSizes(designValues);
  const failure = useFailureSheet();

  // All later steps are above this one on the stack, so it only unmounts when the installer leaves the set-up.
  useEffect(() => () => void releasePanel(), []);

  const connection = useAction(async (peripheral: Peripheral, name: string) => {
    // The order of the spreads matters: `panel` comes last, so its value wins for a key that the
    // peripheral has too. The separate `name` is a plain string, whereas the peripheral's own may
    // be missing.
    const device: SmartPanelDevice = { ...peripheral, name, ...panel };
    try {
      await holdPanel(device);
      // The installer may have left the list while the connection was being made. Without this
      // check, a late success would pull them into the next step.
      if (navigation.isFocused()) navigation.navigate(stepRoute(variant, 'SetName'), { device });
    } catch {
      // The error ends here, so `useAction` sees a finished action and not a rejected one.
      failure.show();
    }
  });

  return (
    <PanelStep texts={texts}>
      {peripherals.map((peripheral) => {
        // A panel's name is also its serial number: without one it can't be registered.
        const locked = connection.busy || !peripheral.name;
        // One running connection locks all the cards, so no second panel can be chosen meanwhile.
        // A card without a name shows `NO_NAME` and can't be pressed, which is why the handler may
        // use `peripheral.name!`.
        return (
          <TouchableOpacity
            key={peripheral.id}
            accessibilityRole="button"
            disabled={locked}
            style={[styles.card, asMinHeight(sizes.deviceCard), locked && styles.locked]}
            onPress={() => connection.run(peripheral, peripheral.name!)}
          >
            <SmartPanelSvg style={sizes.iconBox} />
            <View style={styles.texts}>
              <Text text={texts.device.vendor} style={styles.text} />
              <Text text={texts.device.description} style={styles.text} />
              <Text text={peripheral.name || 'NO_NAME'} style={peripheral.name ? styles.name : styles.text} />
            </View>
          </TouchableOpacity>
        );
      })}
      <ActivityIndicator show={connection.busy} style={styles.busy} />
    </PanelStep>
  );
}

const designValues = [
  {
    variableName: 'deviceCard',
    values: { modelHeight: 90, modelMarginTop: 17, modelMarginLeft: 20, modelMarginRight: 20 },
  },
  { variableName: 'iconBox', values: { modelMarginLeft: 20, modelMarginRight: 20 } },
] as const;

const colors = ColorTheme.ScreenOstra365DeviceList.deviceCard;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 5,
    backgroundColor: colors.backgroundColor,
  },
  locked: { opacity: 0.6 },
  texts: { flexShrink: 1, paddingVertical: 10, gap: 3 },
  text: { color: colors.deviceCardTitle },
  name: { color: colors.deviceCardId },
  busy: { marginTop: 30 },
});
