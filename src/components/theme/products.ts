/*
 * Maps each screen of the product wizards to its colours. The product families repeat the same
 * steps, so their package and summary screens share one object each from the constants before the
 * export, and a change there reaches all of them. Screens with special parts spread a wizard step
 * and put the colours of their cards and sheets beside it or under `components`.
 */
import {
  palette,
  primary,
  secondary,
  summaryStep,
  wizardEnd,
  wizardStart,
  wizardStep,
  withAlpha,
} from './palette';

/**
 * Marks the selected package with a white border. The DMC package screen spreads this and adds a
 * colour for its filter description.
 */
const packageStep = { ...wizardStep, selectedPackageItemBorderColor: palette.white };

/**
 * The ordinary summary step plus a confirmation sheet, whose continue button has the quiet
 * `secondary` colours instead of the usual blue.
 */
const productSummary = {
  ...summaryStep,
  components: { ConfirmBottomSheet: { background: palette.white, continueButton: secondary } },
};

/**
 * The frame of the detail sheets for packages and tracking centers. It holds no text colours, so
 * each sheet adds its own after the spread.
 */
const productSheet = {
  background: palette.white,
  headerBackground: palette.productHeader,
  closeButton: secondary,
  continueButton: primary,
};

/**
 * Keyed by `active` and `passive`, not by 'true' and 'false' as `yesNo` does, so a control has to
 * look it up by these names. The passive blue is #21BAFD50, about 31% opaque.
 */
const passable = { active: palette.accent, passive: withAlpha(palette.accent, 50) };

/**
 * Buttons that take `passable` hold an object as `buttonColor`, where `primary` and `secondary`
 * hold a single string. A component that draws both kinds has to tell them apart.
 */
export const products = {
  ScreenCustomerSubscriptionsKorvaneProductsWizardStart: wizardStart,
  ScreenCustomerSubscriptionsKorvaneProductsWizardFinish: wizardEnd,
  ScreenCustomerSubscriptionsKorvaneProductsTypes: {
    ...wizardStep,
    productTypeCard: {
      background: palette.white,
      title: palette.productTitle,
      description: palette.productTitle,
      borderColor: palette.accent,
    },
    components: {
      PackageItem: {
        background: palette.packageCard,
        nameLabel: palette.cardLabel,
        name: palette.white,
        priceLabel: palette.cardLabel,
        price: palette.white,
        description: palette.white,
      },
      SubscriptionPackageDetailBottomSheet: {
        ...productSheet,
        headerTitle: palette.productTitle,
        price: palette.productTitle,
        displayPrice: palette.packageDetail,
        taxExcluded: palette.packageDetail,
        subtitle: palette.productText,
        packageDescription: palette.productText,
      },
      inputArea: {
        title: palette.white,
        text: palette.white,
        borderColor: palette.white,
        background: palette.page,
      },
    },
  },
  ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter: {
    ...wizardStep,
    trackingCenterCard: {
      background: palette.packageCard,
      title: palette.white,
      imageContainerBackground: palette.white,
    },
    components: {
      DataTrackingCenterDetailBottomSheet: { ...productSheet, description: palette.productText },
    },
  },
  ScreenCustomerSubscriptionsKorvaneProductsDMCSubscriptionPackages: {
    ...packageStep,
    filterDescription: palette.white,
  },
  ScreenCustomerSubscriptionsKorvaneProductsDMCSummary: productSummary,
  ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages: packageStep,
  ScreenCustomerSubscriptionsKorvaneProductsIVRSummary: productSummary,
  ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages: packageStep,
  ScreenCustomerSubscriptionsKorvaneProductsSMSSummary: productSummary,
  ScreenCustomerSubscriptionsKorvaneProductsScenarioSubscriptionPackages: packageStep,
  ScreenCustomerSubscriptionsKorvaneProductsScenarioSummary: productSummary,
  ScreenCustomerSubscriptionsKorvaneProductsCloudSubscriptionPackages: packageStep,
  ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify: wizardStep,
  ScreenCustomerSubscriptionsKorvaneProductsCloudSummary: productSummary,
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing: {
    ...wizardStep,
    addDeviceButton: { buttonColor: passable, buttonText: palette.white },
    components: {
      DescribeBottomSheet: {
        background: palette.white,
        continueButton: { buttonColor: passable, buttonText: palette.white },
      },
    },
  },
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSubscriptionPackages: packageStep,
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSummary: productSummary,
};
