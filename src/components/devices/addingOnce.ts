import { _getPremiseDevices } from '@/core/backend/devices';
import type { Place } from '@/core/backend/premises';
import type { Device } from '@/core/backend/records';
import { rows, type ServiceFailure, type ServiceResult } from '@/core/backend/results';

/** Whether the backend has stored what was sent, or undefined when it can't be asked. */
export type IsStored = () => Promise<boolean | undefined>;

type Attempt = {
  /** Everything that the wizard's steps have gathered. */
  data: { deviceType: string; serialNo: string };
  send: () => Promise<ServiceResult>;
  /** By default, looks for the new device in the premise. */
  isStored?: IsStored;
};

const stored: ServiceResult = { status: 'succeed', data: {} };

/**
 * Returns a function that sends what a device wizard adds. If no reply comes, the backend may have stored it: the
 * function looks for it at once, and again before the next attempt. The wizard hands the function from step to step, so
 * a lost reply is remembered while the user goes back and forth.
 * `earlier` gives the devices that the premise had before: one of them may have the same type and serial number.
 */
export function addingOnce({ premiseId, customerId }: Place, earlier: () => Device[] | undefined) {
  let lost: { gathered: string; failure: ServiceFailure; isStored: IsStored } | undefined;

  const isAdded = async ({ deviceType, serialNo }: Attempt['data']) => {
    const devices = await rows(_getPremiseDevices(premiseId, customerId));
    const known = new Set(earlier()?.map(({ id }) => id));
    return devices?.some(
      ({ id, type, serial }) => type === deviceType && serial === serialNo && !known.has(id),
    );
  };

  return async ({ data, send, isStored = () => isAdded(data) }: Attempt): Promise<ServiceResult> => {
    const gathered = JSON.stringify(data);
    if (lost) {
      const { failure } = lost;
      const found = await lost.isStored();
      if (found === undefined) return failure;
      if (found && lost.gathered === gathered) return stored;
      if (found) {
        // The user has changed something since. Only the list shows what was stored, so the failure leads there.
        lost = undefined;
        return { ...failure, retryLooksFirst: false };
      }
    }

    const result = await send();
    if (result.status === 'succeed' || !result.mayExist) return result;
    const failure = { ...result, retryLooksFirst: true };
    lost = { gathered, failure, isStored };
    const found = await isStored();
    if (found) return stored;
    return found === undefined ? failure : { ...failure, mayExist: false };
  };
}

export type AddOnce = ReturnType<typeof addingOnce>;
