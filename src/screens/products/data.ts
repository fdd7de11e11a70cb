import type { ComponentType } from 'react';
import type { AddonPackage, DigitalProductPackage } from '@/core/backend/packages';
import type { Device } from '@/core/backend/records';
import type { ServiceFailure } from '@/core/backend/results';
import type { IconProps } from '@/core/icons/icon';
import type { Observable } from '@/core/observable';
import { Ostra365Svg } from './pictures/Ostra365Svg';

export type ProductPackage = AddonPackage & DigitalProductPackage;

/** The monitoring centres on offer. Their texts stand under their types. */
export const trackingCenters = [{ id: 0, type: 'ostra365', svg: Ostra365Svg }] as const;

export type TrackingCenter = { id: number; type: string; title: string; svg: ComponentType<IconProps> };

/** The camera that is recorded. */
export type DeviceInfo = { id: string; name: string; premiseName: string; deviceTypeName: string };

/** What travels from step to step; which of the fields are there depends on the product. */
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
  /** Loads the customer's subscriptions anew. */
  refreshCallback: () => void;
};

/** What a package became for the customer. */
export type Purchase = {
  /** Unknown until a reply names it. */
  id?: string;
  /** What came in place of such a reply. */
  fault?: ServiceFailure['error'];
  /** What the customer held of the package before, by id: anything else is this purchase. */
  earlier: string[];
  /** The devices that are tied to it already. */
  linked: Device[];
};

export type ProductWizardParams = ProductsWizardStartParams & {
  /** By the id of the package: a step that is left and entered again must not buy it once more. */
  purchases: Observable<Partial<Record<string, Purchase>>>;
};

/** Behind the step that offers packages there always is one. */
export type ChosenPackageParams = ProductWizardParams & {
  data: { selectedSubscriptionPackage: ProductPackage };
};
