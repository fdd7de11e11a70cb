import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { navigatorProps, type TopTabsProps } from './topTabBar';

// The pager of the phone loses a tab's screen in the browser whenever another screen covers it.
const Tabs = createBottomTabNavigator();

export function TopTabs(props: TopTabsProps) {
  return (
    <Tabs.Navigator
      {...navigatorProps(Tabs.Screen, props)}
      screenOptions={{ lazy: props.lazy, headerShown: false, tabBarPosition: 'top', animation: 'none' }}
    />
  );
}
