/*
 * Draws the bar of a detail stack: a large area for the first tab, with a figure and two lines of
 * text, and a row of buttons for the other tabs. The routes and their options come from the tab
 * navigator, while `topComponentData` describes the record, and its `type` selects the sizes,
 * styles and figure. A press goes back through `navigation`, which changes `state` and so redraws
 * the bar.
 */
import type { ReactNode } from 'react';
import { PanelButton, TopPanel } from '@/components/details/TopPanel';
import { DeviceTypeIcon } from '@/components/devices/DeviceTypeIcon';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconNavigatorServicesLight, SvgIconPremiseHomeLight } from '@/core/icons/icons';
import { concateFirstLetters } from '@/core/initials';
import type { TopComponentData } from '@/core/navigation/screen';
import { asCircle, useSizes } from '@/core/sizes/sizes';
import type { TopTabBarProps } from '@/platform/topTabBar';

/**
 * The record's data comes beside the navigator's own props, because `DetailStack` holds it in its
 * state and passes it in when it renders the bar.
 */
type Props = TopTabBarProps & { topComponentData: TopComponentData };

export function TopBarComponent({ state, descriptors, navigation, topComponentData }: Props) {
  const sizes = useSizes(designValues);
  // Texts that are left out become empty strings. `textColor` has no default, as it is used for a
  // service only.
  const { type, titleText = '', text = '', textColor } = topComponentData;
  const isDevice = type === 'device';
  const isService = type === 'service';
  // The first route gets no button in the row, since the figure and the title open it. There must
  // be at least one route, because `first.name` is read without a test.
  const [first, ...others] = state.routes;

  // The active tab isn't disabled, although a press does nothing: screen readers would announce it as unavailable.
  const open = (name: string, active: boolean) => {
    if (!active) navigation.navigate(name);
  };

  const buttons = others.map((route, index) => {
    // `index` counts within `others`, which begins at the second route. With the routes A, B and C
    // and a `state.index` of 2, the button of C has the `index` 1, and 1 + 1 matches.
    const active = state.index === index + 1;
    // Descriptors are found by the route's key, not its name. Both options may be missing: the
    // button then has an empty text or no icon.
    const { title = '', tabBarIcon } = descriptors[route.key].options;
    const color = active ? colors.activeItemColor : colors.inactiveItemColor;
    return (
      <PanelButton
        key={route.key}
        icon={tabBarIcon?.({ color, focused: active, size: 30 })}
        text={title}
        tab={{ active }}
        style={[isService && styles.serviceButton, isDevice && sizes.bottomButtonsDeviceSize]}
        onPress={() => open(route.name, active)}
      />
    );
  });

  return (
    <TopPanel
      role="tablist"
      outerSize={isDevice ? sizes.outerViewDeviceSize : sizes.outerViewSize}
      topSize={isDevice ? sizes.topViewDeviceSize : sizes.topViewSize}
      buttons={buttons}
    >
      <TouchableOpacity
        style={[styles.topArea, sizes.topButtonSize]}
        accessibilityRole="tab"
        aria-selected={state.index === 0}
        onPress={() => open(first.name, state.index === 0)}
      >
        <Figure data={topComponentData} />
        <Text
          text={titleText}
          numberOfLines={1}
          style={
            isService
              ? [styles.serviceTitle, sizes.serviceTitleTextSize]
              : [styles.title, sizes.titleTextSize]
          }
        />
        <Text
          text={text}
          numberOfLines={1}
          style={[styles.lower, isService && { color: textColor }, sizes.lowerTextSize]}
        />
      </TouchableOpacity>
    </TopPanel>
  );
}

/** What stands above the title: a customer's initials, or a picture of the kind of record. */
function Figure({ data }: { data: TopComponentData }): ReactNode {
  const sizes = useSizes(designValues);
  // Each case sets its own box around the picture, because the sizes differ by kind of record.
  switch (data.type) {
    // Without a title the circle is still drawn, with nothing in it, so the lines below keep their
    // place.
    case 'customer':
      return (
        <View style={[styles.letters, asCircle(sizes.circleOfLettersViewSize)]}>
          <Text
            text={data.titleText ? concateFirstLetters(data.titleText) : ''}
            style={[styles.lettersText, sizes.circleOfLettersTextSize]}
          />
        </View>
      );
    // No circle is visible here: `styles.figure` only centres the icon, which by the design values
    // is 35 wide in a box of 46.
    case 'premise':
      return (
        <View style={[styles.figure, sizes.circleOfContentSize]}>
          <SvgIconPremiseHomeLight {...sizes.topContentIconSize} />
        </View>
      );
    // The one figure whose picture depends on the payload: the icon follows the device's own type,
    // not the record's.
    case 'device':
      return (
        <View style={[styles.figure, styles.deviceCircle, asCircle(sizes.circleOfContentDeviceSize)]}>
          <DeviceTypeIcon type={data.payload.type} />
        </View>
      );
    case 'service':
      return (
        <View style={[styles.figure, styles.serviceCircle, asCircle(sizes.serviceCircleSize)]}>
          <SvgIconNavigatorServicesLight {...sizes.servicesIconSize} style={styles.serviceIcon} />
        </View>
      );
    // A type outside the four cases leaves the place above the title empty.
    default:
      return null;
  }
}

/**
 * Must stand above `styles`, which reads it while the module loads. The components read it only
 * when they render.
 */
const colors = ColorTheme.components.customTabBar;

/**
 * `TopBarComponent` and `Figure` read the results by these `variableName`s, so a name must change
 * in both places. A device has its own heights: 230 − 170 − 5 leaves 55 below the top area, where
 * the other records have 220 − 150 − 5 = 65.
 */
const designValues = [
  { variableName: 'outerViewSize', values: { modelHeight: 220 } },
  { variableName: 'outerViewDeviceSize', values: { modelHeight: 230 } },
  { variableName: 'topViewSize', values: { modelHeight: 150, modelMarginBottom: 5 } },
  { variableName: 'topViewDeviceSize', values: { modelHeight: 170, modelMarginBottom: 5 } },
  { variableName: 'topButtonSize', values: { modelMarginTop: 30, modelMarginBottom: 17 } },
  {
    variableName: 'circleOfLettersViewSize',
    values: { modelWidth: 46, modelHeight: 46, modelMarginBottom: 5 },
  },
  { variableName: 'circleOfLettersTextSize', values: { modelFontSize: 18 } },
  { variableName: 'circleOfContentSize', values: { modelWidth: 46, modelHeight: 46 } },
  { variableName: 'topContentIconSize', values: { modelWidth: 35, modelHeight: 35 } },
  {
    variableName: 'circleOfContentDeviceSize',
    values: { modelWidth: 34, modelHeight: 34, modelMarginBottom: 9 },
  },
  { variableName: 'serviceCircleSize', values: { modelWidth: 34, modelHeight: 34 } },
  { variableName: 'servicesIconSize', values: { modelWidth: 15, modelHeight: 15 } },
  { variableName: 'titleTextSize', values: { modelFontSize: 18, modelMarginBottom: 4 } },
  { variableName: 'serviceTitleTextSize', values: { modelFontSize: 18, modelMarginTop: 9 } },
  { variableName: 'lowerTextSize', values: { modelFontSize: 14 } },
  { variableName: 'bottomButtonsDeviceSize', values: { modelPaddingBottom: 25 } },
] as const;

/**
 * Holds the fixed part of the look, while sizes from `designValues` are added where the styles are
 * used. A radius of at least half the side gives a circle: 50 is more than the 23 that a box of 46
 * needs.
 */
const styles = StyleSheet.create({
  topArea: { flexShrink: 1, paddingHorizontal: 20, alignItems: 'center', justifyContent: 'flex-end' },
  figure: { alignItems: 'center', justifyContent: 'center' },
  letters: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 50,
    borderColor: colors.circleColor,
  },
  lettersText: { color: colors.circleLetters },
  deviceCircle: { borderRadius: 100, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  serviceCircle: { borderRadius: 50, backgroundColor: colors.serviceCircleBackground },
  serviceIcon: { color: colors.serviceIcon },
  title: { color: colors.titleText },
  serviceTitle: { color: colors.serviceTitleText, fontWeight: '600' },
  lower: { color: colors.lowerText },
  serviceButton: { width: 60, height: 60 },
});
