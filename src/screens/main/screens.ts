/*
 * Maps the name of each main screen to a function that returns its component.
 */
import { ScreenFinance } from './ScreenFinance';
import { ScreenMain } from './ScreenMain';
import { ScreenNotifications } from './ScreenNotifications';

export const MainScreens = {
  ScreenMain: () => ScreenMain,
  ScreenNotifications: () => ScreenNotifications,
  ScreenFinance: () => ScreenFinance,
};
