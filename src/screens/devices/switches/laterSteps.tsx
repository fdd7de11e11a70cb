import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { summaryOf } from '@/components/devices/summaryOf';
import { SwitchedPartStep, type SwitchedTexts } from '@/components/devices/SwitchedPartStep';
import type { Place } from '@/core/backend/premises';
import { activeCount } from '@/core/devices/parts';
import type { DevicePackageSection } from '@/core/devices/payloads';
import { deviceEdit, deviceForm } from '@/texts/sections';
import type { TextTable } from '@/texts/texts';
import { createPayload, summaryRows, switchParts, updatePayload, type SwitchData } from './networkSwitch';

const addTexts = (table: TextTable) => deviceForm(table).ScreenDeviceNetworkSwitchForm;
const editTexts = (table: TextTable) => deviceEdit(table).ScreenDeviceEditNetworkSwitch;
type Texts = ReturnType<typeof addTexts>;

type Data = SwitchData & Place & { packages: DevicePackageSection[] };

function PortsStep(step: DeviceStepProps<Data, SwitchedTexts<'portStatus' | 'portName' | 'portArea'>>) {
  const { portStatus: status, portName: name, portArea: area } = step.texts.bottomSheet;
  return (
    <SwitchedPartStep
      {...step}
      progress={40}
      name="ports"
      part={switchParts.ports}
      titles={{ status, name, area }}
    />
  );
}

const PackagesStep = (
  step: DeviceStepProps<Data, Texts['ScreenDeviceNetworkSwitchFormSubscriptionPackages']>,
) => (
  <DevicePackageStep {...step} progress={55} type="NETWORK_SWITCH" covers={activeCount(step.data.ports)} />
);

const SwitchSummary = summaryOf({ summaryRows, createPayload, updatePayload });

export const ScreenDeviceNetworkSwitchFormPortInfo = deviceStep(PortsStep, {
  texts: (table) => addTexts(table).ScreenDeviceNetworkSwitchFormPortInfo,
  next: 'ScreenDeviceNetworkSwitchFormSubscriptionPackages',
});
export const ScreenDeviceEditNetworkSwitchPortInfo = deviceStep(PortsStep, {
  texts: (table) => editTexts(table).ScreenDeviceEditNetworkSwitchPortInfo,
  next: 'ScreenDeviceEditNetworkSwitchSubscriptionPackages',
});
export const ScreenDeviceNetworkSwitchFormSubscriptionPackages = deviceStep(PackagesStep, {
  texts: (table) => addTexts(table).ScreenDeviceNetworkSwitchFormSubscriptionPackages,
  next: 'ScreenDeviceNetworkSwitchFormSummary',
});
export const ScreenDeviceEditNetworkSwitchSubscriptionPackages = deviceStep(PackagesStep, {
  texts: (table) => editTexts(table).ScreenDeviceEditNetworkSwitchSubscriptionPackages,
  next: 'ScreenDeviceEditNetworkSwitchSummary',
});
export const ScreenDeviceNetworkSwitchFormSummary = deviceStep(SwitchSummary, {
  texts: (table) => addTexts(table).ScreenDeviceNetworkSwitchFormSummary,
});
export const ScreenDeviceEditNetworkSwitchSummary = deviceStep(SwitchSummary, {
  texts: (table) => editTexts(table).ScreenDeviceEditNetworkSwitchSummary,
});
