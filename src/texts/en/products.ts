/*
 * Supplies the English wording for a customer's subscriptions and for the wizard that adds a
 * product to them. Two small button sets and the texts of the IVR product act as bases, which the
 * other products spread and then override where their wording differs. The results are grouped by
 * product, then by wizard stage, and end in one exported object checked against the Turkish table.
 * A change to a base therefore reaches several screens at once, and the bases have to stay above
 * the constants that spread them.
 */
import { deviceTypes, packageItem, packageRights, pickableDeviceTypes, priceNotes } from '@/texts/en/common';
import type * as turkish from '@/texts/tr/products';

/**
 * Maps a payment status code to its label. The list item and the detail sheet in
 * ScreenCustomerSubscriptions both refer to this one object, so they cannot show different words
 * for the same status.
 */
const paymentStatuses = { ACTIVE: 'Done', PENDING: 'Pending', CANCEL: 'Canceled', PASSIVE: 'Passive' };

/**
 * Base for the last step of all six products. Each summary spreads it first and then adds its own
 * keys, so a product could override a text, but none does at present: a change here shows in all
 * six.
 */
const summary = {
  title: 'Summary',
  description: 'Check the information you choosed.',
  back: 'BACK',
  operationNotPerformed: 'Operation Failed',
  okay: 'OK',
  confirm: 'CONFIRM',
};

/**
 * Buttons for the steps before the summary, with continue where the summary has confirm. It holds
 * no title or description, which is why the steps can spread it after their own title and
 * description without losing them. Adding either key here would overwrite those.
 */
const backOrContinue = {
  back: 'BACK',
  operationNotPerformed: 'Operation Failed',
  okay: 'OK',
  continue: 'CONTINUE',
};

const ScreenCustomerSubscriptionsKorvaneProductsWizardStart = {
  title: 'Korvane Products',
  description: 'You can easily add Korvane products by completing the steps.',
  start: 'START',
  cancel: 'CANCEL',
};

/**
 * Uses the same four keys as the start step with different labels: start reads "CUSTOMER DETAIL"
 * and cancel reads "CLOSE". The key names the button's place in the layout, not what the label
 * says.
 */
const ScreenCustomerSubscriptionsKorvaneProductsWizardFinish = {
  title: 'Congratulations, New Korvane Product Added.',
  description:
    'The Korvane product has been successfully added and your customer has been notified to approve the subscription packages.',
  start: 'CUSTOMER DETAIL',
  cancel: 'CLOSE',
};

/**
 * Root of a chain of spreads: the SMS packages copy this object, and the scenario, cloud and time
 * tracking packages copy the SMS one. A new key here turns up in all of them. The DMC packages
 * stand apart and take only the buttons, straight from backOrContinue.
 */
const ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages = {
  title: 'IVR Notification Packs',
  description: 'Choose subscription pack.',
  ...backOrContinue,
  packageItem,
};

/**
 * The informationBottomSheet is also the base for the SMS and DMC sheets, which replace the
 * sentences that name the pack and keep the headings and the okay label from here.
 */
const ScreenCustomerSubscriptionsKorvaneProductsIVRSummary = {
  ...summary,
  ivrPackage: 'IVR Pack',
  packageItem,
  informationBottomSheet: {
    title: 'Please inform your customer for the event types and persons to be called.',
    personsToCall: 'People to Call',
    personsToCallDescription:
      'Contacts must be selected for the choosen IVR pack. Your customer should determine the people to call after the package definition is completed through his own application.',
    eventTypesToCall: 'Event Types to Call',
    eventTypesToCallDescription:
      'Within the selected IVR pack limit, event types related to the devices owned by your customer can be selected. Your customer should make these definitions through their own application.',
    okay: 'OK',
  },
};

/**
 * The shorthand turns each constant's name into a key of the exported object. Renaming a constant
 * therefore renames the key and breaks the match with the Turkish type; the same holds for the
 * other groupings below.
 */
const ScreenCustomerSubscriptionsKorvaneProductsIVR = {
  ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsIVRSummary,
};

/**
 * The spread has to come first so that the two lines after it win. The title "IVR Notification
 * Packs" becomes "SMS Subscription Packs", while back, continue and packageItem stay as they were.
 */
const ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages = {
  ...ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages,
  title: 'SMS Subscription Packs',
  description: 'Please choose subscription pack.',
};

/**
 * Spreading is shallow, so the nested sheet needs a spread of its own. With only the two
 * descriptions written here, the sheet would lose title, personsToCall, eventTypesToCall and okay.
 */
const ScreenCustomerSubscriptionsKorvaneProductsSMSSummary = {
  ...summary,
  smsPackage: 'SMS Pack',
  packageItem,
  informationBottomSheet: {
    ...ScreenCustomerSubscriptionsKorvaneProductsIVRSummary.informationBottomSheet,
    personsToCallDescription:
      'Contacts must be selected for the choosen SMS pack. Your customer should choose people to call after the pack definition is completed through his own application.',
    eventTypesToCallDescription:
      'Event types related to the devices owned by your customer can be selected within the choosen SMS pack limit. Your customer should make these definitions through their own application.',
  },
};

const ScreenCustomerSubscriptionsKorvaneProductsSMS = {
  ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsSMSSummary,
};

/**
 * Built on the SMS packages, so the description is the SMS wording, "Please choose subscription
 * pack.", and not the IVR wording two steps back. Only the title is replaced; the cloud and time
 * tracking packages work the same way.
 */
const ScreenCustomerSubscriptionsKorvaneProductsScenarioSubscriptionPackages = {
  ...ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages,
  title: 'Senaryo Subscription Packs',
};

/**
 * Unlike the IVR and SMS summaries, this one has no informationBottomSheet, so code shared between
 * the summaries cannot count on that key. The cloud summary lacks it too.
 */
const ScreenCustomerSubscriptionsKorvaneProductsScenarioSummary = {
  ...summary,
  scenarioPackage: 'Scenario Pack',
  packageItem,
};

const ScreenCustomerSubscriptionsKorvaneProductsScenario = {
  ScreenCustomerSubscriptionsKorvaneProductsScenarioSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsScenarioSummary,
};

const ScreenCustomerSubscriptionsKorvaneProductsCloudSubscriptionPackages = {
  ...ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages,
  title: 'Cloud Recording Subscription Packs',
};

/**
 * An extra step that the IVR, SMS and scenario products do not have: a device is chosen between
 * picking the pack and the summary. Time tracking has a device step as well, with more texts.
 */
const ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify = {
  title: 'Device Defining',
  description: 'Select your IP Camera.',
  ...backOrContinue,
  premise: 'Premise',
  device: 'Device',
  choose: 'Choose',
};

const ScreenCustomerSubscriptionsKorvaneProductsCloudSummary = {
  ...summary,
  digitalProductPackage: 'Digital Product Pack',
  relatedDevice: 'Related Device',
  packageItem,
};

const ScreenCustomerSubscriptionsKorvaneProductsCloud = {
  ScreenCustomerSubscriptionsKorvaneProductsCloudSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify,
  ScreenCustomerSubscriptionsKorvaneProductsCloudSummary,
};

const ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSubscriptionPackages = {
  ...ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages,
  title: 'Time Tracking Subscription Packs',
};

/**
 * Each of the three pickers has its own small object under dropDownPicker, so that an empty list
 * can name what is missing: premise, device type or device. The keys inside are identical; only
 * the wording differs.
 */
const ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing = {
  title: 'Device Defining',
  description: 'Define the devices for time tracking.',
  ...backOrContinue,
  packageItem,
  describeDevice: 'DEFINE DEVICE',
  describeBottomSheet: {
    title: 'Define Device',
    description:
      "Select one of the devices in the customer's premises which time tracking subscription is associated.",
    cancel: 'CANCEL',
    add: 'ADD',
    premiseChoose: 'Choose Premise',
    deviceTypeChoose: 'Choose Device Type',
    deviceChoose: 'Choose Device',
    dropDownPicker: {
      premise: { NOTHING_TO_SHOW: 'No premise to show' },
      deviceType: { NOTHING_TO_SHOW: 'No device type to show' },
      device: { NOTHING_TO_SHOW: 'No device to show' },
    },
  },
  deleteDeviceBottomSheet: {
    title: 'Delete Definitons',
    description: 'Are you sure you want to delete device definitions?',
    cancel: 'CANCEL',
    delete: 'DELETE',
  },
};

/**
 * The {devices} mark in notLinked is a placeholder for the names of the devices that could not be
 * added. Nothing here fills it in, so it must keep its exact spelling for the code that replaces
 * it. The sentence also quotes a button by its label: "CONFIRM" has to match the confirm text that
 * comes from summary, and changing one means changing the other.
 */
const ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSummary = {
  ...summary,
  workingTimePackage: 'Time Tracking Pack',
  notLinked:
    "The pack was bought, but these devices couldn't be added to it: {devices}. Press CONFIRM to add them.",
  packageItem,
  informationBottomSheet: {
    firstDescription:
      'You should define program for the devices which were added for time tracking pack. You can create overtime tracking programs from the subscriptions page on the customer detail screen.',
    secondDescription:
      'Your customer can also create and edit time tracking programs from their own application.',
    okay: 'OK',
  },
};

const ScreenCustomerSubscriptionsKorvaneProductsWorkingTime = {
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing,
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSummary,
};

/**
 * The provider's name and description sit under a key of their own, apart from the step's own
 * title. The sheet's buttons are filed under the component's name, as elsewhere in these texts.
 */
const ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter = {
  title: 'Data Monitoring Centers',
  description: 'Choose a service provider for your customer.',
  back: 'BACK',
  ostra365: {
    title: 'Ostra 365 Alarm and Data Monitoring Center',
    description:
      "Ostra 365 Alarm and Data Monitoring Center watches your customer's alarm signals day and night. The center checks every signal from the devices. When something happens, it calls the people your customer has chosen and tells them what happened.",
  },
  components: { DataTrackingCenterDetailBottomSheet: { choose: 'CHOOSE', close: 'CLOSE' } },
};

/**
 * The picker has two texts for its selection: fullSelected is a fixed phrase for when every type
 * is chosen, and countSelected holds a {count} mark to be replaced by the number chosen. Note that
 * deviceTypes is the pickable list here, while the key of the same name in
 * PackageDetailBottomSheet holds the common deviceTypes.
 */
const ScreenCustomerSubscriptionsKorvaneProductsDMCSubscriptionPackages = {
  title: 'DMC Subscription Packs',
  description: 'Please choose subscription pack.',
  ...backOrContinue,
  filterDescription: 'Filter by supported devices',
  packageItem,
  dropDownPicker: {
    fullSelected: { SELECTED_ITEMS_COUNT_TEXT: 'All Device Types' },
    countSelected: { SELECTED_ITEMS_COUNT_TEXT: '{count} device type chosed' },
  },
  deviceTypes: pickableDeviceTypes,
};

/**
 * Takes the IVR sheet as its base but, unlike SMS, replaces the title as well as both
 * descriptions. The two headings and okay still come from the IVR summary, so edits there show
 * here.
 */
const ScreenCustomerSubscriptionsKorvaneProductsDMCSummary = {
  ...summary,
  dataTrackingCenter: 'Data Monitoring Center',
  dmcPackage: 'DMC Pack',
  packageItem,
  informationBottomSheet: {
    ...ScreenCustomerSubscriptionsKorvaneProductsIVRSummary.informationBottomSheet,
    title: 'Please inform your customer to define event types and persons to be called.',
    personsToCallDescription:
      'Contacts must be selected for the DMC pack. Your customer should determine the people to call after the pack definition is completed through his own application.',
    eventTypesToCallDescription:
      'Within the selected DMC pack limit, event types related to the devices owned by your customer can be selected. Your customer should make these definitions through their own application.',
  },
};

const ScreenCustomerSubscriptionsKorvaneProductsDMC = {
  ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter,
  ScreenCustomerSubscriptionsKorvaneProductsDMCSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsDMCSummary,
};

/**
 * Joins the product choice with the texts of all six products. In the detail sheet priceNotes is
 * spread last, so a key in it would win over the ones above, such as month or year.
 */
const ScreenCustomerSubscriptionsKorvaneProductsTypes = {
  title: 'Korvane Products',
  description: 'Select a product to view subscription packs.',
  cancel: 'CANCEL',
  continue: 'CONTINUE',
  operationNotPerformed: 'Operation Failed',
  okay: 'OK',
  noAddonPackageBottomSheetTexts: {
    title: 'Reached Add-On Pack Limit',
    description:
      'Maximum add-on pack limit exceeded. Please upgrade your customer’s subscription pack to add more add-ons.',
    cancelButtonText: 'OK',
  },
  components: {
    SubscriptionPackageDetailBottomSheet: {
      choose: 'CHOOSE',
      close: 'CLOSE',
      month: 'Month',
      year: 'Year',
      extensionPackageContent: 'Add-On Pack Details',
      supportedDevices: 'Supported Products',
      allDeviceTypes: 'All Device Types',
      ...priceNotes,
    },
  },
  ScreenCustomerSubscriptionsKorvaneProductsIVR,
  ScreenCustomerSubscriptionsKorvaneProductsSMS,
  ScreenCustomerSubscriptionsKorvaneProductsScenario,
  ScreenCustomerSubscriptionsKorvaneProductsCloud,
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTime,
  ScreenCustomerSubscriptionsKorvaneProductsDMC,
};

const ScreenCustomerSubscriptionsKorvaneProducts = {
  ScreenCustomerSubscriptionsKorvaneProductsWizardStart,
  ScreenCustomerSubscriptionsKorvaneProductsWizardFinish,
  ScreenCustomerSubscriptionsKorvaneProductsTypes,
};

/**
 * In the detail sheet the two spreads behave differently because of their position: keys from
 * packageRights give way to those written after it, such as packageFeatures, while keys from
 * priceNotes would replace everything above them except createdAtTime, which follows. Keep this
 * order when adding keys. The type annotation rejects the object if a key of the Turkish version
 * is missing.
 */
export const ScreenCustomerSubscriptions: typeof turkish.ScreenCustomerSubscriptions = {
  components: {
    PackageItem: {
      packageName: 'Pack Name',
      packagePrice: 'Pack Fee',
      creationTime: 'Created Time',
      paymentStatus: 'Payment Status',
      paymentStatuses,
      priceExtraInfoText: 'Tax not include',
    },
    PackageDetailBottomSheet: {
      month: 'Month',
      year: 'Year',
      day: 'Day',
      last: 'Last',
      cancel: 'CANCEL',
      upgrade: 'UPGRADE SUBSCRIPTION PACK',
      paymentStatus: 'Payment Status',
      paymentStatuses,
      ...packageRights,
      packageFeatures: 'Pack Details',
      incidentReport: 'Event Report',
      userAuthorization: 'User Permissions',
      supportedDevices: 'Supported Devices',
      deviceTypes,
      ...priceNotes,
      createdAtTime: 'Created At',
    },
  },
  korvaneSubscriptionPackage: 'Korvane Subscription Pack',
  deviceSubscriptionPackages: 'Device Subscription Pack',
  extensionPackages: 'Add-On Packs',
  digitalPackages: 'Digital Products',
  month: 'Month',
  year: 'Year',
  detail: 'DETAIL',
  upgrade: 'UPGRADE',
  empty: 'You do not have a defined subscription.',
  newPackageAdd: 'NEW ADD-ON PACK / ADD DIGITAL PRODUCT',
  free: 'Free',
  ScreenCustomerSubscriptionsKorvaneProducts,
};
