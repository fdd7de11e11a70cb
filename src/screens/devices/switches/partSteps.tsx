import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { SwitchedPartStep, type SwitchedTexts } from '@/components/devices/SwitchedPartStep';
import type { Place } from '@/core/backend/premises';
import { deviceEdit, deviceForm } from '@/texts/sections';
import { switchParts, type SwitchData } from './networkSwitch';

type Data = SwitchData & Place;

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

export const ScreenDeviceNetworkSwitchFormPortInfo = deviceStep(PortsStep, {
  texts: (table) => deviceForm(table).ScreenDeviceNetworkSwitchForm.ScreenDeviceNetworkSwitchFormPortInfo,
  next: 'ScreenDeviceNetworkSwitchFormSubscriptionPackages',
});

export const ScreenDeviceEditNetworkSwitchPortInfo = deviceStep(PortsStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceEditNetworkSwitch.ScreenDeviceEditNetworkSwitchPortInfo,
  next: 'ScreenDeviceEditNetworkSwitchSubscriptionPackages',
});
