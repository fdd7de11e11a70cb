import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { DeviceSummary } from '@/components/devices/DeviceSummary';
import { _addConfirmedDevice, _setDeviceWithCustomPayload } from '@/core/backend/devices';
import { _nexlaneAddDevice } from '@/core/backend/intrusion';
import type { PackageChoice } from '@/core/devices/payloads';
import type { Wait } from '@/core/navigation/useLongSend';
import { deviceEdit, deviceForm } from '@/texts/sections';
import { createPayload, updatePayload, type PanelData } from './panelConfig';
import { summaryRows } from './summaryRows';

type EditTexts = ReturnType<typeof deviceEdit>;

type PackageTexts = Pick<
  EditTexts['ScreenDeviceIntrusionEditSubscriptionPackages'],
  'title' | 'description' | 'cancel' | 'continue' | 'modal'
>;

const PackagesStep = (step: DeviceStepProps<PanelData, PackageTexts, PackageChoice>) => (
  <DevicePackageStep {...step} progress={61} type="INTRUSION" covers={Object.keys(step.data.zones).length} />
);

export const ScreenDeviceIntrusionSubscriptionPackages = deviceStep(PackagesStep, {
  texts: (table) => deviceForm(table).ScreenDeviceIntrusionForm.ScreenDeviceIntrusionSubscriptionPackages,
  next: 'ScreenDeviceIntrusionSummary',
});
export const ScreenDeviceIntrusionEditSubscriptionPackages = deviceStep(PackagesStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceIntrusionEditSubscriptionPackages,
  next: 'ScreenDeviceIntrusionEditSummary',
});

type Chosen = PanelData & PackageChoice;

/** A panel at a gateway is registered there before it is stored. Registering it again after a failure does no harm. */
async function addPanel(data: Chosen, wait: Wait) {
  const { communicationMethod, korvaneGateway = '', panelEngineeringPasword } = data;
  if (communicationMethod === 'GATEWAY') {
    const registered = await wait(
      _nexlaneAddDevice({
        korvaneGatewayId: korvaneGateway,
        panelEngineeringPasword: Number(panelEngineeringPasword),
      }),
    );
    if (registered.status === 'failed') return registered;
  }
  return _addConfirmedDevice(createPayload(data));
}

type SummaryTexts = Omit<
  EditTexts['ScreenDeviceIntrusionEditSummary'],
  'successDescription' | 'close' | 'additionalFields'
> & { additionalFields: object };

const PanelSummary = (step: DeviceStepProps<Chosen, SummaryTexts>) => {
  const { data, device, texts } = step;
  return (
    <DeviceSummary
      {...step}
      rows={summaryRows(data, texts)}
      send={(wait) =>
        device ? _setDeviceWithCustomPayload(updatePayload(data), device.id) : addPanel(data, wait)
      }
    />
  );
};

export const ScreenDeviceIntrusionSummary = deviceStep(PanelSummary, {
  texts: (table) => deviceForm(table).ScreenDeviceIntrusionForm.ScreenDeviceIntrusionSummary,
});
export const ScreenDeviceIntrusionEditSummary = deviceStep(PanelSummary, {
  texts: (table) => deviceEdit(table).ScreenDeviceIntrusionEditSummary,
});
