/*
 * Maps each customer screen to the colours of its parts, nested by screen, then by component, then
 * by role. Values come from the palette or from the presets shared with other screens, and a
 * spread copies a preset before keys are added or replaced. The object is built once when the
 * module loads; presets used without a spread are the same object in several places, so they must
 * not be changed in place.
 */
import {
  darkInputArea,
  detail,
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
} from './palette';

/**
 * The header colour depends on whether the package is free or paid. The add and edit wizards use
 * this object as it is, while the subscriptions screen spreads it and adds the payment colours.
 */
const packageDetailBottomSheet = {
  background: palette.white,
  headerBackground: { free: palette.freePackage, paid: palette.paidPackage },
};

/**
 * Shared by the add and the edit wizard, so a change here shows in both.
 */
const packageStep = {
  ...wizardStep,
  packageItem: {
    background: palette.packageCard,
    nameLabel: palette.cardLabel,
    name: palette.white,
    feeLabel: palette.cardLabel,
    fee: palette.white,
    selectedBorderColor: palette.accent,
    detailButton: detail,
  },
};

/**
 * The first argument belongs to `true`: a state of `true` gets the danger colour and `false` the
 * success colour.
 */
const paymentStatuses = yesNo(palette.danger, palette.success);

/**
 * A key after a spread wins over the preset's. In `ScreenCustomerEdit` the input text is therefore
 * half white, although `fadedInputArea` has it white.
 */
export const customers = {
  ScreenCustomers: {
    ...page,
    leftSwipeButton: palette.confirm,
    rightSwipeButton: palette.danger,
    swipeButtonText: palette.white,
    clean: palette.accent,
    customerCard: { background: palette.premiseCard, name: palette.white, email: palette.halfWhite },
  },
  ScreenCustomerAddWizard: {
    ScreenCustomerAddWizardStart: wizardStart,
    ScreenCustomerAddGeneralInfo: wizardStep,
    ScreenCustomerAddSubscriptionPackages: packageStep,
    ScreenCustomerAddExtensionPackages: wizardStep,
    ScreenCustomerAddDigitalPackages: wizardStep,
    ScreenCustomerAddSummary: summaryStep,
    ScreenCustomerAddWizardFinish: { ...wizardEnd, customerListButton: textOnly },
    components: {
      inputArea: darkInputArea,
      packageDetailBottomSheet,
      packageItem: {
        background: palette.packageCard,
        selectedBorderColor: palette.accent,
        label: palette.cardLabel,
        title: palette.white,
        price: palette.white,
        description: palette.halfWhite,
      },
      packagesHeader: { header: palette.white },
      totalInfoBox: {
        background: palette.packageCard,
        borderColor: palette.cardBorder,
        title: palette.white,
        label: palette.cardLabel,
        fee: palette.white,
      },
    },
  },
  ScreenCustomerEditWizard: {
    ScreenCustomerEditGeneralInfo: wizardStep,
    ScreenCustomerEditSubscriptionPackages: packageStep,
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
        packageItem: { background: palette.packageCard, label: palette.cardLabel, paymentStatuses },
        packageDetailBottomSheet: { ...packageDetailBottomSheet, paymentStatuses },
      },
    },
  },
};
