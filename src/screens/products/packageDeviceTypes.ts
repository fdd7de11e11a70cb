import { deviceTypes, pickableDeviceTypes } from '@/texts/tr/common';

/** The devices that a package can be for. They are named in Turkish in every language. */
export const packageDeviceTypeLabels = {
  ...pickableDeviceTypes,
  ACCESS_CONTROL: deviceTypes.ACCESS_CONTROL,
};
