import { _addDevice, _addDeviceForBridge, type CameraServiceRegistration } from '@/core/backend/cameras';
import type { DeviceData, PackageChoice } from '@/core/devices/payloads';

/** What a device last reported, over which connection, and whether the installer has seen it. */
type Report = { success: boolean; network: number; connection: number; shown: boolean };

/** `deviceId` is missing if no reply came: the device may exist all the same. */
type Registration = { body: CameraServiceRegistration; deviceId?: string };

/** Registers cameras and bridges, and remembers the newest registration. */
function registering() {
  let newest: Registration | undefined;
  return {
    newestRegistration: () => newest,
    async register(body: CameraServiceRegistration): ReturnType<typeof _addDevice> {
      const result = await _addDevice(body);
      if (result.status === 'succeed') newest = { body, deviceId: result.data.device_id };
      else if (result.unanswered) {
        newest = { body };
        // The backend recognises a device by its MAC address.
        return { ...result, unanswered: 'safeCreation' };
      }
      return result;
    },
  };
}

type Attachment = Parameters<typeof _addDeviceForBridge>[0];

/** Returns a function that makes a bridge attach a camera. It repeats a request only if that failed. */
function attachingOnce() {
  let newest: { key: string; answer: ReturnType<typeof _addDeviceForBridge> } | undefined;
  return async (request: Attachment) => {
    const key = JSON.stringify(request);
    if (newest?.key !== key) newest = { key, answer: _addDeviceForBridge(request) };
    const attempt = newest;
    const result = await attempt.answer;
    if (result.status === 'failed' && newest === attempt) newest = undefined;
    return result;
  };
}

/**
 * What the steps of a camera or a bridge have to remember. It belongs to the wizard: a step loses its own state when the
 * installer goes back to an earlier one.
 */
export const newInstallation = () => ({
  ...registering(),
  attach: attachingOnce(),
  /** The last report of each device: some report only once. */
  reports: new Map<string, Report>(),
});

export type Installation = ReturnType<typeof newInstallation>;

/** What the registration of a camera or a bridge needs from the wizard's first form. */
export type RegistrationData = Record<
  'deviceType' | 'deviceName' | 'serialNo' | 'premiseId' | 'customerId',
  string
> & {
  /** Comes with a new device only. */
  installation?: Installation;
};

export type RegisteredDevice = {
  deviceId: string;
  deviceMacAddress: string;
  premiseId: string;
  installation: Installation;
};

/** What all steps of a camera or a bridge gather. */
export type RegisteredDeviceData = DeviceData &
  RegisteredDevice &
  PackageChoice & {
    customerId: string;
    customerName?: string;
    areaId: string;
    connectionStatus?: boolean;
  };
