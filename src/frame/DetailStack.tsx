/*
 * Turns a table of tabs and a route's parameters into a tab navigator, with the record's data
 * drawn in a shared top bar. The parameters are copied into state, and each tab gets them together
 * with `refreshParams`, through which it can hand back newer ones. The top bar then redraws from
 * the state, and the open tabs receive the new `topComponentData` through dispatched actions.
 */
import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { InsideBars } from '@/components/kit/InsideBars';
import { ScreenBoundary } from '@/components/loading/ScreenBoundary';
import type { DetailParams, Navigation, ScreenProps } from '@/core/navigation/screen';
import { PermissionStore } from '@/core/session/permissions';
import { useLatest } from '@/core/useLatest';
import { TopTabs } from '@/platform/topTabs';
import { getTextSection } from '@/texts/texts';
import type { DetailStackTab, DetailStackTable } from './detailTabs';
import { NavigatorIcon } from './NavigatorIcon';
import { TopBarComponent } from './TopBarComponent';

/** Shows one record as a set of tabs under a common top bar. */
export function DetailStack({
  table,
  route,
}: {
  table: DetailStackTable;
  route: ScreenProps<DetailParams>['route'];
}) {
  // The route's parameters count at the first render only. Afterwards this state changes through
  // `refreshParams` alone.
  const [shown, show] = useState(route.params);
  const refreshParams = useLatest((params: DetailParams, tab: Navigation) => {
    show(params);
    // New initial parameters don't reach a tab that is already open. Only the tabs know their state: this stack's
    // navigation has none of it until the user opens a second tab.
    const { routes, key: target } = tab.getState();
    for (const { key } of routes) {
      const { topComponentData } = params;
      // `target` names the tab navigator's state and `source` one route in it, so the action
      // reaches that tab and not just the focused one. The tab's other parameters stay, because
      // `setParams` merges.
      tab.dispatch({ ...CommonActions.setParams({ topComponentData }), source: key, target });
    }
  });
  const held = { ...shown, refreshParams };
  const titles: Partial<Record<DetailStackTab['title'], string>> = getTextSection(
    held.language,
    table.titles,
  );
  // An absent flag counts as refused: with `{ a: true }`, a tab that asks for `b` is left out.
  const allowed: Partial<Record<string, boolean>> = PermissionStore.getPermissions(table.permissions);

  return (
    <TopTabs
      tabs={table.tabs
        .filter(({ permission }) => !permission || allowed[permission])
        .map(({ name, getComponent, title, icon }) => ({
          name,
          getComponent,
          title: titles[title] ?? '',
          Icon: icon && (({ color }) => <NavigatorIcon name={icon} color={color} />),
          initialParams: held,
        }))}
      tabBar={(props) => <TopBarComponent {...props} topComponentData={held.topComponentData} />}
      screenLayout={({ children, ...screen }) => (
        <InsideBars top>
          <ScreenBoundary {...screen}>{children}</ScreenBoundary>
        </InsideBars>
      )}
      lazy={table.lazy}
      swipeEnabled={held.Platform === 'ios'}
    />
  );
}
