const E = () => null;
export const CustomerListScreens = { ScreenCustomers: () => E };
export const CustomerDetailScreens = {
  ScreenCustomerDetails: () => E,
  ScreenCustomerServices: () => E,
  ScreenCustomerSubscriptions: () => E,
};
export const CustomerAddWizardScreens = {
  ScreenCustomerAddWizardStart: () => E,
  ScreenCustomerAddGeneralInfo: () => E,
  ScreenCustomerAddSubscriptionPackages: () => E,
  ScreenCustomerAddExtensionPackages: () => E,
  ScreenCustomerAddDigitalPackages: () => E,
  ScreenCustomerAddSummary: () => E,
  ScreenCustomerAddWizardFinish: () => E,
};
export const CustomerEditWizardScreens = {
  ScreenCustomerEditGeneralInfo: () => E,
  ScreenCustomerEditSubscriptionPackages: () => E,
  ScreenCustomerEditSummary: () => E,
};
