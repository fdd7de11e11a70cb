/*
 * Groups the premise screens into three maps from a route name to a function that returns the
 * component. The keys must equal the names used to navigate, such as `ScreenPremiseDocumentAdd` in
 * the document list. The imports load the modules at once; the functions only delay reading each
 * component until they are called.
 */
import { ScreenPremiseZoneForm } from './areas/ScreenPremiseZoneForm';
import { ScreenPremiseZones } from './areas/ScreenPremiseZones';
import { ScreenPremiseDocumentAdd } from './documents/ScreenPremiseDocumentAdd';
import { ScreenPremiseDocumentDetails } from './documents/ScreenPremiseDocumentDetails';
import { ScreenPremiseDocuments } from './documents/ScreenPremiseDocuments';
import { ScreenCustomerPremises } from './ScreenCustomerPremises';
import { ScreenPremiseDetails } from './ScreenPremiseDetails';
import { ScreenPremiseDevices } from './ScreenPremiseDevices';
import { ScreenPremiseServices } from './ScreenPremiseServices';
import { ScreenPremiseSignals } from './ScreenPremiseSignals';
import { ScreenPremiseAreas } from './wizard/ScreenPremiseAreas';
import { ScreenPremiseForm } from './wizard/ScreenPremiseForm';
import { ScreenPremiseMap } from './wizard/ScreenPremiseMap';

/**
 * Each function returns the imported component itself. Creating a new component in it would make
 * React mount the screen afresh whenever the function is called again.
 */
export const CustomerPremiseScreens = {
  ScreenCustomerPremises: () => ScreenCustomerPremises,
  ScreenPremiseDetails: () => ScreenPremiseDetails,
  ScreenPremiseDevices: () => ScreenPremiseDevices,
  ScreenPremiseSignals: () => ScreenPremiseSignals,
  ScreenPremiseServices: () => ScreenPremiseServices,
  ScreenPremiseDocuments: () => ScreenPremiseDocuments,
  ScreenPremiseZones: () => ScreenPremiseZones,
};

/**
 * The form for a single area belongs to this group, although the list that opens it is in the one
 * above.
 */
export const PremiseFormScreens = {
  ScreenPremiseForm: () => ScreenPremiseForm,
  ScreenPremiseMap: () => ScreenPremiseMap,
  ScreenPremiseAreas: () => ScreenPremiseAreas,
  ScreenPremiseZoneForm: () => ScreenPremiseZoneForm,
};

/**
 * Both are opened from the document list and expect its `refreshCallback` among their parameters.
 */
export const PremiseDocumentScreens = {
  ScreenPremiseDocumentAdd: () => ScreenPremiseDocumentAdd,
  ScreenPremiseDocumentDetails: () => ScreenPremiseDocumentDetails,
};
