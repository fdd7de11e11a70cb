import {
  darkInputArea,
  fadedInputArea,
  page,
  palette,
  primary,
  summaryStep,
  textOnly,
  wizardEnd,
  wizardStart,
  wizardStep,
  yesNo,
} from './records';

const packageDetailBottomSheet = {
  background: palette.white,
  headerBackground: { free: palette.freePackage, paid: palette.paidPackage },
};

const paymentStatuses = yesNo(palette.danger, palette.success);

export const customers = {
  ScreenCustomers: {
    ...page,
    leftSwipeButton: palette.confirm,
    rightSwipeButton: palette.danger,
    swipeButtonText: palette.white,
  },
  ScreenCustomerAddWizard: {
    ScreenCustomerAddWizardStart: wizardStart,
    ScreenCustomerAddGeneralInfo: wizardStep,
    ScreenCustomerAddSubscriptionPackages: wizardStep,
    ScreenCustomerAddExtensionPackages: wizardStep,
    ScreenCustomerAddDigitalPackages: wizardStep,
    ScreenCustomerAddSummary: summaryStep,
    ScreenCustomerAddWizardFinish: { ...wizardEnd, customerListButton: textOnly },
    components: { inputArea: darkInputArea, packageDetailBottomSheet },
  },
  ScreenCustomerEditWizard: {
    ScreenCustomerEditGeneralInfo: wizardStep,
    ScreenCustomerEditSubscriptionPackages: wizardStep,
    ScreenCustomerEditSummary: summaryStep,
    components: { packageDetailBottomSheet },
  },
  ScreenCustomerEdit: {
    ...page,
    inputArea: { ...fadedInputArea, text: palette.halfWhite },
    saveButton: primary,
  },
  ScreenCustomerPremises: page,
  ScreenCustomerDetails: {
    ...page,
    customerDetailCard: { title: palette.halfWhite, text: palette.white, line: palette.rule },
    ScreenCustomerSubscriptions: {
      ...page,
      packageOption: { background: palette.confirm, text: palette.white },
      components: {
        packageItem: { paymentStatuses },
        packageDetailBottomSheet: { ...packageDetailBottomSheet, paymentStatuses },
      },
    },
  },
};
