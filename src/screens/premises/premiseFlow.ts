import { StackActions } from '@react-navigation/native';
import type { Premise } from '@/core/backend/records';
import type { Navigation } from '@/core/navigation/screen';

/** What the list of a customer's premises gives the steps that add a premise, or edit one of its rows. */
export type PremiseMapParams = {
  customerId: string;
  /** Loads the list anew; called as soon as the premise is stored. */
  refreshCallback: () => void;
} & ({ navigationType?: undefined; premise?: undefined } | { navigationType: 'edit'; premise: Premise });

export const openPremiseMap = (navigation: Navigation, params: PremiseMapParams) =>
  navigation.dispatch(StackActions.push('ScreenPremiseMap', params));
