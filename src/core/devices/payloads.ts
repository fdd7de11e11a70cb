import type { CreateDeviceBody, DeviceBody } from '@/core/backend/devices';
import type { DevicePackage } from '@/core/backend/packages';
import { connect } from '@/core/backend/query';

/** A device is added, or a stored one is edited. */
export type Mode = 'add' | 'edit';

/** What the steps of every family gather. */
export type DeviceData = {
  deviceType: string;
  deviceName: string;
  serialNo: string;
  premiseId: string;
  deviceBrand: string;
  deviceModel: string;
};

/** What a package step hands on: one section with the package that was chosen. */
export type DevicePackageSection = { title: string; data: DevicePackage[] };

/** The bodies that a summary sends, from the configuration of its family. An update leaves the package alone. */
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
    createPayload: (data: Data & { packages: DevicePackageSection[] }): CreateDeviceBody => ({
      ...bodyOf(data, 'add'),
      devicePackageId: data.packages[0].data[0].id,
    }),
    updatePayload: (data: Data) => bodyOf(data, 'edit'),
  };
}
