import type { ComponentType, ReactElement, ReactNode } from 'react';

type TopTab = {
  name: string;
  title: string;
  Icon?: ComponentType<{ color?: string }>;
  getComponent: () => ComponentType<any>;
  initialParams: object;
};

/** The properties that both tab navigators pass to our tab bar. */
export type TopTabBarProps = {
  state: { index: number; routes: { key: string; name: string }[] };
  descriptors: Record<
    string,
    {
      options: {
        title?: string;
        tabBarIcon?: (props: { color: string; focused: boolean; size: number }) => ReactNode;
      };
    }
  >;
  navigation: { navigate: (name: string) => void };
};

export type TopTabsProps = {
  tabs: TopTab[];
  tabBar: (props: TopTabBarProps) => ReactNode;
  screenLayout: (props: {
    children: ReactElement;
    route: { name: string };
    navigation: { canGoBack: () => boolean; goBack: () => void };
  }) => ReactElement;
  /** Renders a tab's screen when the tab is first opened, not together with the first tab. */
  lazy: boolean;
  swipeEnabled: boolean;
};

/** The properties that both tab navigators take. `Screen` is the component of the navigator that is used. */
export const navigatorProps = (Screen: ComponentType<any>, { tabs, tabBar, screenLayout }: TopTabsProps) => ({
  tabBar: (props: unknown) => tabBar(props as TopTabBarProps),
  screenLayout,
  children: tabs.map(({ name, title, Icon, getComponent, initialParams }) => (
    <Screen
      key={name}
      name={name}
      getComponent={getComponent}
      initialParams={initialParams}
      options={{ title, tabBarIcon: Icon && (({ color }: { color: string }) => <Icon color={color} />) }}
    />
  )),
});
