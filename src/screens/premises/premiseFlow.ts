import { StackActions } from '@react-navigation/native';
import type { Premise } from '@/core/backend/records';
import type { Navigation } from '@/core/navigation/screen';

/** The parameters with which a customer's list of premises opens the wizard, to add or edit a premise. */
export type PremiseMapParams = {
  customerId: string;
  /** Reloads the list; called after each attempt to store the premise. */
  refreshCallback: () => void;
} & ({ navigationType?: undefined; premise?: undefined } | { navigationType: 'edit'; premise: Premise });

export const openPremiseMap = (navigation: Navigation, params: PremiseMapParams) =>
  navigation.dispatch(StackActions.push('ScreenPremiseMap', params));
