/*
 * Builds the drawer's menu from a list of options filtered by the user's permissions, and shows
 * the logo and version beneath it. Pressing an option navigates to its route, except for the last
 * one, which runs the sign-out instead. While that runs, its icon gives way to a spinner. Two
 * flexible gaps share out the height that is left over.
 */
import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, Button, StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import {
  SvgIconExitLight,
  SvgIconIlluminationTextLight,
  SvgIconInformationLight,
  SvgIconKorvaneLogo,
  SvgIconKorvaneTextLight,
  SvgIconNotificationLight,
  SvgIconSettingsLight,
  SvgIconStaffManagementLight,
} from '@/core/icons/icons';
import type { Navigation } from '@/core/navigation/screen';
import { PermissionStore, type PermissionGroups } from '@/core/session/permissions';
import { signOut } from '@/core/session/signOut';
import { useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import { applicationVersion } from '@/platform/version';
import { useTexts, type TextTable } from '@/texts/texts';

/**
 * Limits the options to routes that the menu can open without parameters, since navigate gets the
 * route name alone.
 */
type MenuRoute =
  | 'ScreenNotifications'
  | 'ScreenStaffManagement'
  | 'ScreenStaffRoles'
  | 'ScreenAccountInfo'
  | 'ScreenAccountSettings'
  | 'ScreenIlluminationText'
  | 'ScreenLogin';

type TopDrawerMenuOption = {
  /**
   * Serves as the React key and as the key of the label in the text table, so each option needs a
   * name of its own with a text to match.
   */
  name: keyof TextTable['ScreenMain']['topDrawerMenuOptions'];
  /** `ScreenLogin` means signing out. */
  route: MenuRoute;
  /**
   * Left out, it counts as true; an option is hidden only when this is false.
   */
  shown?: boolean;
  Icon: typeof SvgIconExitLight;
};

/**
 * Built on each render from the permissions passed in, in the order of display. The staff entry
 * has two targets: with showStaffEnabled it opens the staff screen, with rolesButtonEnabled alone
 * it opens the roles, and with neither it is filtered out, so the roles route chosen for it then
 * has no effect.
 */
const topDrawerMenuOptions = (allowed: PermissionGroups['mainScreens']): TopDrawerMenuOption[] => [
  {
    name: 'notifications',
    route: 'ScreenNotifications',
    shown: allowed.enableNotifications,
    Icon: SvgIconNotificationLight,
  },
  {
    name: 'staffManagement',
    route: allowed.showStaffEnabled ? 'ScreenStaffManagement' : 'ScreenStaffRoles',
    shown: allowed.showStaffEnabled || allowed.rolesButtonEnabled,
    Icon: SvgIconStaffManagementLight,
  },
  { name: 'accountInfo', route: 'ScreenAccountInfo', Icon: SvgIconInformationLight },
  { name: 'settings', route: 'ScreenAccountSettings', Icon: SvgIconSettingsLight },
  { name: 'illuminationText', route: 'ScreenIlluminationText', Icon: SvgIconIlluminationTextLight },
  { name: 'exit', route: 'ScreenLogin', Icon: SvgIconExitLight },
];

/** The drawer's menu: links to screens outside the tabs, and the sign-out. */
export function TopDrawerMenu() {
  // The menu gets no navigation prop from the screen, so it takes the navigation from the context
  // and must be rendered inside a navigator.
  const navigation = useNavigation<Navigation>();
  const texts = useTexts((table) => table.ScreenMain.topDrawerMenuOptions);
  const sizes = useSizes(designValues);
  // The logo sizes are unpacked because the icons take width and height as props besides the
  // style. Inside the loop over the options, name means the option's name and hides this one.
  const { logoIconSize: logo, textIconSize: name } = sizes;
  const allowed = PermissionStore.getPermissions('mainScreens');
  // Signing out goes through useAction for its busy flag, which the exit option alone reads.
  const { run: leave, busy: leaving } = useAction(signOut);

  // An option without a permission flag passes the filter through the default of true. The version
  // text drops the first two characters of the version string, so "1.4.2" would appear as "v4.2".
  return (
    <View style={styles.menu}>
      {topDrawerMenuOptions(allowed)
        .filter(({ shown = true }) => shown)
        .map(({ name, route, Icon }) => (
          <View key={name} style={[styles.option, sizes.topDrawerOptionSize]}>
            <Button
              accessibilityLabel={texts[name]}
              buttonStyle={[styles.button, sizes.topDrawerOptionButtonSize]}
              onPress={() => (route === 'ScreenLogin' ? leave() : navigation.navigate(route))}
            >
              <View style={[styles.icon, sizes.topDrawerOptionIcon]}>
                {leaving && route === 'ScreenLogin' ? (
                  <ActivityIndicator show size="small" />
                ) : (
                  <Icon width="100%" height="100%" />
                )}
              </View>
              <Text text={texts[name]} style={[styles.label, sizes.topDrawerOptionTextSize]} />
            </Button>
          </View>
        ))}
      <View style={[styles.gap, { maxHeight: sizes.gapSize.height }]} />
      <View style={styles.version}>
        <SvgIconKorvaneLogo width={logo.width} height={logo.height} style={logo} />
        <SvgIconKorvaneTextLight width={name.width} height={name.height} style={name} />
        <Text text="INTEGRATOR" style={[styles.blue, sizes.integratorTextSize]} />
        <Text text={`v${applicationVersion.slice(2)}`} style={[styles.label, sizes.betaTextSize]} />
      </View>
      <View style={[styles.lowerGap, { maxHeight: sizes.lowerGapSize.height }]} />
    </View>
  );
}

/**
 * The heights of gapSize and lowerGapSize are applied as maximums, so on a tall screen the gaps
 * stop growing at 165 and 28 in design units.
 */
const designValues = [
  { variableName: 'topDrawerOptionSize', values: { modelWidth: 375, modelHeight: 59 } },
  {
    variableName: 'topDrawerOptionButtonSize',
    values: { modelHeight: 59, modelMarginLeft: 34.5 },
  },
  { variableName: 'topDrawerOptionIcon', values: { modelWidth: 17, modelHeight: 13.33 } },
  { variableName: 'topDrawerOptionTextSize', values: { modelFontSize: 16, modelMarginLeft: 19.5 } },
  { variableName: 'gapSize', values: { modelHeight: 165 } },
  {
    variableName: 'logoIconSize',
    values: { modelWidth: 37.47, modelHeight: 41.57, modelMarginBottom: 4.36 },
  },
  {
    variableName: 'textIconSize',
    values: { modelWidth: 100.21, modelHeight: 30.05, modelMarginBottom: 1.05 },
  },
  { variableName: 'integratorTextSize', values: { modelFontSize: 11, modelMarginBottom: 15 } },
  { variableName: 'betaTextSize', values: { modelFontSize: 15 } },
  { variableName: 'lowerGapSize', values: { modelHeight: 28 } },
] as const;

const colors = ColorTheme.ScreenMain;

/**
 * The growth factors of 1 and 9 let the lower gap reach its maximum first, after which the upper
 * gap takes up further height. The upper gap's minimum of 15 keeps the logo apart from the last
 * option even when no height is left.
 */
const styles = StyleSheet.create({
  menu: { flexGrow: 1, alignItems: 'center' },
  // Both gaps shrink in a low window, the lower one last.
  gap: { flexGrow: 1, minHeight: 15 },
  lowerGap: { flexGrow: 9 },
  option: { borderBottomWidth: 1, borderBottomColor: colors.topDrawerOptionBorder },
  button: { flexDirection: 'row', alignItems: 'center' },
  icon: { alignItems: 'center', justifyContent: 'center' },
  label: { color: colors.topDrawerOptionItemText },
  version: { alignItems: 'center' },
  blue: { color: ColorTheme.korvaneLightBlueFont },
});
