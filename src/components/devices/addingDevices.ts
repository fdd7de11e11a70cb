import { creatingOnce } from '@/core/backend/creatingOnce';
import { _getPremiseDevices } from '@/core/backend/devices';
import type { Place } from '@/core/backend/premises';
import type { Device } from '@/core/backend/records';
import { mapData, notSent, rows, type ServiceFailure, type ServiceResult } from '@/core/backend/results';
import { briefly } from '@/core/pause';
import { waits } from '@/core/waits';

type Addition = {
  /** What the user has entered and chosen. */
  data: unknown;
  /** Whether the backend has stored it, or undefined if the backend doesn't answer. */
  isStored: () => Promise<boolean | undefined>;
};

/** What is added to a device, such as its package. */
export type DeviceAddition = Addition & { deviceId: string };

type Send = () => Promise<ServiceResult>;
type DeviceRequest = {
  data: {
    deviceType: string;
    deviceName?: string;
    serialNo: string;
    /** The number of a camera at a bridge or the camera server. */
    ivideon_camera_no?: string;
  };
  send: Send;
  /** What is added if it isn't the device itself. */
  addition?: DeviceAddition;
};

const storedBefore: ServiceFailure = { ...notSent, storedBefore: true };

/**
 * `creatingOnce` for the devices of a premise. The wizard hands the function from step to step, so a lost reply is
 * remembered while the user goes back and forth.
 * `listed` gives the premise's devices if the list has loaded: an older one may have the same name and serial number.
 */
export function addingDevices({ premiseId, customerId }: Place, listed: () => Device[] | undefined) {
  const load = () => briefly(rows(_getPremiseDevices(premiseId, customerId)), waits.look);
  let earlier: Device[] | undefined;
  const createOnce = creatingOnce();

  const add = (key: string, send: Send, { data, isStored }: Addition) => {
    const content = JSON.stringify(data);
    return createOnce(key, {
      content,
      send: () => mapData(send(), () => ''),
      search: async () => {
        const stored = await isStored();
        return stored === undefined ? undefined : stored ? [{ id: '', content }] : [];
      },
      onFound: async (stored) =>
        stored.content === content ? { status: 'succeed', data: stored.id } : storedBefore,
    });
  };

  return async ({ data, send, addition }: DeviceRequest): Promise<ServiceResult> => {
    if (addition) return add(addition.deviceId, send, addition);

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
    // The user may correct all but the type of a device between two attempts.
    return add(data.deviceType, cameraNo ? sendIfNew : send, {
      data: { ...data, deviceName: data.deviceName?.trim() },
      isStored,
    });
  };
}

export type AddDevice = ReturnType<typeof addingDevices>;
