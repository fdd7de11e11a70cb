/*
 * Holds the English texts for listing, showing, adding and editing customers. Small groups are
 * built first, from shared words and from each other, and then nested into the one exported group.
 * Only that export is compared with the Turkish type, which covers the nested groups too. The edit
 * wizard reuses much of the add wizard, so a change to an add step often shows in both.
 */
import {
  areYouSureSaveChanges,
  chooseOrEnter,
  continueOrBack,
  deviceTypes,
  failure,
  fillAllFields,
  packageItem,
  packageRights,
  pleaseTryAgainLater,
  priceNotes,
} from '@/texts/en/common';
import { ScreenCustomerPremises } from '@/texts/en/premises';
import { ScreenCustomerSubscriptions } from '@/texts/en/products';
import type * as turkish from '@/texts/tr/customers';

/**
 * Spread into both the edit and the add group below. The wizard's general step has its own labels,
 * partly under other keys: `taxOffice` there is `taxAdministration` here.
 */
const customerFields = {
  firstName: 'First Name',
  lastName: 'Last Name',
  accountName: 'Account Name',
  phoneCode: 'Country Telephone Code',
  phoneNumber: 'Phone Number',
  mailAddress: 'Email Address',
  mailAddressAgain: 'Email Address Again',
  taxAdministration: 'Tax Office',
  taxNumber: 'Tax ID',
  addressName: 'Address Name',
  address: 'Address',
  postCode: 'ZIP Code',
  language: 'Language',
  currency: 'Currency',
  timeZone: 'Time Zone',
};

/**
 * The spread of `failure` supplies `operationNotPerformed` and `okay`, which is why neither is
 * written out. The key `areYouSureSaveChanged` differs from the imported constant in its last
 * letter, so the shorthand used for `fillAllFields` wouldn't work for it.
 */
const ScreenCustomerEdit = {
  ...customerFields,
  save: 'Save',
  city: 'City',
  district: 'Province',
  ...failure,
  userInformationSaved: 'Customer information is saved.',
  fillAllFields,
  userEdit: 'Edit Customer',
  areYouSureSaveChanged: areYouSureSaveChanges,
  yes: 'YES',
  emailNotChange: 'Email address cannot be changed.',
};

const ScreenCustomerAdd = {
  ...customerFields,
  create: 'Create',
  city: 'City',
  district: 'Province',
  enter: 'Enter',
  ...failure,
  fillAllFields,
  email: 'Email',
  emailsMustBeSame: 'Email addresses must be same.',
  newCustomerCreated: 'New customer is created.',
  sentMailForPassword: "An e-mail has been sent to the customer's e-mail address to create a password.",
  usingMailAddress: 'Email address is used',
  usingMailAddressDescription: 'This email address is used. Please enter a different e-mail address.',
};

/**
 * The last two entries are whole groups from the premises and products files, nested under their
 * own names.
 */
const ScreenCustomerDetails = {
  accountName: 'Account Name',
  userFullname: "User's Fullname",
  telephone: 'Telephone',
  eMail: 'Email',
  addressName: 'Address Name',
  address: 'Address',
  taxAdministration: 'Tax Office',
  taxNumber: 'Tax ID',
  language: 'Language',
  currency: 'Currency',
  timePeriod: 'Time Zone',
  ScreenCustomerPremises,
  ScreenCustomerSubscriptions,
};

const ScreenCustomerAddWizardStart = {
  title: 'Creating New Customer',
  description: 'You can easily create a new customer by completing the steps.',
  start: 'START',
  cancel: 'Cancel',
};

/**
 * `chooseOrEnter` adds the placeholders `choose` and `enter`. Each entry of `warningModal` brings
 * its own button text beside the description. The edit wizard spreads this whole group, so a text
 * added here becomes part of that wizard as well.
 */
const ScreenCustomerAddGeneralInfo = {
  title: 'General Details',
  description: 'Enter customer general information.',
  ...chooseOrEnter,
  firstName: 'First Name',
  lastName: 'Last Name',
  accountName: 'Account Name',
  countryCode: 'Country Telephone Code',
  phoneNumber: 'Phone Number',
  email: 'Email Address',
  emailAgain: 'Email Address-Again',
  taxOffice: 'Tax Office',
  taxNumber: 'Tax ID',
  identificationNumber: 'Identification No',
  addressName: 'Address Name',
  country: 'Country',
  city: 'City',
  district: 'Province',
  fullAddress: 'Full Address',
  zipCode: 'ZIP Code',
  language: 'Language',
  currency: 'Currency',
  timeZone: 'Time Zone',
  continue: 'CONTINUE',
  cancel: 'Cancel',
  warningModal: {
    fillAllFields: { description: 'Please fill in the required fields to continue.', okay: 'OK' },
    emailCheck: { description: 'Please check the e-mail address fields.', okay: 'OK' },
    phoneLength: { description: 'Please enter the phone number as 10 digits.', okay: 'OK' },
    phoneFormat: { description: 'Please check the phone number field.', okay: 'OK' },
  },
  accountType: 'Account Type',
  accountTypes: { INDIVIDUAL: 'INDIVIDUAL', CORPORATE: 'CORPORATE' },
};

/**
 * `continueOrBack` makes `cancel` read BACK here, whereas the start and general steps say
 * 'Cancel'.
 */
const ScreenCustomerAddSubscriptionPackages = {
  title: 'Korvane Subscription Pack',
  description: 'Select the appropriate subscription package for the customer.',
  packageName: 'Pack Name',
  packageFee: 'Pack Fee',
  detail: 'Detail',
  monthly: 'Monthly',
  ...continueOrBack,
  warningModal: { description: 'Please select a basic subscription package to continue.', okay: 'OK' },
  free: 'Free',
};

/**
 * The add-on packs are optional, so this step has no `warningModal`, unlike the step for the basic
 * subscription.
 */
const ScreenCustomerAddExtensionPackages = {
  title: 'Add-On Packs',
  description: 'Choose Notification services. (Optional)',
  ...continueOrBack,
  dmcPackages: 'DMC Packs',
  smsPackages: 'SMS Packs',
  ivrPackages: 'IVR Packs',
  month: 'Month',
  year: 'Year',
};

const ScreenCustomerAddDigitalPackages = {
  title: 'Digital Products',
  description: 'Choose Digital Products. (Optional)',
  ...continueOrBack,
  month: 'Month',
  year: 'Year',
};

/**
 * Writes out `continue` and `cancel` instead of spreading `continueOrBack`, because the last step
 * before saving reads CONFIRM. The edit wizard builds its own summary from this group.
 */
const ScreenCustomerAddSummary = {
  title: 'Summary',
  description: 'Check the information you selected.',
  continue: 'CONFIRM',
  cancel: 'BACK',
  month: 'Month',
  year: 'Year',
  totalSubscriptionFee: 'Total Subscription Fee',
  taxIncluded: '* Subscription fee includes VAT (18%).',
  change: 'Change',
  okay: 'OK',
  pleaseTryAgainLater,
  networkingProcessTitles: { addCustomer: 'Add Customer' },
};

const ScreenCustomerAddWizardFinish = {
  title: 'Congratulations! New Customer Created.',
  description:
    'Your customer has been successfully created. Your customer has been informed to set a password and to activate the subscription packages you have chosen.',
  customerDetail: 'Customer Detail',
  customerList: 'Customer List',
};

/**
 * `components` holds the texts of parts used within the steps, and the steps follow under their
 * own names. In the package sheet, `deviceTypes` copies the shared table and then replaces
 * MOBILE_TRACKING; the order matters, since the later key wins. The shared table itself stays
 * unchanged.
 */
const ScreenCustomerAddWizard = {
  components: {
    TotalInfoBox: { totalSubscriptionFee: 'TotalSubscription Fee', monthly: 'Monthly', yearly: 'Yearly' },
    PackageDetailBottomSheet: {
      month: 'Month',
      year: 'Year',
      day: 'Day',
      last: 'Last',
      close: 'CLOSE',
      ...packageRights,
      supportedDeviceCategories: 'Supported Device Categories',
      categories: [
        {
          title: 'Category 1',
          items: [
            '8 Zones Supported Intrusion Alarm Panels',
            '8 Channels Supported CCTV Recorders',
            'IP Cameras',
            'IoT Sensors',
          ],
        },
        {
          title: 'Category 2',
          items: [
            '32 Zones Supported Intrusion Alarm Panels',
            'Smart Intrusion Alarm System',
            '16 Channels Supported CCTV Recorders',
            'IP Cameras',
            '1 Loop Supported Fire Alarm Systems',
            'IoT Sensors',
          ],
        },
        {
          title: 'Category 3',
          items: [
            '64 Zones Supported Intrusion Alarm Panels',
            'Smart Intrusion Alarm System',
            '64 Channels Supported CCTV Recorders',
            'IP Cameras',
            '5 Loops Supported Fire Alarm Systems',
            'Access Control Systems',
            'Mobile Tracking Systems',
            'IoT Sensors',
          ],
        },
      ],
      supportedDevices: 'Supported Devices',
      deviceTypes: { ...deviceTypes, MOBILE_TRACKING: 'Mobile Tracking System' },
      ...priceNotes,
    },
    PackageItem: packageItem,
  },
  ScreenCustomerAddWizardStart,
  ScreenCustomerAddGeneralInfo,
  ScreenCustomerAddSubscriptionPackages,
  ScreenCustomerAddExtensionPackages,
  ScreenCustomerAddDigitalPackages,
  ScreenCustomerAddSummary,
  ScreenCustomerAddWizardFinish,
};

/**
 * Later keys replace those of the spread, so `continue` reads SAVE instead of CONFIRM. The spread
 * is shallow: `networkingProcessTitles` is replaced as a whole and has only `editCustomer`,
 * without the `addCustomer` of the original group.
 */
const ScreenCustomerEditSummary = {
  ...ScreenCustomerAddSummary,
  continue: 'SAVE',
  networkingProcessTitles: { editCustomer: 'Edit Customer' },
};

/**
 * The title ends in a colon because one of the reasons below is meant to complete it. Each reason
 * names something that the customer's record lacks, so a new precondition for editing needs a text
 * here.
 */
const missing = {
  title: "This customer can't be edited:",
  customer: 'The record has been deleted.',
  owner: 'There is no user account.',
  billingAddress: 'There is no billing address.',
  billingCountry: 'The billing address has no country.',
};

/**
 * Has fewer steps than the add wizard: no start, extension or digital packages. The subscription
 * step is the same object under another key, while the general step is a copy with `missing`
 * added. In `components`, `TotalInfoBox` has to come after the spread to replace the add wizard's
 * version.
 */
const ScreenCustomerEditWizard = {
  components: {
    ...ScreenCustomerAddWizard.components,
    TotalInfoBox: { totalSubscriptionFee: 'Total  Subscription Fee', monthly: 'Monthly', yearly: 'Yearly' },
  },
  ScreenCustomerEditGeneralInfo: { ...ScreenCustomerAddGeneralInfo, missing },
  ScreenCustomerEditSubscriptionPackages: ScreenCustomerAddSubscriptionPackages,
  ScreenCustomerEditSummary,
  ScreenCustomerEditWizardFinish: ScreenCustomerAddWizardFinish,
};

/**
 * The annotation checks all the groups nested here, which carry no types of their own. A key
 * missing from a step of the wizard is therefore reported at this export and not where the step is
 * written.
 */
export const ScreenCustomers: typeof turkish.ScreenCustomers = {
  customersText: 'Customers',
  filter: 'Filter',
  clear: 'Clear',
  placeHolder: 'Enter the phrase you want to search for...',
  leftSwipeButtonTextEdit: 'Edit',
  rightSwipeButtonTextDelete: 'Delete',
  operationNotPerformed: 'Operation failed.',
  okay: 'OK',
  customerDeleted: 'Customer deleted',
  deleteTheCustomer: 'Delete the customer',
  deleteTheCustomerUpperCase: 'DELETE THE CUSTOMER',
  deleteTheCustomerDescription:
    "Customer's premises, devices and payment methods will be deleted, are you sure?",
  networkingProcessTitles: { deleteCustomer: 'Delete Customer' },
  pleaseTryAgainLater,
  ScreenCustomerEdit,
  ScreenCustomerAdd,
  ScreenCustomerDetails,
  ScreenCustomerAddWizard,
  ScreenCustomerEditWizard,
};
