import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { summaryOf } from '@/components/devices/summaryOf';
import { activeCount } from '@/core/devices/partLists';
import type { PackageChoice } from '@/core/devices/payloads';
import { deviceEdit, deviceForm } from '@/texts/sections';
import { createPayload, summaryRows, updatePayload, type SwitchData } from './networkSwitch';

type Texts = ReturnType<typeof deviceForm>['ScreenDeviceNetworkSwitchForm'];

const PackagesStep = (
  step: DeviceStepProps<
    SwitchData,
    Texts['ScreenDeviceNetworkSwitchFormSubscriptionPackages'],
    PackageChoice
  >,
) => (
  <DevicePackageStep {...step} progress={55} type="NETWORK_SWITCH" covers={activeCount(step.data.ports)} />
);

const SwitchSummary = summaryOf({ summaryRows, createPayload, updatePayload });

export const ScreenDeviceNetworkSwitchFormSubscriptionPackages = deviceStep(PackagesStep, {
  texts: (table) =>
    deviceForm(table).ScreenDeviceNetworkSwitchForm.ScreenDeviceNetworkSwitchFormSubscriptionPackages,
  next: 'ScreenDeviceNetworkSwitchFormSummary',
});

export const ScreenDeviceEditNetworkSwitchSubscriptionPackages = deviceStep(PackagesStep, {
  texts: (table) =>
    deviceEdit(table).ScreenDeviceEditNetworkSwitch.ScreenDeviceEditNetworkSwitchSubscriptionPackages,
  next: 'ScreenDeviceEditNetworkSwitchSummary',
});

export const ScreenDeviceNetworkSwitchFormSummary = deviceStep(SwitchSummary, {
  texts: (table) => deviceForm(table).ScreenDeviceNetworkSwitchForm.ScreenDeviceNetworkSwitchFormSummary,
});

export const ScreenDeviceEditNetworkSwitchSummary = deviceStep(SwitchSummary, {
  texts: (table) => deviceEdit(table).ScreenDeviceEditNetworkSwitch.ScreenDeviceEditNetworkSwitchSummary,
});
