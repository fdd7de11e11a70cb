/*
 * Maps each signal screen's name to a function returning its component.
 */
import { ScreenSignalDetail } from './ScreenSignalDetail';
import { ScreenSignals } from './ScreenSignals';

export const SignalScreens = {
  ScreenSignals: () => ScreenSignals,
  ScreenSignalDetail: () => ScreenSignalDetail,
};
