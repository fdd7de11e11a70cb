import type { FieldRow } from '@/components/details/FieldRows';
import type { Device, NetworkSwitchDeviceConfig, NetworkSwitchPort, Numbered } from '@/core/backend/records';
import { networkSwitchPorts } from '@/core/devices/catalogue';
import { macAddressPattern } from '@/core/devices/macAddress';
import { buildRecords, storedList, type PartList } from '@/core/devices/partLists';
import { payloadsOf, type DeviceData } from '@/core/devices/payloads';

export const deviceFormNetworkSwitchDeviceInfoTemplate = {
  deviceBrand: '',
  deviceModel: '',
  deviceMacAddress: '',
};
export type NetworkSwitchDeviceInfoForm = typeof deviceFormNetworkSwitchDeviceInfoTemplate;

/** The form's initial values for a stored switch. */
export const switchFormOf = ({
  vendor = '',
  model = '',
  config,
}: Device<NetworkSwitchDeviceConfig>): NetworkSwitchDeviceInfoForm => ({
  deviceBrand: vendor,
  deviceModel: model,
  deviceMacAddress: config?.module_serial ?? '',
});

export const isSwitchComplete = ({
  deviceBrand,
  deviceModel,
  deviceMacAddress,
}: NetworkSwitchDeviceInfoForm) =>
  Boolean(deviceBrand && deviceModel && macAddressPattern.test(deviceMacAddress));

const newPort = (id: number) => ({
  id,
  port_name: `Port ${id}`,
  area_id: '',
  area_name: '',
  is_active: false,
  port_on: 'open',
  poe_status: 'open',
});

const ports: PartList<NetworkSwitchPort, NetworkSwitchDeviceConfig, { deviceModel: string }> = {
  numberKey: 'id',
  nameKey: 'port_name',
  mayBeEmpty: true,
  awaitsAreas: ['add', 'edit'],
  fromConfig({ config, data }) {
    const stored = storedList<NetworkSwitchPort>(config?.ports, newPort);
    if (Object.keys(stored).length > 0) return stored;
    return buildRecords<NetworkSwitchPort>(networkSwitchPorts[data.deviceModel] ?? 0, newPort);
  },
};

/** The list of a switch, under its key in the data that the steps gather. */
export const switchParts = { ports };

export type SwitchData = DeviceData & NetworkSwitchDeviceInfoForm & { ports: Numbered<NetworkSwitchPort> };

export const buildConfig = ({ ports, deviceMacAddress }: SwitchData) => ({
  ports,
  module_serial: deviceMacAddress,
});

export const { createPayload, updatePayload } = payloadsOf(buildConfig);

/** The rows of a switch's summary. The captions are their labels, in the same order. */
export function summaryRows(data: SwitchData, captions: string[]): FieldRow[] {
  const { deviceName, serialNo, deviceBrand, deviceModel, deviceMacAddress } = data;
  // The first value is the same in every language.
  const values = ['Network Switch', deviceName, serialNo, deviceBrand, deviceModel, deviceMacAddress];
  return values.map((value, index) => ({ label: captions[index], value }));
}
