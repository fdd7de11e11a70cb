import { ScreenCustomerPremises } from './ScreenCustomerPremises';
import { ScreenPremiseDetails } from './ScreenPremiseDetails';
import { ScreenPremiseDevices } from './ScreenPremiseDevices';
import { ScreenPremiseServices } from './ScreenPremiseServices';

export const CustomerPremiseScreens = {
  ScreenCustomerPremises: () => ScreenCustomerPremises,
  ScreenPremiseDetails: () => ScreenPremiseDetails,
  ScreenPremiseDevices: () => ScreenPremiseDevices,
  ScreenPremiseServices: () => ScreenPremiseServices,
};
