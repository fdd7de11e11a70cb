import type { BillingAddress } from '@/core/backend/account';

/** The values of the account page in their order. The keys are the names of their labels. */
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
