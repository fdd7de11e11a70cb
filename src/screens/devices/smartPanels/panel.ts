import type { Navigation } from '@/core/navigation/screen';
import type { Peripheral } from '@/platform/bluetooth';

/** What the installer looks for, and where it will be. */
export type SmartPanelSelection = {
  deviceType: string;
  vendor: string;
  model: string;
  premiseId: string;
  customerId: string;
};

/** A panel that was found, with what the steps add to it on the way. */
export type SmartPanelDevice = Peripheral &
  SmartPanelSelection & {
    name: string;
    deviceName?: string;
    /** The network that the installer chose for it. */
    wifi?: string;
    DeviceOnlineStatus?: DeviceOnlineStatus;
  };

/** The panel's own report that it has reached the cloud, and as whom. */
export type DeviceOnlineStatus = { result?: string; status: number };

export type PanelParams = { device: SmartPanelDevice };

/** Out of a panel's set-up, to where its kind is chosen. */
export const leaveSetUp = (navigation: Navigation, { premiseId, customerId, deviceType }: SmartPanelDevice) =>
  navigation.navigate(
    'ScreenDeviceOstra365FormDeviceInfo',
    { data: { premiseId, customerId, deviceType } },
    { pop: true },
  );
