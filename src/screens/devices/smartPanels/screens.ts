import { createElement, type ComponentType } from 'react';
import type { GetScreen } from '@/core/navigation/screen';
import { ConnectionStep } from './ConnectionStep';
import { EthernetStep } from './EthernetStep';
import { ListStep } from './ListStep';
import { NameStep } from './NameStep';
import { PackagesStep, SummaryStep } from './PackagesStep';
import { PasswordStep } from './PasswordStep';
import { ResultStep } from './ResultStep';
import { ScanStep } from './ScanStep';
import { ScreenDeviceOstra365FormDeviceInfo } from './ScreenDeviceOstra365FormDeviceInfo';
import { StartForm } from './StartForm';
import type { Variant } from './variants';
import { WifiStep } from './WifiStep';

const steps = {
  Form: () => StartForm,
  Scan: () => ScanStep,
  DeviceList: () => ListStep,
  SetName: () => NameStep,
  SetPassword: () => PasswordStep,
  SetConnection: () => ConnectionStep,
  SetWifi: () => WifiStep,
  SetEthernet: () => EthernetStep,
  Result: () => ResultStep,
  SubscriptionPackages: () => PackagesStep,
  Summary: () => SummaryStep,
};

/** The screen of a step in one variant. It is created once: a new component in each render would remount the screen. */
function inVariant(getStep: GetScreen, variant: Variant): GetScreen {
  let Screen: ComponentType | undefined;
  return () =>
    (Screen ??= function StepScreen(props) {
      return createElement(getStep(), { ...props, variant });
    });
}

const screensOf = <V extends Variant>(variant: V) =>
  Object.fromEntries(
    Object.entries(steps).map(([step, getStep]) => [`Screen${variant}${step}`, inVariant(getStep, variant)]),
  ) as { [Step in keyof typeof steps as `Screen${V}${Step}`]: (typeof steps)[Step] };

export const Ostra365Screens = {
  ...screensOf('Ostra365'),
  ScreenDeviceOstra365FormDeviceInfo: () => ScreenDeviceOstra365FormDeviceInfo,
};
export const Ostra365XlScreens = screensOf('Ostra365Xl');
