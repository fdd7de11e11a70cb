import { deviceTypes, pickableDeviceTypes } from '@/texts/tr/common';

/** The device types that a package can support. Their names are Turkish in every language. */
export const packageDeviceTypeLabels = {
  ...pickableDeviceTypes,
  ACCESS_CONTROL: deviceTypes.ACCESS_CONTROL,
};
