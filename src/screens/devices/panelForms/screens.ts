import {
  ScreenDevicePartitionForm,
  ScreenDeviceUserForm,
  ScreenDeviceZoneForm,
  ScreenExitsForm,
} from './partForms';

export const PanelFormScreens = {
  ScreenExitsForm: () => ScreenExitsForm,
  ScreenDeviceZoneForm: () => ScreenDeviceZoneForm,
  ScreenDeviceUserForm: () => ScreenDeviceUserForm,
  ScreenDevicePartitionForm: () => ScreenDevicePartitionForm,
};
