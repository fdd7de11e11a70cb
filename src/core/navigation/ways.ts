import {
  CommonActions,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { Customer } from '@/core/backend/records';
import type { TicketRecord } from '@/core/backend/tickets';
import { deviceLanguage, getTextSection, type TextTable } from '@/texts/texts';
import { navigationRef } from './navigationRef';
import type { AnyRoute } from './routes';
import type { ParamsFor, TopComponentData } from './screen';

type State = NavigationState | PartialState<NavigationState>;

/** The key of the navigator that holds an open route, anywhere in the tree. Prefers the one nearest to the front. */
function holderOf(name: string, state: State | undefined): string | undefined {
  if (!state) return undefined;
  const { routes, index = routes.length - 1 } = state;
  // In a stack the newest route is in front, but among tabs it can be any.
  for (const route of [routes[index], ...[...routes].reverse()]) {
    const inside = holderOf(name, route.state);
    if (inside) return inside;
  }
  return routes.some((route) => route.name === name) ? state.key : undefined;
}

/**
 * Returns to a screen that is open anywhere and closes the screens above it. `params` are merged over its initial
 * parameters; without them it keeps its current ones.
 */
export function returnTo<Name extends AnyRoute>(name: Name, params?: Partial<ParamsFor<Name>>) {
  const target = holderOf(name, navigationRef.getRootState());
  if (!target) return;
  // Otherwise a nested screen that an earlier navigation opened in this route would open again.
  const cleared = params && { screen: undefined, params: undefined, ...params };
  navigationRef.dispatch({ ...CommonActions.navigate(name, cleared, { merge: !params, pop: true }), target });
}

/** Shows a tab from anywhere. `open` gives the action that opens `inner`; the tab's list always stays beneath it. */
export function openTab(
  tab: keyof TextTable['tabNavigator'],
  inner?: { screen: AnyRoute; params: object },
  open: (screen: AnyRoute, params: object) => NavigationAction = StackActions.push,
) {
  const label = getTextSection(deviceLanguage, 'tabNavigator')[tab];
  const tabs = navigationRef.getRootState()?.routes.find((route) => route.name === 'TabNavigators');
  const visited = tabs?.state?.routes.find((route) => route.name === label)?.state;

  const first = inner && !visited ? { ...inner, initial: false } : undefined;
  navigationRef.dispatch(
    CommonActions.navigate('TabNavigators', { screen: label, params: first }, { pop: true }),
  );
  if (inner && visited) navigationRef.dispatch({ ...open(inner.screen, inner.params), target: visited.key });
}

/** Shows a tab with a new copy of its first list: a search or filters in the old one could hide what was just added. */
export const openWholeList = (tab: keyof TextTable['tabNavigator'], screen: AnyRoute) =>
  openTab(tab, { screen, params: {} }, () => CommonActions.reset({ routes: [{ name: screen }] }));

type OpenedCustomer = Pick<Customer, 'id' | 'name' | 'ownerId' | 'integratorId' | 'owner' | 'integrator'>;

/** Lists and tickets have only the ids of the owner and the company, a new customer has their whole records. */
const customerDescription = (customer: OpenedCustomer): TopComponentData => ({
  type: 'customer',
  titleText: customer.name,
  text: customer.owner?.phoneNumber,
  payload: {
    ownerId: customer.ownerId ?? customer.owner?.id,
    integratorId: customer.integratorId ?? customer.integrator?.id,
    id: customer.id,
  },
});

/** Returns to the customer if it is already open, and closes the screens above it. */
export const openCustomer = (customer: OpenedCustomer) =>
  openTab(
    'customerScreen',
    { screen: 'ScreenCustomerDetailsStack', params: { topComponentData: customerDescription(customer) } },
    (screen, params) => CommonActions.navigate(screen, params, { pop: true }),
  );

const ticketRoute = 'ScreenTechnicServiceDetailsStack';

/** Any screen's navigation. */
type Navigator = {
  getState(): { routeNames: string[] } | undefined;
  getParent(): Navigator | undefined;
  dispatch(action: ReturnType<typeof StackActions.push>): void;
};

type TicketParams = { topComponentData: TopComponentData<TicketRecord>; refreshCallback?: () => void };

/**
 * Always opens the ticket on top, also above another ticket. A screen outside the stacks that hold tickets opens it in
 * the tab of the technical service.
 */
export function openTicket(navigation: Navigator, params: TicketParams) {
  for (let at: Navigator | undefined = navigation; at; at = at.getParent()) {
    if (at.getState()?.routeNames.includes(ticketRoute)) {
      at.dispatch(StackActions.push(ticketRoute, params));
      return;
    }
  }
  openTab('technicServiceScreen', { screen: ticketRoute, params });
}
