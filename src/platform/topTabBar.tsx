import type { ComponentType, ReactElement, ReactNode } from 'react';

type TopTab = {
  name: string;
  title: string;
  Icon?: ComponentType<{ color?: string }>;
  getComponent: () => ComponentType<any>;
  initialParams: object;
};

/** What both tab navigators tell a tab bar of ours. */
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
  /** Builds a tab's screen when it is first shown, not with the first one. */
  lazy: boolean;
  swipeEnabled: boolean;
};

/** What a navigator gets that doesn't depend on its kind. `Screen` is its own. */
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
