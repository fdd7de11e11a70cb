import { areYouSureSaveChanges, failure, fillAllFields } from '@/texts/en/common';
import type * as turkish from '@/texts/tr/devices/panelParts';

const ScreenExitsForm = {
  exitName: 'Output Name',
  exitIoKey: 'Output Number',
  enter: 'Enter',
  addNewExit: 'ADD NEW OUTPUT',
  choose: 'Choose',
  editExitUpperCase: 'EDIT OUTPUT',
  save: 'SAVE',
  ...failure,
  exitInformationsSaved: 'Output details saved',
  addedNewExit: 'New Output Added',
  fillAllFields,
  editExit: 'Edit Output',
  areYouSureSaveChanges,
  yes: 'YES',
};

export const ScreenDeviceExits: typeof turkish.ScreenDeviceExits = {
  ...failure,
  exitDeleted: 'Output deleted',
  deleteTheExit: 'Delete Output',
  deleteTheExitDescription: 'Are you sure you want to delete the output?',
  deleteTheExitUpperCase: 'DELETE OUTPUT',
  ScreenExitsForm,
};

const ScreenDevicePartitionForm = {
  partitionName: 'Partition Name',
  partitionArea: 'Keypad Area',
  enter: 'Enter',
  addNewPartition: 'ADD NEW PARTITION',
  choose: 'Choose',
  editPartitionUpperCase: 'EDIT PARTITION',
  save: 'SAVE',
  ...failure,
  partitionInformationsSaved: 'Partition details saved',
  addedNewPartition: 'New Partition Added',
  fillAllFields,
  editPartition: 'Edit Partition',
  areYouSureSaveChanges,
  yes: 'YES',
};

export const ScreenDevicePartitions: typeof turkish.ScreenDevicePartitions = {
  ...failure,
  partitionDeleted: 'Partition deleted',
  deleteThePartition: 'Delete Partition',
  deleteThePartitionDescription: 'Are you sure you want to delete the partition?',
  deleteThePartitionUpperCase: 'DELETE PARTITION',
  ScreenDevicePartitionForm,
};

const ScreenDeviceZoneForm = {
  zoneKey: 'Zone Number',
  zoneName: 'Zone Name',
  hardwareType: 'Zone Type',
  locatedArea: 'Area',
  loacatedPartition: 'Partition',
  enter: 'Enter',
  choose: 'Choose',
  addNewZone: 'ADD NEW ZONE',
  editZoneUpperCase: 'EDIT ZONE',
  save: 'SAVE',
  ...failure,
  zoneInformationSaved: 'Zone details saved',
  newZoneAdded: 'New Zone Added',
  fillAllFields,
  editZone: 'Edit Zone',
  areYouSureSaveChanges,
  yes: 'YES',
};

export const ScreenDeviceZones: typeof turkish.ScreenDeviceZones = {
  ...failure,
  zoneDeleted: 'Zone deleted',
  deleteTheZone: 'Delete Zone',
  deleteTheZoneDescription: 'Are you sure you want to delete the zone?',
  deleteTheZoneUpperCase: 'DELETE ZONE',
  ScreenDeviceZoneForm,
};

const ScreenDeviceUserForm = {
  userName: "User's Full Name",
  userKey: 'User Number',
  enter: 'Enter',
  addNewUser: 'ADD NEW KEYPAD USER',
  choose: 'Choose',
  editUserUpperCase: 'EDIT KEYPAD USER',
  save: 'SAVE',
  ...failure,
  userInformationsSaved: 'User details saved',
  addedNewUser: 'New User Added',
  fillAllFields,
  editUser: 'Edit User',
  areYouSureSaveChanges,
  yes: 'YES',
};

export const ScreenDeviceUsers: typeof turkish.ScreenDeviceUsers = {
  ...failure,
  userDeleted: 'User deleted',
  deleteTheUser: 'Delete User',
  deleteTheUserDescription: 'Are you sure you want to delete the user?',
  deleteTheUserUpperCase: 'DELETE USER',
  ScreenDeviceUserForm,
};
