/*
 * Maps the route names of the device wizard, the catalogue page and the first edit step to
 * functions that return their screens.
 */
import { ScreenDeviceEditGeneralInfo } from './ScreenDeviceEditGeneralInfo';
import { ScreenDeviceForm } from './ScreenDeviceForm';
import { ScreenDeviceFormGeneralInfo } from './ScreenDeviceFormGeneralInfo';
import { ScreenDeviceFormWizardFinish } from './ScreenDeviceFormWizardFinish';
import { ScreenDeviceFormWizardStart } from './ScreenDeviceFormWizardStart';

/**
 * navigate() is called with these names, such as 'ScreenDeviceFormGeneralInfo', so a key can't be
 * renamed alone.
 */
export const DeviceFormScreens = {
  ScreenDeviceEditGeneralInfo: () => ScreenDeviceEditGeneralInfo,
  ScreenDeviceForm: () => ScreenDeviceForm,
  ScreenDeviceFormWizardStart: () => ScreenDeviceFormWizardStart,
  ScreenDeviceFormGeneralInfo: () => ScreenDeviceFormGeneralInfo,
  ScreenDeviceFormWizardFinish: () => ScreenDeviceFormWizardFinish,
};
