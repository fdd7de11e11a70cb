import {
  ScreenDevicePartitionForm,
  ScreenDeviceUserForm,
  ScreenDeviceZoneForm,
  ScreenExitsForm,
} from './partForms';

// Nothing in the application opens these: what a panel consists of is edited in the steps of `intrusion/partSteps.tsx`.
export const PanelFormScreens = {
  ScreenExitsForm: () => ScreenExitsForm,
  ScreenDeviceZoneForm: () => ScreenDeviceZoneForm,
  ScreenDeviceUserForm: () => ScreenDeviceUserForm,
  ScreenDevicePartitionForm: () => ScreenDevicePartitionForm,
};
