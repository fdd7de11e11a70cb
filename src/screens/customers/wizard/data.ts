import { homeCode } from '@/components/fields/phone';
import type { PricedPackage } from '@/core/backend/packages';
import type { StackRouteParams } from '@/core/navigation/screen';

/** The form of a new customer. */
export type CustomerInfo = {
  firstName: string;
  lastName: string;
  title: string;
  accountType: string;
  email: string;
  phoneNumber: string;
  phoneCode: string;
};

/** The form of an existing customer, with its billing address. */
export type CustomerEditInfo = CustomerInfo & {
  id: string;
  currency: string;
  timezone: string;
  language: string;
  name: string;
  city: string;
  district: string;
  detail: string;
  zipCode: string;
  taxOffice: string;
  taxNumber: string;
  country: string;
  countryId: string;
  addressId: string;
  latitude?: number | string;
  longitude?: number | string;
};

export const customerInfoTemplate: CustomerInfo = {
  firstName: '',
  lastName: '',
  title: '',
  accountType: '',
  email: '',
  phoneNumber: '',
  phoneCode: homeCode,
};

/** The indexes of the sections in `packages`. */
export const base = 0;
export const addons = 1;
export const digital = 2;

export type PackageSection = { title: string; data: PricedPackage[] };
type Packages = [base: PackageSection, addons: PackageSection, digital: PackageSection];

/** The titles are the same in every language. */
export const packagesDataTemplate: Packages = [
  { title: 'Korvane Abonelik Paketi', data: [] },
  { title: 'Eklenti Paketleri', data: [] },
  { title: 'Dijital Ürünler', data: [] },
];

/** The data that each step passes to the next. A step never modifies it, but passes a changed copy. */
export type CustomerWizardData<Info = CustomerInfo> = { customerInfo: Info; packages: Packages };

export function withPackages<Info>(data: CustomerWizardData<Info>, section: number, chosen: PricedPackage[]) {
  const packages = data.packages.map((old, index) =>
    index === section ? { ...old, data: chosen } : old,
  ) as Packages;
  return { ...data, packages };
}

/** `refreshCallback` reloads the customer list after the wizard has stored something. */
export type WizardParams = StackRouteParams & { refreshCallback: () => void };
export type StepParams<Info = CustomerInfo> = WizardParams & { data: CustomerWizardData<Info> };

/** The centre of Istanbul, for billing addresses without a position: they must be sent with one. */
export const defaultPosition = { latitude: 41.0082, longitude: 28.9784 };
