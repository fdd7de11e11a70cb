import { ScreenDeviceForm } from './ScreenDeviceForm';
import { ScreenDeviceFormGeneralInfo } from './ScreenDeviceFormGeneralInfo';
import { ScreenDeviceFormWizardFinish } from './ScreenDeviceFormWizardFinish';
import { ScreenDeviceFormWizardStart } from './ScreenDeviceFormWizardStart';

export const DeviceFormScreens = {
  ScreenDeviceForm: () => ScreenDeviceForm,
  ScreenDeviceFormWizardStart: () => ScreenDeviceFormWizardStart,
  ScreenDeviceFormGeneralInfo: () => ScreenDeviceFormGeneralInfo,
  ScreenDeviceFormWizardFinish: () => ScreenDeviceFormWizardFinish,
};
