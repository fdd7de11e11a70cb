import { tessaron } from './client';
import { call, confirmed } from './results';

/** A vehicle as the tracking provider knows it. */
export type MobileTrackingVehicle = {
  alias?: string;
  driverInfo?: string;
  /** The IMEI of the unit in the vehicle. */
  commId?: string;
  /** The phone number of the unit. */
  mobile?: number | string;
};

const isEmpty = (result: unknown) =>
  typeof result === 'object' ? Object.keys(result ?? {}).length === 0 : !result;

/** Ties the customer to an account at the provider. An answer without content means that there is no such account. */
export const _getMeridexAccountInfo = (account: { email: string; customer_id: string }) =>
  call<{ result?: unknown }>(() => tessaron.post('/integration/meridex/get_user_token', account), {
    label: '_getMeridexAccountInfo',
    accept: (body) => confirmed(body) && !isEmpty((body?.data as { result?: unknown })?.result),
  });

/** The vehicles of the account that the customer was last tied to. */
export const _getMobileDevices = (customer: { customer_id: string }) =>
  call<{ result?: MobileTrackingVehicle[] }>(
    () => tessaron.post('/integration/meridex/get_mobiles', customer),
    { label: '_getMobileDevices', accept: confirmed },
  );
