import { dateTimePicker } from '@/texts/en/common';
import type * as turkish from '@/texts/tr/main';

export const ScreenMain: typeof turkish.ScreenMain = {
  hello: 'Hello',
  titles: {
    general_manager: 'General Manager',
    manager: 'Manager',
    technician: 'Technician',
    salesman: 'Salesman',
  },
  topDrawerMenuOptions: {
    notifications: 'Notifications',
    staffManagement: 'Staff Management',
    accountInfo: 'Account Info',
    settings: 'Settings',
    illuminationText: 'Terms and Conditions Text',
    exit: 'Exit',
  },
  infoBoxes: { mycustomers: 'My Customers', mypremises: 'My Premises', mydevices: 'My Devices' },
  financeChart: {
    myEarnings: 'My Earnings',
    seeAll: 'See All',
    platform: 'Platform',
    serve: 'Service',
    service: 'Service',
    thisMonth: 'This Month',
    lastMonth: 'Last Month',
  },
  technicalServiceChart: {
    technicalServiceSummary: 'Techincal Service Summary',
    seeAll: 'See All',
    closed: 'Closed',
    newDemand: 'New Request',
    approval: 'Pending Approval',
    continuing: 'Continuing',
  },
  technicalServiceList: { technicalServicesToday: 'Technical Services - Today', seeAll: 'See All' },
};

export const ScreenFinance: typeof turkish.ScreenFinance = { financeText: 'Finance' };

export const ScreenNotifications: typeof turkish.ScreenNotifications = {
  levelTypes: { err: 'Error', info: 'Info', warn: 'Warning' },
  sourceTitles: { system: 'System', mobile: 'Mobile', web: 'Web' },
  notificationDetailBottomSheet: {
    descriptionTitle: 'Description',
    typeTitle: 'Type',
    sourceTitle: 'Source',
    timeTitle: 'Time',
    closeButtonText: 'CLOSE',
  },
  filterBottomSheet: {
    title: 'Filtrele',
    description: 'You can search in detail by filling the information below.',
    typePlaceholder: 'Notification Type',
    sourcePlaceholder: 'Notification Source',
    searchTextPlaceholder: 'Notification Description',
    startDate: 'Start',
    endDate: 'End',
    filterButtonText: 'FILTER',
    dateTimePicker,
    endDateSelectWarningTitle: 'Warning',
    endDateWarningToSelectStartDate: 'First, you must choose a start date.',
    endDateWarningOkayButton: 'OK',
    notificationTypesTitleFromSelectionModal: 'Notification Types',
    notificationTypesSelectDescriptionFromSelectionModal: 'Select the notification types you want to filter.',
    notificationSourcesTitleFromSelectionModal: 'Notification Sources',
    notificationSourcesSelectDescriptionFromSelectionModal:
      'Select the notification sources you want to filter.',
    multipleSelectionModal: { doneButton: 'OK' },
  },
};
