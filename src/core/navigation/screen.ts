import type { StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import type { SessionUser } from '@/core/session/session';
import { getSizes, sizeCalculators, type GetSizes, type SizeCalculators } from '@/core/sizes/sizes';
import { deviceLanguage, type Language } from '@/texts/texts';
import type { AnyRoute, RouteName } from './routes';

/** The initial parameters of every route. Those that the caller passes are merged over them. */
export type StackRouteParams = {
  Platform: string;
  language: Language;
  sizeCalculators: SizeCalculators;
  getSizes: GetSizes;
};

export const stackRouteParams: StackRouteParams = {
  Platform: Platform.OS.toLowerCase(),
  language: deviceLanguage,
  sizeCalculators,
  getSizes,
};

/** The screens inside the tabs also get a copy of the account from the sign-in. Its token may be outdated. */
export type TabParams = StackRouteParams & { user: SessionUser };

/** The record that a detail stack shows, as described by the screen that opens it. */
export type TopComponentData<Payload = any> = {
  type: 'customer' | 'premise' | 'device' | 'service';
  titleText?: string;
  text?: string;
  textColor?: string;
  payload: Payload;
};

export type DetailParams<Payload = any> = TabParams & {
  topComponentData: TopComponentData<Payload>;
  /** Reloads the list from which a ticket was opened. */
  refreshCallback?: () => void;
  /** Passes a newer description of the record to the top bar and to every tab. Needs the calling tab's navigation. */
  refreshParams: (params: DetailParams, tab: Navigation) => void;
};

/** The parameters that a caller passes. The navigator adds the others. */
export type GivenBy<Params> = Omit<Params, keyof TabParams | 'refreshParams'>;

/** The parameters that callers pass to each screen, inferred from the screen's properties. */
export type ParamsOf<Screens> = {
  [Name in keyof Screens]: Screens[Name] extends () => (screen: infer Props) => any
    ? Props extends { route: { params: infer Params } }
      ? GivenBy<Params>
      : object | undefined
    : never;
};

type Takes<Name> = Name extends keyof ReactNavigation.RootParamList
  ? (params: ReactNavigation.RootParamList[Name]) => void
  : (params: object | undefined) => void;

/** The parameters of a route; for a union of routes, those that suit all of them; for `RouteName`, any object. */
export type ParamsFor<Name extends AnyRoute> = RouteName extends Name
  ? object | undefined
  : Takes<Name> extends (params: infer Params extends object | undefined) => void
    ? Params
    : never;

/** Optional where the route requires no parameter. */
export type ParamsArgument<Name extends AnyRoute> =
  object extends ParamsFor<Name> ? [params?: ParamsFor<Name>] : [params: ParamsFor<Name>];

type LibraryNavigation = StackNavigationProp<Record<AnyRoute, object | undefined>>;

export type Navigation = Omit<LibraryNavigation, 'navigate' | 'push' | 'replace'> & {
  navigate: <Name extends AnyRoute>(
    name: Name,
    ...rest: [...ParamsArgument<Name>, options?: { merge?: boolean; pop?: boolean }]
  ) => void;
  push: <Name extends AnyRoute>(name: Name, ...params: ParamsArgument<Name>) => void;
  replace: <Name extends AnyRoute>(name: Name, ...params: ParamsArgument<Name>) => void;
};

export type ScreenProps<Params extends object = object> = {
  navigation: Navigation;
  route: { key: string; name: string; params: StackRouteParams & Params };
};

/** A screen behind a function: its module loads when the screen first opens. */
export type GetScreen = () => ComponentType<any>;
