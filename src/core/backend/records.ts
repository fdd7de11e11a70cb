/**
 * The backend's records, with the fields that the application reads. Dates are ISO texts. Any field but the id can be
 * missing.
 */
export type Country = { id: string; name?: string };

export type Address = {
  id: string;
  type?: string;
  name?: string;
  city?: string;
  district?: string;
  detail?: string;
  zipCode?: string;
  taxOffice?: string;
  taxNumber?: string;
  countryId?: string;
  country?: Country;
  latitude?: number;
  longitude?: number;
};

export type CustomerOwner = {
  id?: string;
  name?: string;
  email?: string;
  phoneNumber?: string;
  language?: string;
  timezone?: string;
};

export type Customer = {
  id: string;
  name?: string;
  title?: string;
  type?: string;
  currency?: string;
  ownerId?: string;
  integratorId?: string;
  owner?: CustomerOwner;
  integrator?: { id: string };
  addresses?: Address[];
  createdAt?: string;
};

export type Premise = {
  id: string;
  name?: string;
  type?: string;
  securityType?: string;
  address?: Address;
  customer?: Customer;
  customerId?: string;
  _count?: Record<string, number>;
};

export type Area = { id: string; name?: string; status?: string; premiseId?: string };

export type Device = {
  id: string;
  name?: string;
  type?: string;
  vendor?: string;
  model?: string;
  serial?: string;
  status?: string;
  config?: Record<string, any>;
  accessories?: unknown[];
  premise?: Premise;
  lastSignalDate?: string;
  createdAt?: string;
};

export type PremiseDocument = {
  id: string;
  name?: string;
  description?: string;
  premise?: Premise;
  user?: { name?: string };
  createdAt?: string;
};
