/*
 * Draws the bar above a record's tabs, which serves as heading and tab bar in one. The navigator's
 * first route has no button in the lower row: the figure, title and text at the top are its
 * button. The remaining routes become the row below, with title and icon from their descriptors.
 * `topComponentData.type` selects the figure, the sizes and the colors, while `state.index`
 * decides which tab is shown as active.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceTypeIcon } from '@/components/DeviceTypeIcon';
import { BackButton } from '@/components/kit/BackButton';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconNavigatorServicesLight, SvgIconPremiseHomeLight } from '@/core/icons/icons';
import { concateFirstLetters } from '@/core/initials';
import type { TopComponentData } from '@/core/navigation/screen';
import { round, useSizes } from '@/core/sizes/sizes';
import type { TopTabBarProps } from '@/platform/topTabBar';

type Props = TopTabBarProps & { topComponentData: TopComponentData };

/**
 * Keeps no state of its own: a press only calls `navigation.navigate`, and the bar changes when
 * the navigator passes a new `state`. The button of the active tab is disabled, so pressing it
 * again does not navigate.
 */
export function TopBarComponent({ state, descriptors, navigation, topComponentData }: Props) {
  const sizes = useSizes(designValues);
  // Missing texts become empty strings, so both `Text` elements are drawn in any case. `textColor`
  // is applied for services only; other types keep the color from `styles.lower`.
  const { type, titleText = '', text = '', textColor } = topComponentData;
  const isDevice = type === 'device';
  const isService = type === 'service';
  // Expects at least one route, since `first.name` is read when the heading is pressed. The order
  // of the routes matters: whichever comes first loses its button and icon.
  const [first, ...others] = state.routes;
  const { top } = useSafeAreaInsets();
  // The sizes leave out the phone's status bar, so its inset is added to the minimum height and
  // also used as padding. With a height of 220 and an inset of 44, the bar is at least 264 high
  // and its content starts at 44. `Number` needs a plain number here: a percentage would become
  // NaN.
  const outer = isDevice ? sizes.outerViewDeviceSize : sizes.outerViewSize;

  return (
    <View style={[styles.panel, styles.outer, { minHeight: Number(outer.height) + top, paddingTop: top }]}>
      <View style={[styles.panel, styles.top, isDevice ? sizes.topViewDeviceSize : sizes.topViewSize]}>
        <TouchableOpacity
          style={[styles.topArea, sizes.topButtonSize]}
          disabled={state.index === 0}
          accessibilityRole="tab"
          aria-selected={state.index === 0}
          onPress={() => navigation.navigate(first.name)}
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
          <Text text={text} style={[styles.lower, isService && { color: textColor }, sizes.lowerTextSize]} />
        </TouchableOpacity>
        <View style={styles.back}>
          <BackButton icon="left" style={sizes.leftArrowSize} />
        </View>
      </View>
      <View style={styles.buttons}>
        {others.map((route, index) => {
          // `others` starts at the second route, so its indexes are one lower than those of the
          // navigator. With `state.index` 2, the button at index 1 is active. At 0 no button is,
          // because the heading is the active tab.
          const active = state.index === index + 1;
          // Options are found by the route's key, while navigation goes by its name. A route
          // without an icon keeps an empty box of 30 by 30, so the titles stay level.
          const { title = '', tabBarIcon } = descriptors[route.key].options;
          const color = active ? colors.activeItemColor : colors.inactiveItemColor;
          return (
            <TouchableOpacity
              key={route.key}
              style={[
                styles.button,
                isService && styles.serviceButton,
                isDevice ? sizes.bottomButtonsDeviceSize : sizes.bottomButtonsSize,
              ]}
              disabled={active}
              accessibilityRole="tab"
              aria-selected={active}
              onPress={() => navigation.navigate(route.name)}
            >
              <View style={styles.icon}>{tabBarIcon?.({ color, focused: active, size: 30 })}</View>
              <Text
                text={title}
                numberOfLines={1}
                style={[styles.buttonText, active && styles.activeText, sizes.bottomTextSize]}
              />
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

/** What stands above the title: a customer's initials, or a picture of the kind of record. */
function Figure({ data }: { data: TopComponentData }): ReactNode {
  // The hook stands before the `switch` so that it runs on each render, whatever the type is.
  // `data` is passed whole because the check of `data.type` is what lets the compiler accept
  // `data.payload.type` in the device case.
  const sizes = useSizes(designValues);
  switch (data.type) {
    // Without a title there is nothing to take initials from, so the circle stays empty.
    case 'customer':
      return (
        <View style={[styles.letters, round(sizes.circleOfLettersViewSize)]}>
          <Text
            text={data.titleText ? concateFirstLetters(data.titleText) : ''}
            style={[styles.lettersText, sizes.circleOfLettersTextSize]}
          />
        </View>
      );
    case 'premise':
      return (
        <View style={[styles.figure, sizes.circleOfContentSize]}>
          <SvgIconPremiseHomeLight {...sizes.topContentIconSize} />
        </View>
      );
    case 'device':
      return (
        <View style={[styles.figure, styles.deviceCircle, round(sizes.circleOfContentDeviceSize)]}>
          <DeviceTypeIcon type={data.payload.type} />
        </View>
      );
    case 'service':
      return (
        <View style={[styles.figure, styles.serviceCircle, round(sizes.serviceCircleSize)]}>
          <SvgIconNavigatorServicesLight {...sizes.servicesIconSize} style={styles.serviceIcon} />
        </View>
      );
    // Other types get a heading of texts alone.
    default:
      return null;
  }
}

const colors = ColorTheme.components.customTabBar;

/**
 * Each `variableName` is the key under which the components read the result from `useSizes`, so a
 * rename must be made in both places. In these units the upper part leaves 220 - 150 - 5 = 65 for
 * the row of buttons, and 230 - 170 - 5 = 55 for a device. `as const` keeps the names as literal
 * types.
 */
const designValues = [
  { variableName: 'outerViewSize', values: { modelHeight: 220 } },
  { variableName: 'outerViewDeviceSize', values: { modelHeight: 230 } },
  { variableName: 'leftArrowSize', values: { modelMarginTop: 20 } },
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
  { variableName: 'bottomButtonsSize', values: { modelPaddingBottom: 10 } },
  { variableName: 'bottomButtonsDeviceSize', values: { modelPaddingBottom: 25 } },
  { variableName: 'bottomTextSize', values: { modelFontSize: 10 } },
] as const;

/**
 * In a style array the later entry wins, so `serviceButton` must follow `button` to reduce 80 to
 * 60: six buttons then ask for 360 instead of 480. `panel` is used twice, for the whole bar and
 * for its upper part, which gives both the rounded corners and the shadow. `back` is positioned
 * absolutely, so the back button takes no width from the heading and the heading stays centered.
 */
const styles = StyleSheet.create({
  panel: {
    width: '100%',
    backgroundColor: colors.background,
    borderBottomLeftRadius: 25,
    borderBottomRightRadius: 25,
    boxShadow: '0 10px 20px rgba(0, 0, 0, 0.25)',
  },
  outer: { zIndex: 1 },
  top: { flexDirection: 'row', justifyContent: 'center' },
  topArea: { flexShrink: 1, paddingHorizontal: 20, alignItems: 'center', justifyContent: 'flex-end' },
  back: { position: 'absolute', top: 0, left: 0 },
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
  // The buttons are higher than their row: what hangs over would take the presses of the page below.
  buttons: {
    flexGrow: 1,
    flexBasis: 60,
    flexDirection: 'row',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  // A premise has more buttons than a narrow phone has room for.
  button: { flexShrink: 1, width: 80, height: 80, alignItems: 'center', justifyContent: 'center' },
  serviceButton: { width: 60, height: 60 },
  icon: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  buttonText: { marginTop: 4, color: colors.bottomText },
  activeText: { color: colors.activeItemColor },
});
