import type { Navigation } from '@/core/navigation/screen';
import type { Peripheral } from '@/platform/bluetooth';

/** The kind of panel that the installer adds, and its premise. */
export type SmartPanelSelection = {
  deviceType: string;
  vendor: string;
  model: string;
  premiseId: string;
  customerId: string;
};

/** A panel that the scan has found, with what the later steps add. */
export type SmartPanelDevice = Peripheral &
  SmartPanelSelection & {
    name: string;
    deviceName?: string;
    /** The name of the Wi-Fi network that the installer has chosen. */
    wifi?: string;
    DeviceOnlineStatus?: DeviceOnlineStatus;
  };

/** The panel's report on whether it is online. `result` is its user id in the cloud. */
export type DeviceOnlineStatus = { result?: string; status: number };

export type PanelParams = { device: SmartPanelDevice };

/** Leaves the set-up and returns to the choice of brand and model. */
export const leaveSetUp = (navigation: Navigation, { premiseId, customerId, deviceType }: SmartPanelDevice) =>
  navigation.navigate(
    'ScreenDeviceOstra365FormDeviceInfo',
    { data: { premiseId, customerId, deviceType } },
    { pop: true },
  );
