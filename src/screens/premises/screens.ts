import { ScreenCustomerPremises } from './ScreenCustomerPremises';
import { ScreenPremiseDetails } from './ScreenPremiseDetails';
import { ScreenPremiseDevices } from './ScreenPremiseDevices';
import { ScreenPremiseServices } from './ScreenPremiseServices';
import { ScreenPremiseZones } from './areas/ScreenPremiseZones';
import { ScreenPremiseZoneForm } from './areas/ScreenPremiseZoneForm';
import { ScreenPremiseAreas } from './wizard/ScreenPremiseAreas';
import { ScreenPremiseForm } from './wizard/ScreenPremiseForm';
import { ScreenPremiseMap } from './wizard/ScreenPremiseMap';

export const CustomerPremiseScreens = {
  ScreenCustomerPremises: () => ScreenCustomerPremises,
  ScreenPremiseDetails: () => ScreenPremiseDetails,
  ScreenPremiseDevices: () => ScreenPremiseDevices,
  ScreenPremiseServices: () => ScreenPremiseServices,
  ScreenPremiseZones: () => ScreenPremiseZones,
};

export const PremiseFormScreens = {
  ScreenPremiseForm: () => ScreenPremiseForm,
  ScreenPremiseMap: () => ScreenPremiseMap,
  ScreenPremiseAreas: () => ScreenPremiseAreas,
  ScreenPremiseZoneForm: () => ScreenPremiseZoneForm,
};
