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
import type { Address, Area, Premise } from '@/core/backend/records';
import { idOf, mapData, record, rows } from '@/core/backend/results';
import { positionOf } from '@/core/position';

/**
 * A text to compare what is stored with what the user has entered. Missing fields are empty in the form, and the backend
 * may write a post code as a number.
 */
const asText = (...values: unknown[]) => JSON.stringify(values.map((value) => String(value ?? '')));

type EnteredAddress = Pick<
  Address,
  'type' | 'name' | 'city' | 'district' | 'zipCode' | 'detail' | 'latitude' | 'longitude'
>;

const textsOf = ({ type, name, city, district, zipCode, detail }: EnteredAddress) =>
  asText(type, name, city, district, zipCode, detail);

/** The backend may round the position. */
const contentOfAddress = (address: EnteredAddress, countryId?: string) => {
  const position = positionOf(address);
  return textsOf(address) + asText(position?.latitude.toFixed(5), position?.longitude.toFixed(5), countryId);
};

const contentOfPremise = ({ name, type, securityType }: Pick<Premise, 'name' | 'type' | 'securityType'>) =>
  asText(name, type, securityType);

/** The backend gives the areas in any order. */
const contentOfAreas = (areas: Pick<Area, 'name'>[]) => asText(...areas.map(({ name }) => name).sort());

/** Finds the customer's addresses that belong to no premise yet and have the same texts. */
async function findAddresses(customerId: string, entered: EnteredAddress) {
  const [customer, premises] = await Promise.all([
    record(_getCustomerDetails(customerId)),
    rows(_getCustomerPremises(customerId)),
  ]);
  if (!customer || !premises) return undefined;
  return (customer.addresses ?? [])
    .filter(({ id }) => !premises.some(({ addressId }) => addressId === id))
    .filter((address) => textsOf(address) === textsOf(entered))
    .map((address) => ({ id: address.id, content: contentOfAddress(address, address.countryId) }));
}

async function findPremises(customerId: string, addressId: string) {
  const premises = await rows(_getCustomerPremises(customerId));
  return premises
    ?.filter((premise) => premise.addressId === addressId)
    .map((premise) => ({ id: premise.id, content: contentOfPremise(premise) }));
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
      content: contentOfAddress(body, body.country.connect.id),
      send: () => idOf(_setAddress(body)),
      search: () => findAddresses(customerId, body),
      onFound: ({ id }) => update(id),
    });
  };

  const storePremise = (addressId: string, values: Omit<PremisePayload, 'address'>) => {
    const body = { ...values, address: connect(addressId) };
    const update = (id: string) => idOf(_updatePremiseWithLocation(id, body));
    if (premise) return update(premise.id);
    return createOnce('premise', {
      content: contentOfPremise(values),
      send: () => idOf(_setPremiseWithLocation(body)),
      search: () => findPremises(customerId, addressId),
      onFound: ({ id }) => update(id),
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
      // The backend renames the stored areas and adds the missing ones.
      const update = () => mapData(_updateAreas(areas), () => premiseId);
      if (premise) return update();
      // A colleague may delete the premise meanwhile. The one that replaces it has no areas yet.
      return createOnce(`areas of ${premiseId}`, {
        content: contentOfAreas(areas),
        send: () => mapData(_setAreas(areas), () => premiseId),
        search: async () => {
          const stored = await rows(_getPremiseAreas({ premiseId, customerId }));
          return stored && (stored.length > 0 ? [{ id: premiseId, content: contentOfAreas(stored) }] : []);
        },
        onFound: update,
      });
    },
  };
}
