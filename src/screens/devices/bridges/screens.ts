/*
 * Maps the route names of the bridge form to functions that return the screen component itself,
 * not a rendered element; the keys must equal the `next` names used by the bridge steps.
 */
import {
  ScreenDeviceKorvaneBridgeEthernet,
  ScreenDeviceKorvaneBridgeEthernetResult,
  ScreenDeviceKorvaneBridgeFormDeviceInfo,
  ScreenDeviceKorvaneBridgeFormSummary,
  ScreenDeviceKorvaneBridgeSubscriptionPackages,
} from './bridgeSteps';

export const KorvaneBridgeFormScreens = {
  ScreenDeviceKorvaneBridgeFormDeviceInfo: () => ScreenDeviceKorvaneBridgeFormDeviceInfo,
  ScreenDeviceKorvaneBridgeEthernet: () => ScreenDeviceKorvaneBridgeEthernet,
  ScreenDeviceKorvaneBridgeEthernetResult: () => ScreenDeviceKorvaneBridgeEthernetResult,
  ScreenDeviceKorvaneBridgeSubscriptionPackages: () => ScreenDeviceKorvaneBridgeSubscriptionPackages,
  ScreenDeviceKorvaneBridgeFormSummary: () => ScreenDeviceKorvaneBridgeFormSummary,
};
