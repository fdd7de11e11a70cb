import { _getPremiseDevices } from '@/core/backend/devices';
import { lookFor } from '@/core/backend/lookFor';
import type { Place } from '@/core/backend/premises';
import type { Device } from '@/core/backend/records';
import { defaultErrorText, rows, type ServiceFailure, type ServiceResult } from '@/core/backend/results';
import { briefly } from '@/core/pause';

/** What the backend would store twice if the same request were sent again. */
export type Addition = {
  /** Once a record with this key is stored, no other one with the same key is sent. */
  key: string;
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
 * Returns a function that sends what a wizard adds. If no reply comes, the backend may have stored it: the function
 * looks for it, and does so again before the next attempt.
 */
export function addingOnce() {
  /** Kept until the record is found or a later request succeeds: the backend may store it at any time. */
  let lost: { gathered: string; addition: Addition; failure: ServiceFailure } | undefined;
  /** By key, the data of the records that were found after a lost reply. */
  const stored = new Map<string, string>();

  async function isFound({ gathered, addition }: NonNullable<typeof lost>) {
    const found = await lookFor(addition.isStored, Boolean);
    if (found) stored.set(addition.key, gathered);
    return found;
  }

  return async ({ send, ...addition }: Request & Addition): Promise<ServiceResult> => {
    const gathered = JSON.stringify(addition.data);
    const isSame = () => stored.get(addition.key) === gathered;
    if (lost) {
      const found = await isFound(lost);
      if (found === undefined) return lost.failure;
      if (found) {
        lost = undefined;
        // With another key this would be another record. The user has to know of the first one before adding it.
        if (!isSame()) return storedBefore;
      }
    }
    if (stored.has(addition.key)) return isSame() ? succeeded : storedBefore;

    const result = await send();
    if (result.status === 'succeed') lost = undefined;
    if (result.status === 'succeed' || !result.mayExist) return result;
    lost = { gathered, addition, failure: { ...result, retryLooksFirst: true } };
    if (!(await isFound(lost))) return lost.failure;
    lost = undefined;
    return succeeded;
  };
}

type DeviceRequest = Request & {
  data: { deviceType: string; deviceName?: string; serialNo: string };
  /** What is added if it isn't the device itself. */
  addition?: Addition;
};

/**
 * The same for devices of a premise. The wizard hands the function from step to step, so a lost reply is remembered
 * while the user goes back and forth.
 * `listed` gives the premise's devices if the list has loaded: an older one may have the same name and serial number.
 */
export function addingDevices({ premiseId, customerId }: Place, listed: () => Device[] | undefined) {
  const add = addingOnce();
  const load = () => rows(_getPremiseDevices(premiseId, customerId));
  let earlier: Set<string> | undefined;

  return async ({ data, send, addition }: DeviceRequest): Promise<ServiceResult> => {
    if (addition) return add({ send, ...addition });

    const before = earlier ? undefined : (listed() ?? (await briefly(load(), 9000)));
    const known = (earlier ??= before && new Set(before.map(({ id }) => id)));
    if (!known) return notSent;

    const keyOf = (type = '', name = '', serial = '') => JSON.stringify([type, name.trim(), serial]);
    const key = keyOf(data.deviceType, data.deviceName, data.serialNo);
    const isStored = async () =>
      (await load())?.some(
        ({ id, type, name, serial }) => !known.has(id) && keyOf(type, name, serial) === key,
      );
    return add({ send, key, data: { ...data, deviceName: data.deviceName?.trim() }, isStored });
  };
}

export type AddOnce = ReturnType<typeof addingDevices>;
