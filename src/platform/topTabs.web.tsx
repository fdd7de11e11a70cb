import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { TopTabBarProps } from './topTabBar';
import type { TopTabs as PhoneTopTabs } from './topTabs';

// The pager of the phone loses a tab's screen in the browser whenever another screen covers it.
const Tabs = createBottomTabNavigator();

export function TopTabs({ tabs, tabBar, screenLayout, lazy }: Parameters<typeof PhoneTopTabs>[0]) {
  return (
    <Tabs.Navigator
      tabBar={(props) => tabBar(props as unknown as TopTabBarProps)}
      screenLayout={screenLayout}
      screenOptions={{ lazy, headerShown: false, tabBarPosition: 'top', animation: 'none' }}
    >
      {tabs.map(({ name, title, Icon, getComponent, initialParams }) => (
        <Tabs.Screen
          key={name}
          name={name}
          getComponent={getComponent}
          initialParams={initialParams}
          options={{ title, tabBarIcon: Icon && (({ color }) => <Icon color={color} />) }}
        />
      ))}
    </Tabs.Navigator>
  );
}
