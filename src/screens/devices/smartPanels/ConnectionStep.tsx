/*
 * Lets the installer choose how a panel gets online: by cable, or through one of the Wi-Fi
 * networks that `useNetworks` lists. The route brings the `device`, which is handed on to
 * whichever step follows. Until the hook reports `unlocked`, both ways answer with an alert
 * instead of navigating. A panel that is already online gets a third way, straight to the result
 * step.
 */
import { useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Alert,
  Button,
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconArrowRightLight, SvgIconWifiLight } from '@/core/icons/icons';
import { asMinHeight, useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import type { PanelParams } from './panel';
import { PanelStep } from './PanelStep';
import { useNetworks } from './useNetworks';
import { stepRoute, stepTexts, type StepProps } from './variants';

/**
 * The single button only closes the alert. The press isn't remembered, so the installer has to
 * press again after the search.
 */
const askToWait = () =>
  Alert.alert('Wifi Durumu', 'Lütfen wifi arama işleminin bitmesini bekleyiniz', [
    { text: 'Tamam', style: 'cancel' },
  ]);

export function ConnectionStep({ variant, navigation, route }: StepProps<PanelParams>) {
  const { device } = route.params;
  const texts = useTexts(stepTexts(variant, 'SetConnection'));
  // The button for a new search takes its text from the result step, so a change of that text
  // shows up here too.
  const { tryAgain } = useTexts(stepTexts(variant, 'Result')).buttons;
  const sizes = useSizes(designValues);
  const { networks, searching, unlocked, search } = useNetworks(navigation, device);
  // Holds the name of the chosen network, undefined until a row is pressed. The name is also the
  // key of its row, so `networks` must hold each name only once.
  const [wifi, setWifi] = useState<string>();

  // Hides the back arrow: the panel has its code by now, and the earlier steps would ask for it again.
  useEffect(() => navigation.setOptions({ headerLeft: () => <View /> }), [navigation]);

  const byCable = () => navigation.navigate(stepRoute(variant, 'SetEthernet'), { device });
  // Only reached with a network chosen, because Continue is disabled while `wifi` is undefined.
  // The name travels in a copy of the device, which leaves the object in this step's own params as
  // it was.
  const byWifi = () => navigation.navigate(stepRoute(variant, 'SetWifi'), { device: { ...device, wifi } });

  // A panel that is online may have stopped its Bluetooth and take no new settings. The set-up can still go on.
  const keep = device.DeviceOnlineStatus?.status === 1 && {
    text: texts.keepConnection,
    onPress: () => navigation.navigate(stepRoute(variant, 'Result'), { device }),
  };

  // Continue has three states. While locked it can be pressed and shows the alert. Once unlocked
  // without a network, `!!wifi && byWifi` is `false`, which `PanelStep` draws as a disabled
  // button. With a network it is `byWifi`. For a panel that isn't online `keep` is `false`, and
  // `|| undefined` turns that into a missing alternative.
  return (
    <PanelStep
      texts={texts}
      alternative={keep || undefined}
      onContinue={unlocked ? !!wifi && byWifi : askToWait}
    >
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.row, asMinHeight(sizes.ethernet)]}
        onPress={unlocked ? byCable : askToWait}
      >
        <View style={styles.texts}>
          <Text text={texts.options.ethernet.title} style={[styles.name, sizes.text]} />
          <Text text={texts.options.ethernet.description} style={[styles.hint, sizes.text]} />
        </View>
        <SvgIconArrowRightLight />
      </TouchableOpacity>
      <ScrollView
        nestedScrollEnabled
        // On a small phone only the scrollbar shows that there are more networks: the next row is hardly visible.
        persistentScrollbar
        style={[styles.networks, { maxHeight: sizes.networks.height }]}
      >
        <Text text={texts.options.wifi.description} style={[styles.hint, sizes.wifi]} />
        <ActivityIndicator show={searching} style={styles.searching} />
        {!searching && networks.length === 0 && (
          <Button
            buttonStyle={styles.again}
            buttonText={tryAgain}
            buttonTextStyle={styles.againText}
            onPress={search}
          />
        )}
        {networks.map((name) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="radio"
            aria-checked={name === wifi}
            style={[styles.row, asMinHeight(sizes.network)]}
            onPress={() => setWifi(name)}
          >
            <SvgIconWifiLight width={25} height={25} />
            <Text text={name} style={[styles.name, styles.texts]} />
            <View style={styles.ring}>{name === wifi && <View style={styles.disc} />}</View>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </PanelStep>
  );
}

const side = { modelPaddingLeft: 20, modelPaddingRight: 20 };

/**
 * Can stand below the component because it is read only while rendering, when the whole module has
 * been evaluated.
 */
const designValues = [
  { variableName: 'ethernet', values: { ...side, modelHeight: 65, modelMarginTop: 20 } },
  { variableName: 'text', values: { modelFontSize: 14 } },
  { variableName: 'networks', values: { modelHeight: 350 } },
  {
    variableName: 'wifi',
    values: { modelFontSize: 14, modelMarginTop: 15, modelMarginLeft: 20, modelMarginRight: 20 },
  },
  { variableName: 'network', values: { ...side, modelHeight: 100 } },
] as const;

const { ethernet, wifiCard } = ColorTheme.ScreenOstra365SetConnection;
const { outerCircle, innerCircle } = wifiCard.circles;

/**
 * The ring is 20 wide with a radius of 10, half its width, which makes it round. Its border of 1
 * leaves 18 inside, where the disc of 13 is centred.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    borderBottomWidth: 1,
    borderBottomColor: wifiCard.borderColor,
  },
  texts: { flex: 1 },
  name: { color: wifiCard.wifiName },
  hint: { color: ethernet.description },
  // The list gets shorter if the title takes two lines, so that the button below stays visible.
  networks: { flexGrow: 1, flexBasis: 160 },
  searching: { marginTop: 30 },
  again: { alignItems: 'center', padding: 30 },
  againText: { fontWeight: '600', color: innerCircle.borderColor },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: outerCircle.borderColor,
  },
  disc: { width: 13, height: 13, borderRadius: 7, backgroundColor: innerCircle.borderColor },
});
