/*
 * Maps the names of the account's screens to functions that return the component, not to the
 * component itself.
 */
import { ScreenAccountInfo } from './ScreenAccountInfo';
import { ScreenAccountSettings } from './ScreenAccountSettings';
import { ScreenIlluminationText } from './ScreenIlluminationText';

export const AccountScreens = {
  ScreenAccountInfo: () => ScreenAccountInfo,
  ScreenAccountSettings: () => ScreenAccountSettings,
  ScreenIlluminationText: () => ScreenIlluminationText,
};
