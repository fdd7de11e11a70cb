/*
 * Sets a panel up for a network cable, either with an automatic address or with four values typed
 * by hand. The switch decides which commands Continue hands to `online.run`: a single `SetDHCP`,
 * or the list from `staticAddress`. While the hook is `busy`, the switch and the fields are
 * locked. Cancel leads to the variant's form, whereas the alternative button goes back just one
 * step.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Switch, Text, View } from '@/components/kit/kit';
import { Loading } from '@/components/loading/Loading';
import { named } from '@/components/sheets/ChoiceParts';
import { ColorTheme } from '@/components/theme/theme';
import { deviceCatalog } from '@/core/devices/catalogue';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import type { Command } from './exchange';
import type { PanelParams } from './panel';
import { PanelField } from './PanelField';
import { PanelStep } from './PanelStep';
import { anyCloud, useDeviceOnline } from './useDeviceOnline';
import { stepRoute, stepTexts, variants, type StepProps } from './variants';

/**
 * Also gives the address its type, so a further value has to be added here, in `fields` and in
 * `staticAddress`.
 */
const nothing = { ip: '', webmask: '', gateway: '', dns: '' };
const fields = ['ip', 'webmask', 'gateway', 'dns'] as const;

const staticAddress = ({ ip, webmask, gateway, dns }: typeof nothing): Command[] => [
  ['SetIP', { ip }],
  ['SetNetmask', { netmask: webmask }],
  ['SetGateway', { gateway }],
  ['SetDNS', { dns }],
  ['SetStaticIP', anyCloud],
];

export function EthernetStep({ variant, navigation, route }: StepProps<PanelParams>) {
  const { device } = route.params;
  const texts = useTexts(stepTexts(variant, 'SetEthernet'));
  const sizes = useSizes(designValues);
  const [automatic, setAutomatic] = useState(true);
  // Typed values stay here when the switch goes back to automatic. They are then shown but not
  // sent, and can be edited again after the next switch to manual.
  const [address, setAddress] = useState(nothing);
  const online = useDeviceOnline(variant, navigation, device);
  const { busy } = online;

  // Hides the back arrow: the panel may be joining the network, so only the buttons may lead away.
  useEffect(() => {
    // Has no counterpart for the end of a run: the arrow stays hidden once the panel has been
    // busy.
    if (busy) navigation.setOptions({ headerLeft: () => <View /> });
  }, [busy, navigation]);

  const leave = () => {
    const { premiseId, customerId, model } = device;
    const models = named(deviceCatalog.SMART_PANEL[variants[variant].vendor]);
    // With `pop`, React Navigation returns to a form that is already on the stack and drops the
    // steps above it, instead of opening a second form on top of them.
    navigation.navigate(stepRoute(variant, 'Form'), { premiseId, customerId, model, models }, { pop: true });
  };

  return (
    <PanelStep
      texts={texts}
      busy={busy}
      onContinue={() => online.run(automatic ? [['SetDHCP', anyCloud]] : staticAddress(address))}
      onCancel={leave}
      alternative={{ text: texts.changeMode, onPress: navigation.goBack }}
    >
      <View style={[styles.mode, sizes.mode]}>
        <Text
          text={texts.modes[automatic ? 'automatic' : 'manual']}
          style={[styles.modeText, sizes.modeText]}
        />
        <Switch
          accessibilityLabel={texts.modes.automatic}
          value={automatic}
          disabled={busy}
          onValueChange={setAutomatic}
          ios_backgroundColor={colors.switchIosBackgroundColor}
        />
      </View>
      {fields.map((field) => (
        <PanelField
          key={field}
          title={texts.fields[field]}
          editable={!automatic && !busy}
          autoCapitalize="none"
          autoCorrect={false}
          value={address[field]}
          onChangeText={(text) => setAddress((now) => ({ ...now, [field]: text }))}
        />
      ))}
      {busy && <Loading style={styles.spinner} />}
    </PanelStep>
  );
}

const designValues = [
  { variableName: 'mode', values: { modelMarginTop: 10, modelMarginLeft: 20, modelMarginRight: 20 } },
  { variableName: 'modeText', values: { modelFontSize: 14 } },
] as const;

const colors = ColorTheme.ScreenOstra365SetWifi;

const styles = StyleSheet.create({
  mode: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  modeText: { color: colors.description },
  // Without a background, the grey spinner would be invisible on the grey fields.
  spinner: { padding: 12, borderRadius: 30, backgroundColor: colors.background },
});
