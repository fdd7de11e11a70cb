import { _getCustomerDetails } from '@/core/backend/customers';
import { lookFor } from '@/core/backend/lookFor';
import {
  _getCustomerPremises,
  _getPremiseAreas,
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
  isGone,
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
  /** Looks for a record whose creation got no reply. Gives no id if there is none, and nothing if the search fails. */
  find: (body: Body) => Promise<{ id?: string } | undefined>;
};

/** Creates a record the first time it is stored, and updates it from then on. */
function storeOnce<Body>(id: string | undefined, { make, change, find }: Requests<Body>) {
  let known = id;
  /** Kept until the record is found or a later request succeeds: the backend may store it at any time. */
  let lost: { body: Body; failure: ServiceFailure } | undefined;

  return async (body: Body): Promise<Stored> => {
    if (lost) {
      const { body: sent, failure } = lost;
      const found = await lookFor(
        () => find(sent),
        (answer) => !!answer.id,
      );
      if (!found) return failure;
      known = found.id;
      if (known) lost = undefined;
    }
    let result = await (known ? change(known, body) : make(body));
    // The list shows a new premise before its areas are stored, so a colleague may have deleted it.
    if (!id && known && isGone(result)) {
      known = undefined;
      result = await make(body);
    }
    const written = recordOf(result)?.id;
    if (written) {
      lost = undefined;
      return { status: 'succeed', id: (known = written) };
    }

    const failure: ServiceFailure =
      result.status === 'failed'
        ? result
        : { status: 'failed', error: { message: defaultErrorText, code: 404 }, mayExist: !known };
    if (failure.mayExist) lost = { body, failure };
    return failure;
  };
}

const comparedFields = ['type', 'name', 'city', 'district', 'zipCode', 'detail'] as const;

/** Finds the customer's address that belongs to no premise yet and has the same content. */
async function findAddress(customerId: string, body: PremiseAddressPayload) {
  const customer = await record(_getCustomerDetails(customerId));
  const premises = await rows(_getCustomerPremises(customerId));
  if (!customer || !premises) return undefined;
  return {
    id: customer.addresses?.find(
      (address) =>
        !premises.some(({ addressId }) => addressId === address.id) &&
        comparedFields.every((field) => (address[field] ?? '') === (body[field] ?? '')),
    )?.id,
  };
}

async function findPremise(customerId: string, { address }: PremisePayload) {
  const premises = await rows(_getCustomerPremises(customerId));
  return premises && { id: premises.find(({ addressId }) => addressId === address.connect.id)?.id };
}

/**
 * Stores an address, its premise and the areas, in three requests that can each fail. A retry updates the records that
 * have been stored and creates only the missing ones.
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
  let hasAreas = premise !== undefined;
  /** The failure of a request without a reply, until its areas are found: the backend may store them at any time. */
  let lostAreas: ServiceFailure | undefined;

  return {
    async savePremise(address: PremiseAddressPayload, values: Omit<PremisePayload, 'customer' | 'address'>) {
      const place = await storeAddress(address);
      if (place.status === 'failed') return place;
      return storePremise({ ...values, customer: address.customer, address: connect(place.id) });
    },

    async saveAreas(premiseId: string, names: string[]) {
      if (lostAreas) {
        const found = await lookFor(
          () => rows(_getPremiseAreas({ premiseId, customerId })),
          (areas) => areas.length > 0,
        );
        if (!found) return lostAreas;
        hasAreas = found.length > 0;
        if (hasAreas) lostAreas = undefined;
      }
      const place = connect(premiseId);
      const areas = names.map((name) => ({ name, status: 'ACTIVE' as const, premise: place }));
      // An update renames the stored areas in their order and adds the remaining ones.
      const result = await (hasAreas ? _updateAreas(areas) : _setAreas(areas));
      if (result.status === 'failed' && result.mayExist) lostAreas = result;
      return result;
    },
  };
}
