/*
 * Defines the steps for registering a bridge, each a screen that `deviceStep` makes from a shared
 * component, its texts and the name of the following screen. The `next` names form the chain:
 * device data, Ethernet installation, connection result, subscription packages, summary. The first
 * step starts from `RegistrationData` and hands on `RegisteredDeviceData`, which the later ones
 * take as their input.
 */
import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { ConnectionResult } from '@/components/installation/ConnectionResult';
import type { RegisteredDeviceData, RegistrationData } from '@/components/installation/installation';
import { InstallPhases } from '@/components/installation/InstallPhases';
import { bridgePictures } from '@/components/installation/pictures';
import { RegisteredSummary } from '@/components/installation/RegisteredSummary';
import { RegistrationStep } from '@/components/installation/RegistrationStep';
import { deviceCatalog } from '@/core/devices/catalogue';
import { deviceForm } from '@/texts/sections';
import type { TextTable } from '@/texts/texts';

/**
 * Each step picks the entry that bears the name of its own screen.
 */
const bridgeForm = (texts: TextTable) => deviceForm(texts).ScreenDeviceKorvaneBridgeForm;

export const ScreenDeviceKorvaneBridgeFormDeviceInfo = deviceStep(
  (step: DeviceStepProps<RegistrationData, any, RegisteredDeviceData>) => (
    <RegistrationStep {...step} brands={deviceCatalog.KORVANE_BRIDGE} />
  ),
  {
    texts: (table) => bridgeForm(table).ScreenDeviceKorvaneBridgeFormDeviceInfo,
    next: 'ScreenDeviceKorvaneBridgeEthernet',
  },
);

/**
 * The name in `next` is also a key of `KorvaneBridgeFormScreens`, so renaming a screen means
 * changing both.
 */
export const ScreenDeviceKorvaneBridgeEthernet = deviceStep(
  (step: DeviceStepProps<RegisteredDeviceData>) => <InstallPhases {...step} pictures={bridgePictures} />,
  {
    texts: (table) => bridgeForm(table).ScreenDeviceKorvaneBridgeEthernet,
    next: 'ScreenDeviceKorvaneBridgeEthernetResult',
  },
);

export const ScreenDeviceKorvaneBridgeEthernetResult = deviceStep(
  (step: DeviceStepProps<RegisteredDeviceData>) => <ConnectionResult {...step} pictures={bridgePictures} />,
  {
    texts: (table) => bridgeForm(table).ScreenDeviceKorvaneBridgeEthernetResult,
    next: 'ScreenDeviceKorvaneBridgeSubscriptionPackages',
  },
);

/**
 * The props written after the spread win over any of the same name in `step`.
 */
export const ScreenDeviceKorvaneBridgeSubscriptionPackages = deviceStep(
  (step: DeviceStepProps<RegisteredDeviceData>) => (
    <DevicePackageStep {...step} progress={81} type="KORVANE_BRIDGE" />
  ),
  {
    texts: (table) => bridgeForm(table).ScreenDeviceKorvaneBridgeSubscriptionPackages,
    next: 'ScreenDeviceKorvaneBridgeFormSummary',
  },
);

/**
 * Has no `next`, because the chain ends here.
 */
export const ScreenDeviceKorvaneBridgeFormSummary = deviceStep(
  (step: DeviceStepProps<RegisteredDeviceData>) => <RegisteredSummary {...step} status="ACTIVE" />,
  { texts: (table) => bridgeForm(table).ScreenDeviceKorvaneBridgeFormSummary },
);
