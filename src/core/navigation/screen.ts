import type { StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import type { SessionUser } from '@/core/session/session';
import { getSizes, sizeCalculators, type GetSizes, type SizeCalculators } from '@/core/sizes/sizes';
import { deviceLanguage, type Language } from '@/texts/texts';
import type { AnyRoute } from './routes';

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

type LibraryNavigation = StackNavigationProp<Record<AnyRoute, object | undefined>>;

export type Navigation = Omit<LibraryNavigation, 'navigate'> & {
  /** The library's own type wants a single name, not one out of so many. */
  navigate: (name: AnyRoute, params?: object, options?: { merge?: boolean; pop?: boolean }) => void;
};

export type ScreenProps<Params extends object = object> = {
  navigation: Navigation;
  route: { key: string; name: string; params: StackRouteParams & Params };
};

/** A screen behind a function: its module loads when the screen first opens. */
export type GetScreen = () => ComponentType<any>;
