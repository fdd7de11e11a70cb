import type { StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import type { SessionUser } from '@/core/session/session';
import { getSizes, sizeCalculators, type GetSizes, type SizeCalculators } from '@/core/sizes/sizes';
import { deviceLanguage, type Language } from '@/texts/texts';
import type { AnyRoute, RouteName } from './routes';

/** What every route finds beneath the parameters that its caller passes. */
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

/** The screens inside the tabs also get a copy of the account as it signed in. Its token may have been renewed since. */
export type TabParams = StackRouteParams & { user: SessionUser };

/** The record that a detail stack shows, as its opener describes it. */
export type TopComponentData<Payload = any> = {
  type: 'customer' | 'premise' | 'device' | 'service';
  titleText?: string;
  text?: string;
  textColor?: string;
  payload: Payload;
  customerName?: string;
};

export type DetailParams<Payload = any> = TabParams & {
  topComponentData: TopComponentData<Payload>;
  /** Loads the list anew that a ticket was opened from. */
  refreshCallback?: () => void;
  /** Hands a newer description of the record to the top bar and to every tab. */
  refreshParams: (params: DetailParams) => void;
};

/** What a caller passes to a screen with these parameters: its navigator adds the others. */
export type GivenBy<Params> = Omit<Params, keyof TabParams | 'refreshParams'>;

/** The parameters that the callers of each screen pass, read from what the screen declares. */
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

/**
 * The parameters of a route; where the name may be one of several routes, those that suit them all. A `RouteName`, which
 * may be any route, takes any object.
 */
export type ParamsFor<Name extends AnyRoute> = RouteName extends Name
  ? object | undefined
  : Takes<Name> extends (params: infer Params extends object | undefined) => void
    ? Params
    : never;

/** May be left out where the route needs none. */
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
