import type { GeocodedLocation, PremiseAddressPayload } from '@/core/backend/premises';
import { observable } from '@/core/observable';
import type { PremiseMapParams } from '../premiseFlow';
import { premiseSaver } from './savePremise';

/** What the geocoder says of a place, or what the stored address holds. */
export type LocationInfo = Partial<GeocodedLocation>;

export type AreaItem = { areaNo: number; areaName: string };
/** By number, from 1. */
export type AreaList = Record<number, AreaItem>;

export const numbered = (names: string[]): AreaList =>
  Object.fromEntries(names.map((areaName, index) => [index + 1, { areaNo: index + 1, areaName }]));

/** What the steps share and find again when they are left and entered once more. */
export const newDraft = ({ customerId, premise }: PremiseMapParams) => ({
  saver: premiseSaver(customerId, premise),
  /** Those of a stored premise have to be loaded first. */
  areas: observable<AreaList | undefined>(premise ? undefined : {}),
});

type Draft = ReturnType<typeof newDraft>;

export type PremiseFormParams = PremiseMapParams & { locationInfo: LocationInfo; draft: Draft };

export type PremiseAreasParams = {
  addressPayload: PremiseAddressPayload;
  premise: { id?: string; name: string; type: string; securityType: string };
  refreshCallback: () => void;
  draft: Draft;
};

export const premiseTemplate = { type: 'HOME', securityType: 'POLICE' };
