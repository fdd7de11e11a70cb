import type { FieldRow } from '@/components/details/FieldRows';
import type { Device, FireDeviceConfig } from '@/core/backend/records';
import { payloadsOf, type DeviceData } from '@/core/devices/payloads';
import { loopCapacity, usedLoops, type FireDetectorEntry, type FireLoops } from './loops';

export const deviceFireFormDeviceInfoTemplate = {
  deviceBrand: '',
  deviceModel: '',
  devicePanelNumber: '',
  /** The serial of the gateway that the panel is connected to. */
  deviceCommunicationModule: '',
};
export type FireDeviceInfoForm = typeof deviceFireFormDeviceInfoTemplate;

/** What the steps up to the connection gather. */
export type FireConnectionData = DeviceData &
  FireDeviceInfoForm &
  ReturnType<typeof gatewayOf> & { customerId: string };
export type FireWizardData = FireConnectionData & { loops: FireLoops };

type Gateway = Device<FireDeviceConfig>;

/** Only gateways with a name and a serial can be chosen. */
export const gatewayChoices = (gateways: Gateway[]) =>
  gateways.flatMap(({ name, config }) =>
    name && config?.module_serial ? [{ label: name, value: config.module_serial }] : [],
  );

/** If several gateways have the same serial, the newest counts: it comes first. */
export const gatewayOf = (gateways: Gateway[], serial: string) => ({
  deviceCommunicationModuleName: gatewayChoices(gateways).find(({ value }) => value === serial)?.label ?? '',
  selectedGatewayId: gateways.find(({ config }) => config?.module_serial === serial)?.id ?? '',
});

/** One of the places of a loop, with the texts and the spelling that the panels use. */
const slot = (detector_no: number, detector?: FireDetectorEntry) => ({
  area_id: detector?.areaId ?? '',
  area_name: detector?.areaName ?? '',
  pollution_level: '50',
  status: 'dedector_normal',
  name: detector?.detectorName ?? '',
  type: detector?.detectorType ?? 'empty',
  is_enable: detector ? 'enable' : '',
  detector_no,
});

export function buildConfig(data: FireWizardData) {
  const loops = usedLoops(data.loops).map(({ name, value, detectors }) => ({
    name,
    loop_no: value,
    detectors: Array.from({ length: loopCapacity }, (_, index) => slot(index + 1, detectors[index + 1])),
  }));
  return {
    module_serial: data.deviceCommunicationModule,
    number_of_loops: loops.length,
    loops,
    panel_no: data.devicePanelNumber,
    capacity: loopCapacity,
    module: 'GATEWAY',
  };
}

export const { createPayload } = payloadsOf(buildConfig);

/** The rows of a panel's summary. The captions are their labels, in the same order. */
export function summaryRows(data: FireWizardData, type: string, captions: string[]): FieldRow[] {
  const { deviceName, serialNo, deviceBrand, deviceModel } = data;
  const { devicePanelNumber, deviceCommunicationModuleName } = data;
  return [
    type,
    deviceName,
    serialNo,
    deviceBrand,
    deviceModel,
    devicePanelNumber,
    deviceCommunicationModuleName,
  ].map((value, index) => ({ label: captions[index], value }));
}
