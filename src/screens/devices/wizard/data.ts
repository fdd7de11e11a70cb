import type { AddOnce } from '@/components/devices/addingOnce';

/** The premise and customer of the new device, and the function with which the summary step sends it. */
export type DeviceWizardStartParams = {
  premiseId: string;
  customerId: string;
  customerName?: string;
  addOnce: AddOnce;
};

export const deviceFormGeneralInfoTemplate = { deviceType: '', deviceName: '', serialNo: '' };

/** The `data` of every family's first step. A field may be filled in although the chosen type doesn't ask for it. */
export type DeviceWizardData = DeviceWizardStartParams & typeof deviceFormGeneralInfoTemplate;

export type DeviceWizardFinishParams = { planTheService: boolean; premiseId?: string };
