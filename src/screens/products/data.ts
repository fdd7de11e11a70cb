import type { ComponentType } from 'react';
import type { AddonPackage, DigitalProductPackage } from '@/core/backend/packages';
import type { Device } from '@/core/backend/records';
import type { IconProps } from '@/core/icons/icon';
import { Ostra365Svg } from './pictures/Ostra365Svg';
import type { Purchases } from './purchases';

export type ProductPackage = AddonPackage & DigitalProductPackage;

/** The monitoring centres on offer. `type` is also the key of their texts. */
export const trackingCenters = [{ type: 'ostra365', svg: Ostra365Svg }] as const;

export type TrackingCenter = { type: string; title: string; svg: ComponentType<IconProps> };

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

export type ProductsWizardStartParams = { data: ProductWizardData };

export type ProductWizardParams = ProductsWizardStartParams & {
  /** Kept outside the steps, so that going back and forth doesn't buy a package twice. */
  purchases: Purchases;
};

/** For the steps after the choice of a package. */
export type ChosenPackageParams = ProductWizardParams & {
  data: { selectedSubscriptionPackage: ProductPackage };
};
