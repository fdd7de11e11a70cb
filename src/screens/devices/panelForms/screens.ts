import {
  ScreenDevicePartitionForm,
  ScreenDeviceUserForm,
  ScreenDeviceZoneForm,
  ScreenExitsForm,
} from './partForms';

// No screen opens these forms: the parts of a panel are edited in the steps of `intrusion/partSteps.tsx`.
export const PanelFormScreens = {
  ScreenExitsForm: () => ScreenExitsForm,
  ScreenDeviceZoneForm: () => ScreenDeviceZoneForm,
  ScreenDeviceUserForm: () => ScreenDeviceUserForm,
  ScreenDevicePartitionForm: () => ScreenDevicePartitionForm,
};
