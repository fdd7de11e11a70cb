/*
 * Builds a stack navigator with one screen for each name in `routeNames`. `screenOf` resolves a
 * name to a component getter, and the screens share the header's look and the same initial
 * parameters. The answer of `hasHeader` goes both to the header's visibility and to `InsideBars`,
 * so the two can't disagree.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { BackButton } from '@/components/kit/BackButton';
import { InsideBars } from '@/components/kit/InsideBars';
import { StyleSheet, View } from '@/components/kit/kit';
import { ScreenBoundary } from '@/components/loading/ScreenBoundary';
import { ColorTheme } from '@/components/theme/theme';
import { hasHeader, routeNames, type RouteName } from '@/core/navigation/routes';
import { stackRouteParams, type GetScreen } from '@/core/navigation/screen';
import { useTexts } from '@/texts/texts';
import { GuardedNavigator } from './GuardedNavigator';
import { mainStack } from './registry';
import { TabNavigators } from './TabNavigators';

const Stack = createStackNavigator<Record<string, any>>();
/**
 * Read once when the module loads, since the platform can't change while the app runs.
 */
const isIos = stackRouteParams.Platform === 'ios';

const screenOptions: StackNavigationOptions = {
  // No other text follows the system's font size, and a larger title would be cut off.
  headerTitleAllowFontScaling: false,
  headerTintColor: ColorTheme.navigationHeaderShadowTintColor,
  headerStyle: {
    height: isIos ? 100 : 60,
    backgroundColor: ColorTheme.background,
    shadowColor: ColorTheme.navigationHeaderShadowColor,
    borderBottomColor: ColorTheme.navigationHeaderShadowColor,
    // By default Android draws a shadow instead of this line, which is invisible on a dark page.
    borderBottomWidth: StyleSheet.hairlineWidth,
    elevation: 0,
  },
  headerLeft: () => <BackButton icon="left" />,
  headerRight: () => <View />,
  gestureEnabled: isIos,
  cardStyle: { flex: 1 },
};

/**
 * `TabNavigators` is the one name that isn't looked up in `mainStack`. Its component is imported
 * directly, so it is wrapped in a function to give a getter like the others.
 */
const screenOf = (name: RouteName): GetScreen =>
  name === 'TabNavigators' ? () => TabNavigators : mainStack[name];

export function RootStack() {
  // `Partial`, because a route may have no title. It then gets an empty string, as the header
  // would otherwise fall back to the route's name.
  const titles: Partial<Record<string, string>> = useTexts((texts) => texts.routes);

  return (
    <Stack.Navigator
      screenOptions={screenOptions}
      layout={(stack) => <GuardedNavigator {...stack} />}
      screenLayout={({ children, ...screen }) => (
        <InsideBars top={hasHeader(screen.route.name as RouteName)}>
          <ScreenBoundary {...screen}>{children}</ScreenBoundary>
        </InsideBars>
      )}
    >
      {routeNames.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={screenOf(name)}
          initialParams={stackRouteParams}
          options={{ headerShown: hasHeader(name), title: titles[name] ?? '' }}
        />
      ))}
    </Stack.Navigator>
  );
}
