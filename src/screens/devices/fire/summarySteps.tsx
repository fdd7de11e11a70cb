/*
 * Finishes the fire wizard with the choice of packages and a summary that sends the device. The
 * summary derives two things from the gathered data: the rows to show and the payload for the
 * backend.
 */
import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { DeviceSummary } from '@/components/devices/DeviceSummary';
import { _addDevice } from '@/core/backend/devices';
import type { PackageChoice } from '@/core/devices/payloads';
import { deviceForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { createPayload, summaryRows, type FireWizardData } from './firePanel';
import { fireForm, type FireTexts } from './texts';

export const ScreenDeviceFireFormSubscriptionPackages = deviceStep(
  (step: DeviceStepProps<Chosen, FireTexts['ScreenDeviceFireFormSubscriptionPackages']>) => (
    <DevicePackageStep {...step} progress={90} type="FIRE" />
  ),
  {
    texts: (table) => fireForm(table).ScreenDeviceFireFormSubscriptionPackages,
    next: 'ScreenDeviceFireFormSummary',
  },
);

/**
 * Both steps use this type, since the package step adds its choice to the wizard's data.
 */
type Chosen = FireWizardData & PackageChoice;

function FireSummary(step: DeviceStepProps<Chosen, FireTexts['ScreenDeviceFireFormSummary']>) {
  const { data, texts } = step;
  // The name of the device type is in the general device form, outside this step's own texts.
  const type = useTexts((table) => deviceForm(table).ScreenDeviceFormGeneralInfo.deviceTypes.FIRE);
  return (
    <DeviceSummary
      {...step}
      rows={summaryRows(data, type, texts.generalInformationsArray)}
      send={() => _addDevice(createPayload(data))}
    />
  );
}

/**
 * Without a `next`, as the wizard ends here.
 */
export const ScreenDeviceFireFormSummary = deviceStep(FireSummary, {
  texts: (table) => fireForm(table).ScreenDeviceFireFormSummary,
});
