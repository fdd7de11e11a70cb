import type { ReactNode } from 'react';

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
