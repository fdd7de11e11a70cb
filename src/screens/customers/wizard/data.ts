import { homeCode } from '@/components/fields/phone';
import type { PricedPackage } from '@/core/backend/packages';
import type { StackRouteParams } from '@/core/navigation/screen';

/** What the general information step asks for. A new customer's form has only the first seven fields. */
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
  latitude?: number;
  longitude?: number;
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

/** The sections of a choice of packages, by their place in the record. */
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

/** What travels from step to step. A step passes a new record on and never changes the one it got. */
export type CustomerWizardData<Info = CustomerInfo> = { customerInfo: Info; packages: Packages };

export function withPackages<Info>(data: CustomerWizardData<Info>, section: number, chosen: PricedPackage[]) {
  const packages = data.packages.map((old, index) =>
    index === section ? { ...old, data: chosen } : old,
  ) as Packages;
  return { ...data, packages };
}

/** The customer list's reload travels along, so that the list follows what the wizard did. */
export type WizardParams = StackRouteParams & { refreshCallback: () => void };
export type StepParams<Info = CustomerInfo> = WizardParams & { data: CustomerWizardData<Info> };

/** A billing address needs a position; until it has one of its own it lies in the middle of Istanbul. */
export const defaultPosition = { latitude: 41.0082, longitude: 28.9784 };
