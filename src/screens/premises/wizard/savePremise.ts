import { _getCustomerDetails } from '@/core/backend/customers';
import {
  _getCustomerPremises,
  _setAddress,
  _setAreas,
  _setPremiseWithLocation,
  _updateAddress,
  _updateAreas,
  _updatePremiseWithLocation,
  type PremiseAddressPayload,
  type PremisePayload,
} from '@/core/backend/premises';
import { connect } from '@/core/backend/query';
import type { Premise } from '@/core/backend/records';
import {
  defaultErrorText,
  record,
  recordOf,
  rows,
  type RecordResult,
  type ServiceFailure,
  type ServiceResult,
} from '@/core/backend/results';

type Stored = { status: 'succeed'; id: string } | ServiceFailure;
type Written = Promise<ServiceResult<RecordResult<{ id: string }>>>;

type Requests<Body> = {
  make: (body: Body) => Written;
  change: (id: string, body: Body) => Written;
  /** The id of what was made of a body though no reply said so; nothing at all when that can't be told. */
  find: (body: Body) => Promise<{ id?: string } | undefined>;
};

/** Makes a record once and changes it from then on, however often it is stored. */
function storeOnce<Body>(id: string | undefined, { make, change, find }: Requests<Body>) {
  let known = id;
  let lost: { body: Body; failure: ServiceFailure } | undefined;

  return async (body: Body): Promise<Stored> => {
    if (lost) {
      const found = await find(lost.body);
      if (!found) return lost.failure;
      known = found.id;
      lost = undefined;
    }
    const result = await (known ? change(known, body) : make(body));
    const written = recordOf(result)?.id;
    if (written) return { status: 'succeed', id: (known = written) };

    const failure: ServiceFailure =
      result.status === 'failed'
        ? result
        : { status: 'failed', error: { message: defaultErrorText, code: 404 }, mayExist: !known };
    if (failure.mayExist) lost = { body, failure };
    return failure;
  };
}

const said = ['type', 'name', 'city', 'district', 'zipCode', 'detail'] as const;

/** The address is no premise's yet, and is told from the customer's others by what it says. */
async function findAddress(customerId: string, body: PremiseAddressPayload) {
  const customer = await record(_getCustomerDetails(customerId));
  const premises = await rows(_getCustomerPremises(customerId));
  if (!customer || !premises) return undefined;
  return {
    id: customer.addresses?.find(
      (address) =>
        !premises.some(({ addressId }) => addressId === address.id) &&
        said.every((field) => (address[field] ?? '') === (body[field] ?? '')),
    )?.id,
  };
}

async function findPremise(customerId: string, { address }: PremisePayload) {
  const premises = await rows(_getCustomerPremises(customerId));
  return premises && { id: premises.find(({ addressId }) => addressId === address.connect.id)?.id };
}

/**
 * Stores an address, the premise there and its areas, in three calls that can each fail. It remembers what has been
 * stored: another try changes these records and makes only what is missing.
 */
export function premiseSaver(customerId: string, premise?: Premise) {
  const storeAddress = storeOnce<PremiseAddressPayload>(premise?.addressId, {
    make: _setAddress,
    change: _updateAddress,
    find: (body) => findAddress(customerId, body),
  });
  const storePremise = storeOnce<PremisePayload>(premise?.id, {
    make: _setPremiseWithLocation,
    change: _updatePremiseWithLocation,
    find: (body) => findPremise(customerId, body),
  });
  let mayHaveAreas = premise !== undefined;

  return {
    async savePremise(address: PremiseAddressPayload, values: Omit<PremisePayload, 'customer' | 'address'>) {
      const place = await storeAddress(address);
      if (place.status === 'failed') return place;
      return storePremise({ ...values, customer: address.customer, address: connect(place.id) });
    },

    async saveAreas(premiseId: string, names: string[]) {
      const place = connect(premiseId);
      const areas = names.map((name) => ({ name, status: 'ACTIVE' as const, premise: place }));
      // An update changes the areas in their order and adds what is left over.
      const result = await (mayHaveAreas ? _updateAreas(areas) : _setAreas(areas));
      if (result.status === 'failed' && result.unanswered) mayHaveAreas = true;
      return result;
    },
  };
}
