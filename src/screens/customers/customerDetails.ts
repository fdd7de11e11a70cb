import type { Address, Customer } from '@/core/backend/records';
import type { TextTable } from '@/texts/texts';

type Label = Exclude<
  keyof TextTable['ScreenCustomers']['ScreenCustomerDetails'],
  'ScreenCustomerPremises' | 'ScreenCustomerSubscriptions'
>;

export const billingAddress = ({ addresses = [] }: Partial<Customer>) =>
  addresses.find(({ type }) => type?.toUpperCase() === 'BILLING');

/** District / city country zip code, of which any may be missing. */
function composedAddress({ district, city, country, zipCode }: Partial<Address>) {
  const place = [city, country?.name, zipCode].filter(Boolean).join(' ');
  return [district, place].filter(Boolean).join(' / ');
}

/** The rows of a customer's details: the key of the label, and the value as stored. */
export function formatCustomerDetails(customer: Partial<Customer>): [Label, string | undefined][] {
  const { title, name, owner, currency } = customer;
  const billing: Partial<Address> = billingAddress(customer) ?? {};
  return [
    ['accountName', title],
    ['userFullname', name],
    ['telephone', owner?.phoneNumber],
    ['eMail', owner?.email],
    ['addressName', billing.name],
    ['address', composedAddress(billing)],
    ['taxAdministration', billing.taxOffice],
    ['taxNumber', billing.taxNumber],
    ['language', owner?.language],
    ['currency', currency],
    ['timePeriod', owner?.timezone],
  ];
}
