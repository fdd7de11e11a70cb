import type { FieldRow } from '@/components/details/FieldRows';
import type { MobileTrackingDeviceConfig } from '@/core/backend/records';
import type { MobileTrackingVehicle } from '@/core/backend/tracking';
import { payloadsOf, type DeviceData, type PackageChoice } from '@/core/devices/payloads';
import { upperCase } from '@/texts/texts';

export type TrackerData = DeviceData & {
  customerId: string;
  vehicleInfo: MobileTrackingVehicle;
  /** The driver. */
  deviceUser: string;
};

/** The vehicle's name and its driver, if known. The driver's name gets Turkish capitals in every language. */
export const vehicleTitle = ({ alias = '', driverInfo }: MobileTrackingVehicle) =>
  driverInfo ? `${alias} - ${upperCase(driverInfo, 'tr')}` : alias;

const { createPayload: payloadOf } = payloadsOf(
  ({ vehicleInfo, deviceUser }: TrackerData): MobileTrackingDeviceConfig => ({
    module_serial: String(vehicleInfo.mobile ?? ''),
    driver: deviceUser,
  }),
);

export const createPayload = (data: TrackerData & PackageChoice) =>
  payloadOf({
    ...data,
    // Not with Turkish capitals, which would change the name: i would become İ.
    deviceBrand: data.deviceBrand.toUpperCase(),
    deviceModel: data.deviceModel.toUpperCase(),
  });

/** The rows of a tracker's summary. The captions are their labels, in the same order. */
export function summaryRows(data: TrackerData, type: string, captions: string[]): FieldRow[] {
  const { deviceName, serialNo, deviceBrand, deviceModel, deviceUser, vehicleInfo } = data;
  return [type, deviceName, serialNo, deviceBrand, deviceModel, deviceUser, vehicleInfo.commId].map(
    (value, index) => ({ label: captions[index], value }),
  );
}
