/*
 * Shows the tabs in a material top tab navigator without animation; the caller decides about lazy
 * rendering and swiping.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { navigatorProps, type TopTabsProps } from './topTabBar';

const Tabs = createMaterialTopTabNavigator();

export function TopTabs(props: TopTabsProps) {
  const { lazy, swipeEnabled } = props;
  return (
    <Tabs.Navigator
      {...navigatorProps(Tabs.Screen, props)}
      screenOptions={{ lazy, swipeEnabled, animationEnabled: false }}
    />
  );
}
