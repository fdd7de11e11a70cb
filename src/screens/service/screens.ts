/*
 * Groups the pages of the technical service into two maps from a page name to a function that
 * returns its component. The imports are read only when such a function is called, so a cycle
 * between these modules can't leave an undefined entry here. A new page needs both its import and
 * an entry.
 */
import { ScreenTechnicService } from './ScreenTechnicService';
import { ScreenTechnicServiceAdd } from './ScreenTechnicServiceAdd';
import { ScreenTechnicServiceDetails } from './ScreenTechnicServiceDetails';
import { ScreenTechnicServiceDevice } from './ScreenTechnicServiceDevice';
import { ScreenTechnicServiceHistory } from './ScreenTechnicServiceHistory';
import { ScreenTechnicServiceMessage } from './ScreenTechnicServiceMessage';
import { ScreenTechnicServicePlan } from './ScreenTechnicServicePlan';
import { ScreenTechnicServicePremise } from './ScreenTechnicServicePremise';
import { ScreenTechnicServiceSignal } from './ScreenTechnicServiceSignal';

/**
 * Stands apart from the ticket's pages, so that those can be used without the list.
 */
export const TechnicServiceListScreens = { ScreenTechnicService: () => ScreenTechnicService };

/** A ticket opens in the tab of the technical service and in that of the customers. */
export const TechnicServiceTicketScreens = {
  ScreenTechnicServiceAdd: () => ScreenTechnicServiceAdd,
  ScreenTechnicServiceDetails: () => ScreenTechnicServiceDetails,
  ScreenTechnicServicePremise: () => ScreenTechnicServicePremise,
  ScreenTechnicServiceDevice: () => ScreenTechnicServiceDevice,
  ScreenTechnicServiceHistory: () => ScreenTechnicServiceHistory,
  ScreenTechnicServiceSignal: () => ScreenTechnicServiceSignal,
  ScreenTechnicServiceMessage: () => ScreenTechnicServiceMessage,
  ScreenTechnicServicePlan: () => ScreenTechnicServicePlan,
};
