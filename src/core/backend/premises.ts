/*
 * Reads and writes a customer's premises with their addresses and areas, and looks up countries
 * and map locations. Reads of premises and areas are limited by a scope of customer and premise,
 * which `query` refuses to send with an empty id. Writes go through `make`, `change` or `remove`,
 * and those that alter what a list of premises or areas shows are also wrapped in a counter that
 * observers can follow.
 */
import { observable } from '@/core/observable';
import type { Coordinates } from '@/core/position';
import { tessaron } from './client';
import { countedBy } from './counted';
import { newest, ofCustomer, query, under, type Connection } from './query';
import type { Area, Country, Premise } from './records';
import { call, create, remove, type QueryResult, type RecordResult } from './results';

export type Place = { premiseId: string; customerId: string };

export type PremisePayload = {
  name: string;
  type: string;
  securityType: string;
  /**
   * Links to records that exist already, so the address has to be created first and its id put
   * here.
   */
  customer: Connection;
  address: Connection;
};

/** An update doesn't change the fields that it leaves out. */
export type PremiseAddressPayload = {
  name: string;
  city?: string;
  district?: string;
  type: 'LOCATION';
  zipCode?: string;
  latitude?: number;
  longitude?: number;
  detail?: string;
  customer: Connection;
  country: Connection;
};

export type AreaPayload = { name: string; status: 'ACTIVE'; premise: Connection };

type Written = RecordResult<{ id: string }>;
/**
 * The two differ when the outcome is unknown. After a 503, `make` reports `unanswered:
 * 'creation'`, since another try may add a second record, while `change` reports `'change'`, which
 * can be repeated without harm.
 */
const make = (path: string, body: object) => create<Written>(path, body);
const change = (path: string, body: object) => call<Written>(() => tessaron.patch(path, body));

export const _getCustomerPremises = (customerId: string) =>
  query<QueryResult<Premise>>('QORDA', 'PREMISE', {
    ...ofCustomer(customerId),
    ...newest,
    report: false,
    include: { address: { include: { country: true } }, customer: true, _count: true },
  });

export const _getPremiseDetails = ({ premiseId, customerId }: Place) =>
  query<QueryResult<Premise>>('QORDA', 'PREMISE', {
    ...under(customerId, premiseId),
    include: { address: { include: { country: true } } },
  });

/** Increases with every change of a premise or its address. */
export const premiseChanges = observable(0);
const counted = countedBy(premiseChanges);
/** Increases with every change of an area. */
export const areaChanges = observable(0);
const countedAsArea = countedBy(areaChanges);

export const _setPremiseWithLocation = (body: PremisePayload) => counted(make('/premises', body));
export const _updatePremiseWithLocation = (premiseId: string, body: PremisePayload) =>
  counted(change(`/premises/${premiseId}`, body));
/**
 * A 404 counts as success here, because `remove` takes it to mean that the record is gone already.
 */
export const _deletePremise = ({ premiseId }: { premiseId: string }) =>
  counted(remove(`/premises/${premiseId}`));

/**
 * Not counted: a new address appears on a premise only when the premise is written with a link to
 * it, and that write is counted.
 */
export const _setAddress = (body: PremiseAddressPayload) => make('/addresses', body);
export const _updateAddress = (addressId: string, body: PremiseAddressPayload) =>
  counted(change(`/addresses/${addressId}`, body));

/**
 * With 'every premise' as `premiseId`, `under` leaves the id out of the premise link, and the
 * scope covers all premises of the customer.
 */
export const _getPremiseAreas = ({ premiseId, customerId }: Place) =>
  query<QueryResult<Area>>('QORDA', 'AREA', under(customerId, premiseId));
export const _setArea = ({ payload }: { payload: AreaPayload }) => countedAsArea(make('/areas', payload));
export const _updateArea = ({ areaId, payload }: { areaId: string; payload: AreaPayload }) =>
  countedAsArea(change(`/areas/${areaId}`, payload));
export const _deleteArea = ({ areaId }: { areaId: string }) => countedAsArea(remove(`/areas/${areaId}`));
/**
 * One request for the whole list, so a lost reply leaves all of its areas in doubt, not just one.
 */
export const _setAreas = (areas: AreaPayload[]) => countedAsArea(create('/areas/multiple', { areas }));
export const _updateAreas = (areas: AreaPayload[]) =>
  countedAsArea(call(() => tessaron.patch('/areas/multiple', { areas })));

/**
 * Both lookups give the same rows; the caller reads from the row whichever of id and name it
 * lacks.
 */
const countries = (where: { id: string } | { name: string }) =>
  query<QueryResult<Country>>('QORDA', 'COUNTRY', { where, include: { _count: true } });
export const _getCountryId = ({ countryName }: { countryName: string }) => countries({ name: countryName });
export const _getCountryName = ({ countryId }: { countryId: string }) => countries({ id: countryId });

export type Suggestion = Coordinates & { name: string };
export type GeocodedLocation = Coordinates & {
  resaddress: string;
  city: string;
  district: string;
  /**
   * May be a number, whereas `PremiseAddressPayload` takes only text, so convert it before saving
   * an address.
   */
  zipCode: number | string;
};

/**
 * The reply holds a plain list without a count, so read it with `contentOf` and not `rowsOf`.
 */
export const _getSuggestions = (keyword: string) =>
  call<{ result: Suggestion[] }>(() =>
    tessaron.post('/geocode/suggestions', { keyword, latitude: 0, longitude: 0 }),
  );
export const _getSelectedLocationDetails = ({
  latitude,
  longitude,
}: {
  latitude: number;
  longitude: number;
}) => call<{ result: GeocodedLocation }>(() => tessaron.get(`/geocode/${latitude}/${longitude}`));

// The application doesn't use the functions below yet.

export const _setPremise = ({ payload }: { payload: object }) => make('/premises', payload);

export const _updatePremise = ({ premiseId, payload }: { premiseId: string; payload: object }) =>
  change(`/premises/${premiseId}`, payload);

/**
 * Despite the plural it posts one body, to the same path as `_setAddress`.
 */
export const _setAddresses = ({ addressPayload }: { addressPayload: object }) =>
  make('/addresses', addressPayload);
