import type { GeocodedLocation, PremiseAddressPayload } from '@/core/backend/premises';
import type { Premise } from '@/core/backend/records';
import { observable } from '@/core/observable';
import type { Position } from '@/platform/position';
import { premiseSaver } from './savePremise';

/** The premise is given if it is edited. */
export type PremiseMapParams = { customerId: string; premise?: Premise };

/** The geocoder's address of a point, or the stored one. */
export type LocationInfo = Partial<GeocodedLocation & Position>;

export type AreaItem = { areaNo: number; areaName: string };
/** The areas by their number, which starts at 1. */
export type AreaList = Record<number, AreaItem>;

export const numbered = (names: string[]): AreaList =>
  Object.fromEntries(names.map((areaName, index) => [index + 1, { areaNo: index + 1, areaName }]));

/** State that the steps share, kept while the user goes back and forth. */
export const newDraft = ({ customerId, premise }: PremiseMapParams) => ({
  saver: premiseSaver(customerId, premise),
  /** Undefined until the areas of a stored premise are loaded. */
  areas: observable<AreaList | undefined>(premise ? undefined : {}),
});

type Draft = ReturnType<typeof newDraft>;

export type PremiseFormParams = PremiseMapParams & { locationInfo: LocationInfo; draft: Draft };

export type PremiseAreasParams = {
  addressPayload: PremiseAddressPayload;
  premise: { id?: string; name: string; type: string; securityType: string };
  draft: Draft;
};

export const premiseTemplate = { type: 'HOME', securityType: 'POLICE' };
