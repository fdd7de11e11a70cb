/**
 * Collects English texts that several screens share. Other text files import them and either
 * spread a group into their own or place it under a key, so a change here reaches each of those
 * screens. A spread copies the group's keys as they are, which makes renaming a key a change for
 * its users too.
 */
export const fillAllFields = 'Check the information you entered, fill in all the fields.';

export const areYouSureSaveChanges = 'Are you sure you want to save the changes?';

export const pleaseTryAgainLater = 'Please Try Again Later';

/**
 * The key `cancel` reads BACK, for wizard steps that have a step before them. Steps that leave the
 * wizard write their own 'Cancel'.
 */
export const continueOrBack = { continue: 'CONTINUE', cancel: 'BACK' };

export const chooseOrEnter = { choose: 'Choose', enter: 'Enter' };

/**
 * Usually spread, which gives a screen both `operationNotPerformed` and `okay`.
 */
export const failure = { operationNotPerformed: 'Operation failed', okay: 'OK' };

export const fillAllFieldsWarning = { description: fillAllFields, close: 'CLOSE' };

export const dateTimePicker = { cancel: 'Cancel', confirm: 'CONFIRM' };

export const packageWords = {
  packageName: 'Pack Name',
  packagePrice: 'Pack Fee',
  month: 'Month',
  year: 'Year',
};

/**
 * Contains the four words above plus two of its own, so a new package word appears here as well.
 */
export const packageItem = { ...packageWords, free: 'Free', priceExtraInfoText: 'Tax not include' };

export const packageRights = {
  packageFeatures: 'Pack Features',
  userLimit: 'User Limit',
  premiseLimit: 'Premise Limit',
  deviceLimit: 'Device Limit',
  deviceManagement: 'Device Management',
  incidentReport: 'Incident Report',
  informationLimit: 'Notification Limit',
  addonPackageSupport: 'Add-On Pack Support',
  serviceManagement: 'Service Management',
  userAuthorization: 'User Authorization',
  sso: 'SSO - Single Sign On',
  apiSupport: 'API Support',
};

export const priceNotes = {
  free: 'Free',
  taxExcluded: 'Tax Not Included',
  description: 'Description',
  unlimited: 'Unlimited',
};

export const deviceTypes = {
  ACCESS_CONTROL: 'Access Control System',
  FIRE: 'Fire Alarm System',
  IPC: 'IP Camera',
  NVR: 'CCTV Recorder',
  INTRUSION: 'Intrusion Alarm Panel',
  DRIO: 'Dravel IO Module',
  GATEWAY: 'Gateway',
  SMART_PANEL: 'Smart Intrusion Alarm Panel',
  NETWORK_SWITCH: 'Network Switch',
  IOT: 'IOT',
  MOBILE_TRACKING: 'Moblie Tracking System',
  KORVANE_BRIDGE: 'Korvane Bridge',
};

/**
 * Not a subset of `deviceTypes` that could be derived from it: some labels differ, such as
 * 'Intrusion Alarm System' for INTRUSION instead of 'Intrusion Alarm Panel'.
 */
export const pickableDeviceTypes = {
  ACCESS_CONTROL: 'ACCESS_CONTROL',
  FIRE: 'Fire Alarm System',
  IPC: 'IP Camera',
  NVR: 'CCTV Recorder',
  INTRUSION: 'Intrusion Alarm System',
  SMART_PANEL: 'Smart Intrusion Alarm System',
  GATEWAY: 'Gateway',
  IOT: 'IOT',
  NETWORK_SWITCH: 'Network Switch',
};

export const signalCardRows = {
  customer: 'Customer',
  premise: 'Premise',
  device: 'Device',
  date: 'Signal Date',
};

/**
 * Has keys that `deviceTypes` lacks, such as VEHICLE_TRACKING where the other has MOBILE_TRACKING.
 * A lookup with the wrong table therefore finds nothing.
 */
export const signalDeviceTypes = {
  ACCESS_CONTROL: 'Access Control System',
  FIRE: 'Fire Alarm System',
  IPC: 'IP Camera',
  NVR: 'CCTV Recorder',
  INTRUSION: 'Intrusion Alarm Panel',
  DRIO: 'Dravel IO Module',
  NEXLANE: 'Korvane Gateway',
  SMART_PANEL: 'Smart Intrusion Alarm Panel',
  VEHICLE_TRACKING: 'Mobile Tracking System',
  IVIDEON_BRIDGE: 'Korvane Bridge',
  GATEWAY: 'Gateway',
};

export const addressType = { title: 'Address Type', options: { HOME: 'Home', OFFICE: 'Office' } };

export const lawEnforcementAgency = {
  title: 'Special Law Enforcement',
  options: { SPECIAL_TASK_FORCE: 'Special Task Force', POLICE: 'Police', GENDARME: 'Gendarme' },
};
