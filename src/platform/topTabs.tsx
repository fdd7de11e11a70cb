import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { TopTabBarProps } from './topTabBar';

const Tabs = createMaterialTopTabNavigator();

export type TopTab = {
  name: string;
  title: string;
  Icon?: ComponentType<{ color?: string }>;
  getComponent: () => ComponentType<any>;
  initialParams: object;
};

type Props = {
  tabs: TopTab[];
  tabBar: (props: TopTabBarProps) => ReactNode;
  screenLayout: (props: { children: ReactElement }) => ReactElement;
  /** Builds a tab's screen when it is first shown, not with the first one. */
  lazy: boolean;
  swipeEnabled: boolean;
};

export function TopTabs({ tabs, tabBar, screenLayout, lazy, swipeEnabled }: Props) {
  return (
    <Tabs.Navigator
      tabBar={(props) => tabBar(props as unknown as TopTabBarProps)}
      screenLayout={screenLayout}
      screenOptions={{ lazy, swipeEnabled, animationEnabled: false }}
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
