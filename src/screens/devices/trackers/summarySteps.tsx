/*
 * Lets the user choose packages for a tracker and then confirm it. The choice joins the tracker's
 * data, from which the summary makes both its rows and the payload it sends.
 */
import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { DeviceSummary } from '@/components/devices/DeviceSummary';
import { _addConfirmedDevice } from '@/core/backend/devices';
import type { PackageChoice } from '@/core/devices/payloads';
import { trackerForm, type TrackerTexts } from './texts';
import { createPayload, summaryRows, type TrackerData } from './tracker';

export const ScreenDeviceMobileTrackingSubscriptionPackages = deviceStep(
  (step: DeviceStepProps<Chosen, TrackerTexts['ScreenDeviceMobileTrackingSubscriptionPackages']>) => (
    <DevicePackageStep {...step} progress={90} type="MOBILE_TRACKING" />
  ),
  {
    texts: (table) => trackerForm(table).ScreenDeviceMobileTrackingSubscriptionPackages,
    next: 'ScreenDeviceMobileTrackingSummary',
  },
);

/**
 * The same combination that createPayload takes, so a summary without packages wouldn't compile.
 */
type Chosen = TrackerData & PackageChoice;

/**
 * Passing the whole step on gives DeviceSummary its texts and data, while rows and send add what
 * is particular to trackers. The request is made only when send is called, not while rendering.
 */
const TrackerSummary = (step: DeviceStepProps<Chosen, TrackerTexts['ScreenDeviceMobileTrackingSummary']>) => {
  const { data, texts } = step;
  return (
    <DeviceSummary
      {...step}
      rows={summaryRows(data, texts.deviceType, texts.generalInformationsArray)}
      send={() => _addConfirmedDevice(createPayload(data))}
    />
  );
};

export const ScreenDeviceMobileTrackingSummary = deviceStep(TrackerSummary, {
  texts: (table) => trackerForm(table).ScreenDeviceMobileTrackingSummary,
});
