/*
 * Collects the customer screens in four maps, from the name of a route to a function that returns
 * its component. The functions read the imports only when called, so building the maps doesn't
 * need the screens' modules to be evaluated yet. The keys are the names that the screens pass to
 * navigate and push.
 */
import { ScreenCustomerDetails } from './ScreenCustomerDetails';
import { ScreenCustomers } from './ScreenCustomers';
import { ScreenCustomerServices } from './ScreenCustomerServices';
import { ScreenCustomerSubscriptions } from './ScreenCustomerSubscriptions';
import {
  ScreenCustomerAddDigitalPackages,
  ScreenCustomerAddExtensionPackages,
  ScreenCustomerAddSubscriptionPackages,
  ScreenCustomerEditSubscriptionPackages,
} from './wizard/packageSteps';
import { ScreenCustomerAddGeneralInfo } from './wizard/ScreenCustomerAddGeneralInfo';
import { ScreenCustomerAddSummary } from './wizard/ScreenCustomerAddSummary';
import { ScreenCustomerAddWizardFinish } from './wizard/ScreenCustomerAddWizardFinish';
import { ScreenCustomerAddWizardStart } from './wizard/ScreenCustomerAddWizardStart';
import { ScreenCustomerEditGeneralInfo } from './wizard/ScreenCustomerEditGeneralInfo';
import { ScreenCustomerEditSummary } from './wizard/ScreenCustomerEditSummary';

export const CustomerListScreens = { ScreenCustomers: () => ScreenCustomers };

export const CustomerDetailScreens = {
  ScreenCustomerDetails: () => ScreenCustomerDetails,
  ScreenCustomerServices: () => ScreenCustomerServices,
  ScreenCustomerSubscriptions: () => ScreenCustomerSubscriptions,
};

/**
 * The keys follow the wizard's steps, but the order the user sees comes from the screens' own
 * calls of navigate, not from this map.
 */
export const CustomerAddWizardScreens = {
  ScreenCustomerAddWizardStart: () => ScreenCustomerAddWizardStart,
  ScreenCustomerAddGeneralInfo: () => ScreenCustomerAddGeneralInfo,
  ScreenCustomerAddSubscriptionPackages: () => ScreenCustomerAddSubscriptionPackages,
  ScreenCustomerAddExtensionPackages: () => ScreenCustomerAddExtensionPackages,
  ScreenCustomerAddDigitalPackages: () => ScreenCustomerAddDigitalPackages,
  ScreenCustomerAddSummary: () => ScreenCustomerAddSummary,
  ScreenCustomerAddWizardFinish: () => ScreenCustomerAddWizardFinish,
};

/**
 * Editing has no start page: the customer list opens the general information directly.
 */
export const CustomerEditWizardScreens = {
  ScreenCustomerEditGeneralInfo: () => ScreenCustomerEditGeneralInfo,
  ScreenCustomerEditSubscriptionPackages: () => ScreenCustomerEditSubscriptionPackages,
  ScreenCustomerEditSummary: () => ScreenCustomerEditSummary,
};
