import type { BillingAddress } from '@/core/backend/account';

/** What the account page shows, in its order; each value stands under the name of its label. */
export function formatAccountInfo(address: BillingAddress) {
  const { integrator = {}, detail = '', district = '', city = '', country } = address;
  const street = `${detail} ${detail.trim() && '/ '}`;
  return {
    companyName: integrator.name,
    companyAlias: integrator.title,
    email: integrator.email,
    phone: integrator.phoneNumber,
    address: `${street}${district} ${city} ${country?.name ?? ''}`,
    postCode: address.zipCode,
    taxAdministration: address.taxOffice,
    taxNo: address.taxNumber,
  };
}
