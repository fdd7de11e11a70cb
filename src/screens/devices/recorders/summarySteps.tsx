/*
 * Builds the last two steps for a recorder, the choice of packages and the summary, once for the
 * form and once for editing. Both variants share the same components and differ only in their
 * texts and in the route that follows. The packages steps name a `next` route, while the summary
 * steps have none.
 */
import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { summaryOf } from '@/components/devices/summaryOf';
import { activeCount } from '@/core/devices/partLists';
import type { PackageChoice } from '@/core/devices/payloads';
import { deviceEdit, deviceForm } from '@/texts/sections';
import { createPayload, summaryRows, updatePayload, type RecorderData } from './recorder';

type Texts = ReturnType<typeof deviceForm>['ScreenDeviceNVRForm'];

/**
 * Typed with the form's texts although the edit variant uses it too, so both tables have to offer
 * the same keys for this step.
 */
const PackagesStep = (
  step: DeviceStepProps<RecorderData, Texts['ScreenDeviceNVRFormSubscriptionPackages'], PackageChoice>,
) => <DevicePackageStep {...step} progress={61} type="NVR" covers={activeCount(step.data.channels)} />;

const RecorderSummary = summaryOf({ summaryRows, createPayload, updatePayload });

export const ScreenDeviceNVRFormSubscriptionPackages = deviceStep(PackagesStep, {
  texts: (table) => deviceForm(table).ScreenDeviceNVRForm.ScreenDeviceNVRFormSubscriptionPackages,
  next: 'ScreenDeviceNVRFormSummary',
});

export const ScreenDeviceNVREditSubscriptionPackages = deviceStep(PackagesStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceEditNVR.ScreenDeviceNVREditSubscriptionPackages,
  next: 'ScreenDeviceNVREditSummary',
});

export const ScreenDeviceNVRFormSummary = deviceStep(RecorderSummary, {
  texts: (table) => deviceForm(table).ScreenDeviceNVRForm.ScreenDeviceNVRFormSummary,
});

export const ScreenDeviceNVREditSummary = deviceStep(RecorderSummary, {
  texts: (table) => deviceEdit(table).ScreenDeviceEditNVR.ScreenDeviceNVREditSummary,
});
