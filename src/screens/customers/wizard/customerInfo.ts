/*
 * Loads what editing a customer needs and flattens the nested records into the wizard's form. The
 * customer comes first, because its billing address supplies the country id for the next request;
 * the country and the subscriptions are then requested together. Callers must tell three results
 * apart: the data, an array of missing records, and undefined.
 */
import { splitPhone } from '@/components/fields/phone';
import { _getCustomerDetails } from '@/core/backend/customers';
import { _getCustomerKorvaneSubscription, type SubscriptionPackage } from '@/core/backend/packages';
import { _getCountryName } from '@/core/backend/premises';
import type { Address, Customer } from '@/core/backend/records';
import { isGone, recordOf, rows } from '@/core/backend/results';
import { billingAddress } from '../customerDetails';
import type { CustomerEditInfo } from './data';

/** The edit form of a stored customer. The last word of the owner's name becomes the last name. */
export function formatCustomerInfo(customer: Customer, billing: Address, country: string): CustomerEditInfo {
  // The default covers undefined, not null; `loadCustomerToEdit` turns away customers without an
  // owner before it calls this.
  const { owner = {} } = customer;
  const name = (owner.name ?? '').trim();
  // A single word gives -1. `Math.max` then makes the first name empty, where `slice(0, -1)` would
  // cut off just the last letter, and `slice(0)` puts the whole word into the last name.
  const lastBlank = name.lastIndexOf(' ');
  const text = (value?: string | null) => value ?? '';

  return {
    id: customer.id,
    title: text(customer.title),
    currency: text(customer.currency),
    accountType: text(customer.type),
    firstName: name.slice(0, Math.max(lastBlank, 0)).trim(),
    lastName: name.slice(lastBlank + 1),
    email: text(owner.email),
    ...splitPhone(text(owner.phoneNumber)),
    timezone: text(owner.timezone),
    language: text(owner.language),
    addressId: billing.id,
    name: text(billing.name),
    city: text(billing.city),
    district: text(billing.district),
    detail: text(billing.detail),
    zipCode: text(billing.zipCode),
    taxOffice: text(billing.taxOffice),
    taxNumber: text(billing.taxNumber),
    country,
    countryId: text(billing.countryId),
    latitude: billing.latitude,
    longitude: billing.longitude,
  };
}

/** Records that an edit requires, but that the form can't create. */
export type Missing = 'customer' | 'owner' | 'billingAddress' | 'billingCountry';

export type CustomerToEdit = { customerInfo: CustomerEditInfo; currentPackage?: SubscriptionPackage };

/** Loads the data of the edit wizard, or the list of missing records. Gives nothing if a request failed. */
export async function loadCustomerToEdit(id: string): Promise<CustomerToEdit | Missing[] | undefined> {
  const details = await _getCustomerDetails(id);
  // Checked before the record is read, so that a customer that is gone counts as missing and not
  // as a failed request.
  if (isGone(details)) return ['customer'];
  const customer = recordOf(details);
  if (!customer) return undefined;
  const billing = billingAddress(customer);
  if (!billing || !customer.owner)
    return [...(customer.owner ? [] : ['owner' as const]), ...(billing ? [] : ['billingAddress' as const])];

  // Without a country id nothing is requested, and the empty list is reported as `billingCountry`
  // below.
  const [countries, subscriptions] = await Promise.all([
    billing.countryId ? rows(_getCountryName({ countryId: billing.countryId })) : [],
    rows(_getCustomerKorvaneSubscription({ customerId: id })),
  ]);
  // An empty list passes here: having no subscription is allowed and leaves `currentPackage`
  // undefined.
  if (!countries || !subscriptions) return undefined;
  if (countries.length === 0) return ['billingCountry'];
  return {
    customerInfo: formatCustomerInfo(customer, billing, countries[0].name ?? ''),
    currentPackage: subscriptions[0]?.subscriptionPackage,
  };
}
