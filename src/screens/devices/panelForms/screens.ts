import {
  ScreenDevicePartitionForm,
  ScreenDeviceUserForm,
  ScreenDeviceZoneForm,
  ScreenExitsForm,
} from './panelForms';

export const PanelFormScreens = {
  ScreenExitsForm: () => ScreenExitsForm,
  ScreenDeviceZoneForm: () => ScreenDeviceZoneForm,
  ScreenDeviceUserForm: () => ScreenDeviceUserForm,
  ScreenDevicePartitionForm: () => ScreenDevicePartitionForm,
};
