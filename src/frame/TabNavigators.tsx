/*
 * Builds the bottom bar with four fixed tabs: two show a screen directly, and two hold a stack of
 * their own. Each entry of `tabs` joins a label key, a component getter, a permission flag and two
 * icons, and the render turns it into a screen. A tab whose flag is off stays visible, but is
 * dimmed and can't be pressed. The visible labels serve as route names, so they must differ from
 * each other, and whoever navigates to a tab needs its label and not its key.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { InsideBars } from '@/components/kit/InsideBars';
import { TouchableOpacity } from '@/components/kit/kit';
import { ScreenBoundary } from '@/components/loading/ScreenBoundary';
import { ColorTheme } from '@/components/theme/theme';
import {
  SvgIconCustomerScreen,
  SvgIconCustomerScreenActive,
  SvgIconMainScreen,
  SvgIconMainScreenActive,
  SvgIconSignalScreen,
  SvgIconSignalScreenActive,
  SvgIconTechnicScreen,
  SvgIconTechnicScreenActive,
} from '@/core/icons/icons';
import { stackRouteParams, type GetScreen } from '@/core/navigation/screen';
import { PermissionStore, type TabFlag } from '@/core/session/permissions';
import { SessionStore } from '@/core/session/session';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts, type TextTable } from '@/texts/texts';
import { GuardedNavigator } from './GuardedNavigator';
import { mainStack } from './registry';
import { CustomerStack, TechnicServiceStack } from './TabStack';

type Tab = {
  /**
   * A key of the texts, not the text itself. It is also the React key, which stays the same when
   * the texts change.
   */
  label: keyof TextTable['tabNavigator'];
  getComponent: GetScreen;
  flag: TabFlag;
  icon: typeof SvgIconMainScreen;
  activeIcon: typeof SvgIconMainScreen;
};

/**
 * The order here is the order in the bar. The first entry is also the tab that opens first, as the
 * navigator names no initial route.
 */
const tabs: Tab[] = [
  {
    label: 'mainScreen',
    getComponent: mainStack.ScreenMain,
    flag: 'mainTab',
    icon: SvgIconMainScreen,
    activeIcon: SvgIconMainScreenActive,
  },
  {
    label: 'customerScreen',
    // `CustomerStack` is a component and the navigator expects a getter, hence the function around
    // it. The entries of `mainStack` are getters already.
    getComponent: () => CustomerStack,
    flag: 'customersTab',
    icon: SvgIconCustomerScreen,
    activeIcon: SvgIconCustomerScreenActive,
  },
  {
    label: 'technicServiceScreen',
    getComponent: () => TechnicServiceStack,
    flag: 'technicTab',
    icon: SvgIconTechnicScreen,
    activeIcon: SvgIconTechnicScreenActive,
  },
  {
    label: 'signalScreen',
    getComponent: mainStack.ScreenSignals,
    flag: 'signalTab',
    icon: SvgIconSignalScreen,
    activeIcon: SvgIconSignalScreenActive,
  },
];

const Tabs = createBottomTabNavigator();

/** The tabs of a signed-in user. A tab's route has the tab's visible label as its name. */
export function TabNavigators() {
  const labels = useTexts((texts) => texts.tabNavigator);
  const sizes = useSizes(designValues);
  // Built once at the mount, so the object stays the same between renders. A user who changes
  // later doesn't reach these parameters until the tabs are mounted anew.
  const [initialParams] = useState(() => ({ ...stackRouteParams, user: SessionStore.getUser() }));
  // Supplies the bar's padding as well as its height. `barHeight` stands after the spread in
  // `tabBarStyle` and so replaces the height: 48 from `useSizes` would become 60, while 80 would
  // stay 80.
  const barSize = stackRouteParams.Platform === 'ios' ? sizes.tabBarIosSize : sizes.tabBarAndroidSize;
  // An icon and its label need this height even in a low window.
  const barHeight = Math.max(Number(barSize.height), 60);

  return (
    <Tabs.Navigator
      layout={(tabs) => <GuardedNavigator {...tabs} />}
      screenLayout={({ children, ...screen }) => (
        <InsideBars bottom>
          <ScreenBoundary {...screen}>{children}</ScreenBoundary>
        </InsideBars>
      )}
      screenListeners={({ navigation, route }) => ({
        tabPress: (event) => {
          // On the tab in front the default press goes on, which takes a stack inside that tab
          // back to its first screen.
          if (navigation.isFocused()) return;
          // By default the bar passes the tab's old parameters again, which would reopen the screen they name.
          event.preventDefault();
          navigation.navigate(route.name);
        },
      })}
      screenOptions={{
        headerShown: false,
        // No other text follows the system's font size, and larger labels would be cut off.
        tabBarAllowFontScaling: false,
        // In half a screen the bar would put the labels beside the icons, and cut them off.
        tabBarLabelPosition: 'below-icon',
        tabBarActiveTintColor: ColorTheme.tabBarButtonActive,
        tabBarStyle: {
          ...barSize,
          height: barHeight,
          backgroundColor: ColorTheme.background,
          borderTopColor: ColorTheme.tabBarLine,
          borderTopWidth: 1,
        },
      }}
    >
      {tabs.map(({ label, getComponent, flag, icon: Icon, activeIcon: ActiveIcon }) => {
        // The flag governs the button alone. The screen is registered either way, which keeps the
        // set and order of the routes the same for each user.
        const enabled = PermissionStore.bottomTabActiveState[flag];
        return (
          <Tabs.Screen
            key={label}
            name={labels[label]}
            getComponent={getComponent}
            initialParams={initialParams}
            options={{
              // Ignores the `color` that the bar offers: the active tab shows by a different
              // picture, and the tint by its label.
              tabBarIcon: ({ focused }) => (focused ? <ActiveIcon /> : <Icon />),
              // Replaces the bar's own button. Of the props it receives, only the children, the
              // style, the press handler and `aria-selected` are passed on, so another one that is
              // needed must be added by hand.
              tabBarButton: ({ children, style, onPress, ...button }) => (
                <TouchableOpacity
                  style={[style, !enabled && { opacity: 0.5 }]}
                  disabled={!enabled}
                  activeOpacity={1}
                  accessibilityRole="tab"
                  accessibilityLabel={labels[label]}
                  aria-selected={button['aria-selected']}
                  aria-disabled={!enabled}
                  onPress={onPress as () => void}
                >
                  {children}
                </TouchableOpacity>
              ),
            }}
          />
        );
      })}
    </Tabs.Navigator>
  );
}

/**
 * Each `variableName` is the field that the component reads from the result of `useSizes`, so the
 * two must be renamed together.
 */
const designValues = [
  { variableName: 'tabBarIosSize', values: { modelHeight: 80, modelPaddingBottom: 20 } },
  { variableName: 'tabBarAndroidSize', values: { modelHeight: 60, modelPaddingBottom: 5 } },
] as const;
