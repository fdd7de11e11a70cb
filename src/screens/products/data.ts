import type { ComponentType } from 'react';
import type { AddonPackage, DigitalProductPackage } from '@/core/backend/packages';
import type { Device } from '@/core/backend/records';
import type { ServiceFailure } from '@/core/backend/results';
import type { IconProps } from '@/core/icons/icon';
import type { Observable } from '@/core/observable';
import { Ostra365Svg } from './pictures/Ostra365Svg';

export type ProductPackage = AddonPackage & DigitalProductPackage;

/** The monitoring centres on offer. `type` is also the key of their texts. */
export const trackingCenters = [{ id: 0, type: 'ostra365', svg: Ostra365Svg }] as const;

export type TrackingCenter = { id: number; type: string; title: string; svg: ComponentType<IconProps> };

/** The camera that is recorded. */
export type DeviceInfo = { id: string; name: string; premiseName: string; deviceTypeName: string };

/** The data that each step passes to the next. Which fields are set depends on the product. */
export type ProductWizardData = {
  customerId: string;
  customerName?: string;
  selectedTrackingCenter?: TrackingCenter;
  selectedSubscriptionPackage?: ProductPackage;
  deviceInfo?: DeviceInfo;
  describedDevices?: Device[];
};

export type ProductsWizardStartParams = {
  data: ProductWizardData;
  /** Reloads the customer's subscriptions. */
  refreshCallback: () => void;
};

/** The state of a package's purchase, kept for the next attempt. */
export type Purchase = {
  /** Unknown until the backend has confirmed the purchase. */
  id?: string;
  /** The error that came instead of the confirmation. */
  fault?: ServiceFailure['error'];
  /** The ids of the customer's earlier purchases of this package: any other one is this purchase. */
  earlier: string[];
  /** The devices that are already linked to it. */
  linked: Device[];
};

export type ProductWizardParams = ProductsWizardStartParams & {
  /** By package id. Kept outside the steps, so that going back and forth doesn't buy a package twice. */
  purchases: Observable<Partial<Record<string, Purchase>>>;
};

/** For the steps after the choice of a package. */
export type ChosenPackageParams = ProductWizardParams & {
  data: { selectedSubscriptionPackage: ProductPackage };
};
