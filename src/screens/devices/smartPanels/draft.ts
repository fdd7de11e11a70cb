import type { CreateDeviceBody } from '@/core/backend/devices';
import { connect } from '@/core/backend/query';
import { smartPanelDevicePassword } from '@/core/config';
import type { SmartPanelDevice } from './panel';
import { variants, type Variant } from './variants';

/** The stored configuration of a panel, with the backend's field names. */
export type SmartPanelDeviceConfig = {
  user_id?: string;
  password: string;
  device_id: string;
  module_serial: string;
};

/** The device that will be created, as soon as it has a package. */
export type SmartPanelDraft = Omit<CreateDeviceBody, 'devicePackageId' | 'config'> & {
  config: SmartPanelDeviceConfig;
};

export function draftOf(device: SmartPanelDevice, variant: Variant): SmartPanelDraft {
  // Panels have no other serial number than the name by which they are found.
  const { name: serial, deviceName, vendor, model, deviceType, premiseId, DeviceOnlineStatus } = device;
  return {
    name: deviceName?.trim() ? deviceName : serial,
    vendor: variants[variant].storedVendor(vendor),
    type: deviceType,
    model,
    serial,
    status: 'ACTIVE',
    config: {
      user_id: DeviceOnlineStatus?.result,
      password: smartPanelDevicePassword,
      device_id: serial,
      module_serial: serial,
    },
    premise: connect(premiseId),
  };
}
