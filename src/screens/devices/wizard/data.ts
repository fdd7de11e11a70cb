import type { AddDevice } from '@/components/devices/addingDevices';
import type { Installation } from '@/components/installation/installation';

/** The premise and customer of the new device, and what the steps of its wizard share. */
export type DeviceWizardStartParams = {
  premiseId: string;
  customerId: string;
  customerName?: string;
  /** Sends the device in the last step. */
  addDevice: AddDevice;
  /** For cameras and bridges. */
  installation: Installation;
};

export const deviceFormGeneralInfoTemplate = { deviceType: '', deviceName: '', serialNo: '' };

/** The `data` of every family's first step. A field may be filled in although the chosen type doesn't ask for it. */
export type DeviceWizardData = DeviceWizardStartParams & typeof deviceFormGeneralInfoTemplate;

export type DeviceWizardFinishParams = { premiseId: string };
