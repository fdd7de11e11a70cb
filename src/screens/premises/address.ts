import type { Address } from '@/core/backend/records';

const before = (text = '') => (text.trim() ? `${text} / ` : text);

/** The lines of a premise's card. A premise without address has empty ones. */
export const formatDistrictCity = ({ district, city = '' }: Partial<Address> = {}) =>
  `${before(district)}${city}`;

export const formatPremiseAddress = ({ detail, country, zipCode = '' }: Partial<Address> = {}) =>
  `${before(detail)}${country?.name ?? ''} ${zipCode}`;
