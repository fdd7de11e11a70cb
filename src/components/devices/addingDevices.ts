import { _getPremiseDevices } from '@/core/backend/devices';
import type { Place } from '@/core/backend/premises';
import type { Device } from '@/core/backend/records';
import { rows, type ServiceResult } from '@/core/backend/results';
import { briefly } from '@/core/pause';
import { waits } from '@/core/waits';
import { addingOnce, notSent, storedBefore, type Addition, type Request } from './addingOnce';

/** What is added to a device, such as its package. */
export type DeviceAddition = Addition & { deviceId: string };

type DeviceRequest = Request & {
  data: {
    deviceType: string;
    deviceName?: string;
    serialNo: string;
    /** The number of a camera at a bridge or the camera server. */
    ivideon_camera_no?: string;
  };
  /** What is added if it isn't the device itself. */
  addition?: DeviceAddition;
};

/**
 * `addingOnce` for the devices of a premise. The wizard hands the function from step to step, so a lost reply is
 * remembered while the user goes back and forth.
 * `listed` gives the premise's devices if the list has loaded: an older one may have the same name and serial number.
 */
export function addingDevices({ premiseId, customerId }: Place, listed: () => Device[] | undefined) {
  const load = () => briefly(rows(_getPremiseDevices(premiseId, customerId)), waits.look);
  let earlier: Device[] | undefined;

  /** One for each device type, as the user may correct all else, and one for each device that gets an addition. */
  const adders = new Map<string, ReturnType<typeof addingOnce>>();
  const adderOf = (key: string) => {
    const add = adders.get(key) ?? addingOnce();
    adders.set(key, add);
    return add;
  };

  return async ({ data, send, addition }: DeviceRequest): Promise<ServiceResult> => {
    if (addition) return adderOf(addition.deviceId)({ send, ...addition });

    const before = (earlier ??= listed() ?? (await load()));
    if (!before) return notSent;
    const known = new Set(before.map(({ id }) => id));

    const cameraNo = data.ivideon_camera_no;
    // A bridge also finds cameras that are installed already, perhaps by a colleague a minute ago. On a slow network,
    // the older list has to do.
    const sendIfNew = async () => {
      const now = (await load()) ?? before;
      return now.some(({ config }) => config?.ivideon_camera_no === cameraNo) ? storedBefore : send();
    };

    // A camera that was registered earlier in the wizard may have the same name and serial number, but no `cameraNo`.
    const keyOf = (...parts: unknown[]) => JSON.stringify(parts.map((part) => String(part ?? '').trim()));
    const key = keyOf(data.deviceType, data.deviceName, data.serialNo, cameraNo);
    const isStored = async () =>
      (await load())?.some(
        ({ id, type, name, serial, config }) =>
          !known.has(id) && keyOf(type, name, serial, config?.ivideon_camera_no) === key,
      );
    return adderOf(data.deviceType)({
      send: cameraNo ? sendIfNew : send,
      data: { ...data, deviceName: data.deviceName?.trim() },
      isStored,
    });
  };
}

export type AddDevice = ReturnType<typeof addingDevices>;
