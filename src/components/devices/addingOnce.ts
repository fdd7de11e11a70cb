import { _getPremiseDevices } from '@/core/backend/devices';
import { lookFor } from '@/core/backend/lookFor';
import type { Place } from '@/core/backend/premises';
import type { Device } from '@/core/backend/records';
import { defaultErrorText, rows, type ServiceFailure, type ServiceResult } from '@/core/backend/results';
import { briefly } from '@/core/pause';

/** What the backend would store twice if the same request were sent again. */
type Addition = {
  /** What the user has entered and chosen about the record. */
  data: unknown;
  /** Whether the backend has stored the record, or undefined if it doesn't answer. */
  isStored: () => Promise<boolean | undefined>;
};

type Request = { send: () => Promise<ServiceResult> };

const notSent: ServiceFailure = { status: 'failed', error: { message: defaultErrorText, code: 404 } };
const storedBefore: ServiceFailure = { ...notSent, storedBefore: true };

const succeeded: ServiceResult = { status: 'succeed', data: {} };

/**
 * Returns a function that adds one record, which the user may change between two attempts. If no reply comes, the
 * backend may have stored it: the function looks for it, and does so again before the next attempt.
 */
export function addingOnce() {
  /** The requests without a reply, by their data. The backend may store each of them at any time. */
  const lost = new Map<string, Addition['isStored']>();
  /** The failure of the newest of them. */
  let failure: ServiceFailure | undefined;
  /** The data of the one that was found. */
  let stored: string | undefined;

  async function look() {
    for (const [sent, isStored] of lost) {
      const isThere = await isStored();
      if (isThere === undefined) return undefined;
      if (isThere) stored = sent;
    }
    return stored !== undefined;
  }
  const isFound = () => lookFor(look, Boolean);

  return async ({ send, data, isStored }: Request & Addition): Promise<ServiceResult> => {
    const gathered = JSON.stringify(data);
    const outcome = () => (stored === gathered ? succeeded : storedBefore);
    if (failure && !stored && (await isFound()) === undefined) return failure;
    if (stored) return outcome();

    const result = await send();
    if (result.status === 'succeed') return result;
    if (result.mayExist) {
      lost.set(gathered, isStored);
      failure = { ...result, retryLooksFirst: true };
    }
    if (!failure) return result;
    // The backend may have refused this request because it has stored an earlier one by now.
    const found = await isFound();
    if (found) return outcome();
    return found === undefined || result.mayExist ? failure : result;
  };
}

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
 * The same for devices of a premise. The wizard hands the function from step to step, so a lost reply is remembered
 * while the user goes back and forth.
 * `listed` gives the premise's devices if the list has loaded: an older one may have the same name and serial number.
 */
export function addingDevices({ premiseId, customerId }: Place, listed: () => Device[] | undefined) {
  const load = () => rows(_getPremiseDevices(premiseId, customerId));
  let earlier: Device[] | undefined;

  /** By type, as the user may correct everything else about a device, and by id for what is added to a device. */
  const adders = new Map<string, ReturnType<typeof addingOnce>>();
  const adderOf = (key: string) => {
    const add = adders.get(key) ?? addingOnce();
    adders.set(key, add);
    return add;
  };

  return async ({ data, send, addition }: DeviceRequest): Promise<ServiceResult> => {
    if (addition) return adderOf(addition.deviceId)({ send, ...addition });

    earlier ??= listed() ?? (await briefly(load(), 9000));
    if (!earlier) return notSent;
    const known = new Set(earlier.map(({ id }) => id));

    const cameraNo = data.ivideon_camera_no;
    // A bridge also finds cameras that are installed already, perhaps by a colleague a minute ago.
    const sendIfNew = async () => {
      const now = await briefly(load(), 9000);
      if (!now) return notSent;
      return now.some(({ config }) => config?.ivideon_camera_no === cameraNo) ? storedBefore : send();
    };

    // The registration of a camera also creates a device, which may have the same name: only its number differs.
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

export type AddOnce = ReturnType<typeof addingDevices>;
