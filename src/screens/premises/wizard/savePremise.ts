import { creatingOnce } from '@/core/backend/creatingOnce';
import { _getCustomerDetails } from '@/core/backend/customers';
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
import { idOf, mapData, record, rows } from '@/core/backend/results';

const comparedFields = ['type', 'name', 'city', 'district', 'zipCode', 'detail'] as const;

/** Finds the customer's addresses that belong to no premise yet and have the same content. */
async function findAddress(customerId: string, body: PremiseAddressPayload) {
  const [customer, premises] = await Promise.all([
    record(_getCustomerDetails(customerId)),
    rows(_getCustomerPremises(customerId)),
  ]);
  if (!customer || !premises) return undefined;
  return (customer.addresses ?? [])
    .filter(
      (address) =>
        !premises.some(({ addressId }) => addressId === address.id) &&
        comparedFields.every((field) => (address[field] ?? '') === (body[field] ?? '')),
    )
    .map(({ id }) => id);
}

async function findPremise(customerId: string, addressId: string) {
  const premises = await rows(_getCustomerPremises(customerId));
  return premises?.filter((premise) => premise.addressId === addressId).map(({ id }) => id);
}

/**
 * Stores an address, its premise and the areas, in three requests that can each fail. A retry updates the records that
 * have been stored and creates only the missing ones.
 */
export function premiseSaver(customerId: string, premise?: Premise) {
  const createOnce = creatingOnce();

  const storeAddress = (body: PremiseAddressPayload) => {
    const update = (id: string) => idOf(_updateAddress(id, body));
    if (premise?.addressId) return update(premise.addressId);
    return createOnce('address', {
      send: () => idOf(_setAddress(body)),
      search: () => findAddress(customerId, body),
      onFound: update,
    });
  };

  const storePremise = (addressId: string, values: Omit<PremisePayload, 'address'>) => {
    const body = { ...values, address: connect(addressId) };
    const update = (id: string) => idOf(_updatePremiseWithLocation(id, body));
    if (premise) return update(premise.id);
    return createOnce('premise', {
      send: () => idOf(_setPremiseWithLocation(body)),
      search: () => findPremise(customerId, addressId),
      onFound: update,
    });
  };

  return {
    async savePremise(address: PremiseAddressPayload, values: Omit<PremisePayload, 'customer' | 'address'>) {
      const place = await storeAddress(address);
      return place.status === 'failed'
        ? place
        : storePremise(place.data, { ...values, customer: address.customer });
    },

    saveAreas(premiseId: string, names: string[]) {
      const areas = names.map((name) => ({ name, status: 'ACTIVE' as const, premise: connect(premiseId) }));
      // Renames the stored areas in their order and adds the remaining ones.
      const update = () => mapData(_updateAreas(areas), () => premiseId);
      if (premise) return update();
      // A colleague may delete the premise meanwhile. The one that replaces it has no areas yet.
      return createOnce(`areas of ${premiseId}`, {
        send: () => mapData(_setAreas(areas), () => premiseId),
        search: async () => (await rows(_getPremiseAreas({ premiseId, customerId })))?.map(({ id }) => id),
        onFound: update,
      });
    },
  };
}
