import type { AddOnce } from '@/components/devices/addingOnce';

/** Where the new device will be, and what its summary sends it with. */
export type DeviceWizardStartParams = {
  premiseId: string;
  customerId: string;
  customerName?: string;
  addOnce: AddOnce;
};

export const deviceFormGeneralInfoTemplate = { deviceType: '', deviceName: '', serialNo: '' };

/** What every family's first step gets as `data`. A type that doesn't ask for a field may still come with it. */
export type DeviceWizardData = DeviceWizardStartParams & typeof deviceFormGeneralInfoTemplate;

export type DeviceWizardFinishParams = { planTheService: boolean; premiseId?: string };
