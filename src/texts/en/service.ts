/*
 * Gives the English wording for technical service requests: the list with its filters, the form
 * for a new request, and the detail screens for premise, device, history, signals, messages and
 * planning. Much of it is keyed by status or type code, so a screen finds its text by looking up
 * the code it holds. The status and request type labels are defined once at the top and referred
 * to by the screens below. The exported object gathers everything and is checked against the type
 * of the Turkish table.
 */
import {
  addressType,
  chooseOrEnter,
  dateTimePicker,
  failure,
  fillAllFields,
  lawEnforcementAgency,
  pickableDeviceTypes,
  pleaseTryAgainLater,
  signalCardRows,
  signalDeviceTypes,
} from '@/texts/en/common';
import type * as turkish from '@/texts/tr/service';

/**
 * Plain status labels, used as topComponentStatuses on the service card and the plan screen. Its
 * six codes are the full set that the status-keyed texts below draw from.
 */
const ticketStatuses = {
  APPROVED: 'Approved',
  NEW: 'New Request',
  PLANNED: 'Planned',
  CANCELLED: 'Cancelled',
  CLOSED: 'Closed',
  RESOLVED: 'Resolved',
};

/**
 * Same codes with longer labels for the two states that wait for the customer. The overrides must
 * follow the spread: PLANNED changes from "Planned" to "Planned-Waiting Approval", RESOLVED
 * changes likewise, and APPROVED stays "Approved".
 */
const awaitedStatuses = {
  ...ticketStatuses,
  PLANNED: 'Planned-Waiting Approval',
  RESOLVED: 'Resolved-Waiting Approval',
};

/**
 * One object behind four keys: the new request form names it technicServiceTypes, while the
 * details, the list and the service card call it demandTypes. A type added here appears in all
 * four places.
 */
const demandTypes = { SERVICE: 'Service', INSTALLATION: 'Installation', EXPLORATION: 'Exploration' };

/**
 * The 24 hours in the information text are wording only; no timing is done here. The detail screen
 * states the same limit in its own sentence for PLANNED, so the two have to be changed together.
 */
const ScreenTechnicServiceAdd = {
  serviceType: 'Service Type',
  customer: 'Customer',
  premise: 'Premise',
  device: 'Device',
  deviceType: 'Device Type',
  desription: 'Description',
  information:
    'Service planning can be done after customer approval. If it is not confirmed within 24 hours will be automatically cancelled.',
  create: 'Create',
  ...chooseOrEnter,
  ...failure,
  fillAllFields,
  close: 'CLOSE',
  deviceTypes: pickableDeviceTypes,
  successBottomSheet: {
    title: 'Service Request Created',
    description: "Service planning can be done after customer's approval.",
    blueButtonText: 'OPEN CUSTOMER PAGE',
    greyButtonText: 'BACK TO TECHNICAL SERVICE LIST',
  },
  serviceLimitBottomSheet: {
    title: 'Technical Service Support',
    description: 'Your customer’s subscription package does not have technical service support.',
    closeButtonText: 'OK',
  },
  search: 'Search',
  dropDownPicker: {
    customer: { NOTHING_TO_SHOW: 'No customer found' },
    premise: { NOTHING_TO_SHOW: 'No premise found' },
    device: { NOTHING_TO_SHOW: 'No device found' },
  },
  technicServiceTypes: demandTypes,
};

/**
 * Both status maps are partial. The customerInfoBox has nothing for NEW or CANCELLED, and
 * generalInformation has nothing for CLOSED or CANCELLED. Looking up one of those gives undefined,
 * so the reader of the map has to allow for having no text. For example, a NEW request has a
 * general note about 24 hours but no customer box.
 */
const ScreenTechnicServiceDetails = {
  serviceDetailItems: {
    description: 'Description',
    demandType: 'Request Type',
    creator: 'Created by',
    creationTime: 'Created Time',
    customer: 'Customer',
    employee: 'Personnel',
    serviceTime: 'Service Time',
  },
  demandTypes,
  customerInfoBox: {
    APPROVED: 'CUSTOMER APPROVED SERVICE PLAN',
    PLANNED: "WAITING CUSTOMER'S APPROVAL FOR SERVICE PLAN",
    CLOSED: 'CUSTOMER APPROVED THE COMPLETED SERVICE',
    RESOLVED: "WAITING CUSTOMER'S APPROVAL FOR COMPLETING THE SERVICE",
  },
  generalInformation: {
    APPROVED:
      'The service that is not completed in 8 hours from the end date of the service, will be automatically cancelled.',
    PLANNED: 'A request not confirmed within 24 hours will be automatically canceled.',
    NEW: 'An unscheduled request within 24 hours is automatically canceled.',
    RESOLVED: 'The service that is not confirmed within 8 hours will be closed automatically.',
  },
};

/**
 * The first and third entries are whole shared values from the common file, while the rest are
 * plain labels, so the entries cannot all be treated as strings.
 */
const ScreenTechnicServicePremise = {
  premiseDetailItems: {
    addressType,
    addressName: 'Address Name',
    lawEnforcementAgency,
    country: 'Country',
    city: 'City',
    district: 'Province',
    neighborhood: 'District',
    street: 'Street',
  },
  detail: 'Detail',
  location: 'LOCATION',
};

/**
 * Device type and communication module each pair a title with options keyed by code: INTRUSION,
 * for instance, gives "Intrusion Alarm Panel". These lists are written out here and are separate
 * from the device type lists imported from the common file, so a new code in one does not reach
 * the other.
 */
const ScreenTechnicServiceDevice = {
  deviceDetailItems: {
    deviceName: 'Device Name',
    deviceType: {
      title: 'Device Type',
      options: {
        IPC: 'Camera',
        INTRUSION: 'Intrusion Alarm Panel',
        GATEWAY: 'Korvane Gateway',
        IOT: 'IOT',
        FIRE: 'Fire Alarm System',
        NVR: 'CCTV Recorder',
        NETWORK_SWITCH: 'Network Switch',
      },
    },
    brand: 'Brand',
    model: 'Model',
    deviceSerialNo: 'Device Serial Number',
    communicationModule: {
      title: 'Communication Module',
      options: {
        PSTN: 'Telephone Line',
        DRAVEL: 'Dravel-USB',
        TOLVEXSMART_SERIAL: 'Tolvex Smart-Serial',
        TOLVEXSMART_KEYBUS: 'Tolvex Smart-Keybus',
        TOLVEXSMART_DTMF: 'Tolvex Smart-DTMF',
        TOLVEX: 'Tolvex-DTMF',
        INTERNAL: 'Internal Module',
      },
    },
    communicationModuleSerialNo: 'Comm. Module Serial No',
  },
};

const ScreenTechnicServiceHistory = { ...failure, noRecordsFound: 'No Records Found' };

/**
 * The signalCard copies the shared rows and then sets deviceTypes, which replaces any entry of
 * that name among the rows. Copying leaves the shared object itself unchanged for its other users.
 */
const ScreenTechnicServiceSignal = {
  filter: 'Filter',
  clean: 'Clean',
  startDate: 'Start Date',
  finishDate: 'End Date',
  signalType: 'Signal Type',
  device: 'Device',
  ...failure,
  signalTypeFilter: { title: 'Signal Type', description: 'Select the signal types you want to filter' },
  signalCategories: { HARDWARE: 'Hardware' },
  signalTypeSelected: 'type selected',
  signalCard: { ...signalCardRows, deviceTypes: signalDeviceTypes },
  dateTimePicker,
};

const ScreenTechnicServiceMessage = {
  messagePlaceholder: 'Write your message in this field.',
  system: 'System',
  ...failure,
  messageUserTypes: { INTEGRATOR: 'Integrator', CUSTOMER: 'Customer' },
};

/**
 * The continueButtonTexts and informations maps split the six statuses between them: NEW, PLANNED
 * and APPROVED have a button, while CANCELLED, CLOSED and RESOLVED have a note instead. A new
 * status needs an entry in one of them. The bottomSheet keys are not all statuses: CANCEL is the
 * question asked before cancelling, and ERROR, FILL_ALL_FIELDS, UPDATED and COMPLETED are
 * outcomes. The RESOLVED note repeats the sentence in ScreenTechnicServiceDetails, so both copies
 * need the same edit.
 */
const ScreenTechnicServicePlan = {
  choose: 'Choose',
  startDate: 'Start Date',
  startHour: 'Started Time',
  finishDate: 'End Date',
  finishHour: 'End Time',
  employee: 'Personnel',
  description: 'Description',
  descriptionPlaceholder: 'Enter description',
  continueButtonTexts: { NEW: 'SAVE', PLANNED: 'UPDATE', APPROVED: 'APPROVE SERVICE' },
  cancelDemand: 'CANCEL REQUEST',
  topComponentStatuses: ticketStatuses,
  informations: {
    CANCELLED: 'Cancelled service details cannot be changed.',
    CLOSED: 'Closed service details cannot be changed.',
    RESOLVED: 'The service that is not confirmed within 8 hours will be closed automatically.',
  },
  bottomSheet: {
    NEW: {
      title: 'Technical Service Scheduled',
      description: "Waiting customer's approval to activate service.",
      continueButtonText: 'OPEN CUSTOMER DETAIL',
      cancelButtonText: 'CLOSE',
    },
    APPROVED: {
      title: 'Complete the Service',
      description: 'Enter a description for the service report',
      continueButtonText: 'COMPLETE SERVICE',
      cancelButtonText: 'CANCEL',
      descriptionPlaceholder: 'Description',
      finishDate: 'End Date',
      finishHour: 'End Time',
      dateTimePicker,
      choose: 'Choose',
      descriptionTitle: 'Description',
    },
    CANCEL: {
      title: 'Cancel Service Request',
      description: 'Are you sure you want to cancel the service request?',
      continueButtonText: 'CANCEL SERVICE REQUEST',
      cancelButtonText: 'CANCEL',
      reasonPlaceholder: 'Enter reason...',
    },
    ERROR: { title: 'Operation failed', cancelButtonText: 'OK' },
    FILL_ALL_FIELDS: { description: fillAllFields, cancelButtonText: 'CLOSE' },
    UPDATED: {
      title: 'Technical Service Updated',
      description: "Waiting customer's approval to activate service.",
      continueButtonText: 'OPEN CUSTOMER DETAIL',
      cancelButtonText: 'CLOSE',
    },
    COMPLETED: {
      title: 'Technical Service Completed',
      description: "Waiting for customer's approval to close the service.",
      continueButtonText: 'OPEN CUSTOMER DETAIL',
      cancelButtonText: 'CLOSE',
    },
  },
  dateTimePicker,
  pleaseTryAgainLater,
  networkingProcessTitles: { technicService: 'Technical Service' },
  okay: 'OK',
};

/**
 * Two sets of status labels meet here: serviceStatuses and the card's statuses show the longer
 * waiting-for-approval labels, while the card's topComponentStatuses keeps the short ones. For
 * PLANNED the card thus has both "Planned-Waiting Approval" and "Planned" at hand. Swapping the
 * sets would still compile, since their keys are the same.
 */
export const ScreenTechnicService: typeof turkish.ScreenTechnicService = {
  technicService: 'Technical Service',
  technicServices: 'Technical Services',
  filter: 'Filter',
  clean: 'Clean',
  startDate: 'Start Date',
  finishDate: 'End Date',
  demandType: 'Request Type',
  status: 'Status',
  ...failure,
  statusFilter: { title: 'Status', description: 'Select the status you want to filter' },
  demandTypeFilter: { title: 'Request Type', description: 'Select the request types you want to filter' },
  demandTypeSelected: 'type selected',
  statusSelected: 'status selected',
  demandTypes,
  serviceStatuses: awaitedStatuses,
  components: {
    ServiceCard: {
      technicService: 'Technical Service',
      notPlanned: 'Not planned',
      serviceTime: 'Service Time',
      employee: 'Personnel',
      demandTypes,
      statuses: awaitedStatuses,
      topComponentStatuses: ticketStatuses,
    },
  },
  dateTimePicker,
  ScreenTechnicServiceAdd,
  ScreenTechnicServiceDetails,
  ScreenTechnicServicePremise,
  ScreenTechnicServiceDevice,
  ScreenTechnicServiceHistory,
  ScreenTechnicServiceSignal,
  ScreenTechnicServiceMessage,
  ScreenTechnicServicePlan,
};
