import type { FieldRow } from '@/components/details/FieldRows';
import type { MobileTrackingDeviceConfig } from '@/core/backend/records';
import type { MobileTrackingVehicle } from '@/core/backend/tracking';
import { payloadsOf, type DeviceData, type DevicePackageSection } from '@/core/devices/payloads';
import { upperCase } from '@/texts/texts';

export type TrackerData = DeviceData & {
  customerId: string;
  vehicleInfo: MobileTrackingVehicle;
  /** The driver. */
  deviceUser: string;
};

/** The name of a vehicle, and who drives it where that is known: a Turkish name, whatever the page is written in. */
export const vehicleTitle = ({ alias = '', driverInfo }: MobileTrackingVehicle) =>
  driverInfo ? `${alias} - ${upperCase(driverInfo, 'tr')}` : alias;

const { createPayload: payloadOf } = payloadsOf(
  ({ vehicleInfo, deviceUser }: TrackerData): MobileTrackingDeviceConfig => ({
    module_serial: String(vehicleInfo.mobile ?? ''),
    driver: deviceUser,
  }),
);

export const createPayload = (data: TrackerData & { packages: DevicePackageSection[] }) =>
  payloadOf({
    ...data,
    // Plain capitals: the Turkish ones would make another brand of it.
    deviceBrand: data.deviceBrand.toUpperCase(),
    deviceModel: data.deviceModel.toUpperCase(),
  });

/** The rows of a tracker's summary, under the captions in their order. */
export function summaryRows(data: TrackerData, type: string, captions: string[]): FieldRow[] {
  const { deviceName, serialNo, deviceBrand, deviceModel, deviceUser, vehicleInfo } = data;
  return [type, deviceName, serialNo, deviceBrand, deviceModel, deviceUser, vehicleInfo.commId].map(
    (value, index) => ({ label: captions[index], value }),
  );
}
