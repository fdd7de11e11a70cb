import type { CreateDeviceBody, DeviceBody } from '@/core/backend/devices';
import type { DevicePackage } from '@/core/backend/packages';
import { connect } from '@/core/backend/query';

/** Whether a wizard adds a new device or edits a stored one. */
export type Mode = 'add' | 'edit';

/** The data that the wizards of all device families collect. */
export type DeviceData = {
  deviceType: string;
  deviceName: string;
  serialNo: string;
  premiseId: string;
  deviceBrand: string;
  deviceModel: string;
};

/** The result of a package step: one section with the chosen package. */
export type DevicePackageSection = { title: string; data: DevicePackage[] };

/** What a package step adds to the data of its device. */
export type PackageChoice = { packages: DevicePackageSection[] };

/** Builds the request bodies for a device family. An update doesn't change the device's package. */
export function payloadsOf<Data extends DeviceData>(buildConfig: (data: Data, mode: Mode) => object) {
  const bodyOf = (data: Data, mode: Mode): DeviceBody => ({
    name: data.deviceName,
    vendor: data.deviceBrand,
    model: data.deviceModel,
    type: data.deviceType,
    serial: data.serialNo,
    config: buildConfig(data, mode),
    premise: connect(data.premiseId),
  });
  return {
    createPayload: (data: Data & PackageChoice): CreateDeviceBody => ({
      ...bodyOf(data, 'add'),
      devicePackageId: data.packages[0].data[0].id,
    }),
    updatePayload: (data: Data) => bodyOf(data, 'edit'),
  };
}
