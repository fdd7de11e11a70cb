import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { navigatorProps, type TopTabsProps } from './topTabBar';

// In the browser, the phone's tab navigator unmounts a tab when another screen covers it, and its state is lost.
const Tabs = createBottomTabNavigator();

export function TopTabs(props: TopTabsProps) {
  return (
    <Tabs.Navigator
      {...navigatorProps(Tabs.Screen, props)}
      screenOptions={{ lazy: props.lazy, headerShown: false, tabBarPosition: 'top', animation: 'none' }}
    />
  );
}
