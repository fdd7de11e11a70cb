/*
 * Collects the screens of the fire panel wizard in one table, keyed by screen name. Each entry is
 * a function that returns the component, so the imported binding is read only when the entry is
 * called.
 */
import { ScreenDeviceFireFormConnection, ScreenDeviceFireFormConnectionResult } from './connectionSteps';
import { ScreenDeviceFireFormDeviceInfo } from './FireDataStep';
import { ScreenDeviceFireFormDetectorInfo, ScreenDeviceFireFormLoopInfo } from './partSteps';
import { ScreenDeviceFireFormSubscriptionPackages, ScreenDeviceFireFormSummary } from './summarySteps';
import {
  ScreenDeviceFireFormConnectionDiagram,
  ScreenDeviceFireFormNecessaryComponents,
} from './wiringSteps';

/**
 * Steps name their successor by key in `next`, so a renamed key must be changed there too, while
 * reordering the entries leads nobody elsewhere.
 */
export const FireFormScreens = {
  ScreenDeviceFireFormDeviceInfo: () => ScreenDeviceFireFormDeviceInfo,
  ScreenDeviceFireFormNecessaryComponents: () => ScreenDeviceFireFormNecessaryComponents,
  ScreenDeviceFireFormConnectionDiagram: () => ScreenDeviceFireFormConnectionDiagram,
  ScreenDeviceFireFormConnection: () => ScreenDeviceFireFormConnection,
  ScreenDeviceFireFormConnectionResult: () => ScreenDeviceFireFormConnectionResult,
  ScreenDeviceFireFormLoopInfo: () => ScreenDeviceFireFormLoopInfo,
  ScreenDeviceFireFormDetectorInfo: () => ScreenDeviceFireFormDetectorInfo,
  ScreenDeviceFireFormSubscriptionPackages: () => ScreenDeviceFireFormSubscriptionPackages,
  ScreenDeviceFireFormSummary: () => ScreenDeviceFireFormSummary,
};
