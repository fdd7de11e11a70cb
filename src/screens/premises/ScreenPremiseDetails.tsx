/*
 * Shows a premise on two pages, one with its details as rows of fields and one with its position
 * on a map. Both pages hang on the same load, so they share its state and its failure text. That
 * load holds the record from the route as its first data, and asks the backend with the ids of
 * that record.
 */
import { DetailTab } from '@/components/details/DetailTab';
import { FieldRows } from '@/components/details/FieldRows';
import { Loaded } from '@/components/loading/Loaded';
import { useLoad } from '@/components/loading/useLoad';
import { PlacePages } from '@/components/map/PlacePages';
import { PositionMap } from '@/components/map/PositionMap';
import { _getPremiseDetails } from '@/core/backend/premises';
import type { Premise } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { premiseDetails } from '@/texts/sections';
import { textFor, useTexts } from '@/texts/texts';
import { formatPremiseAddress } from './address';

export function ScreenPremiseDetails({ route }: ScreenProps<DetailParams<Premise>>) {
  const texts = useTexts(premiseDetails);
  const { payload } = route.params.topComponentData;
  // The type is partial because `loadPremise` answers `{}` for a premise that is gone. Any field
  // read from the data may therefore be undefined.
  const details = useLoad<Partial<Premise>>(() => loadPremise(payload), { held: payload });
  // The empty object lets the fields be taken apart even while there is no data; the rows then get
  // undefined values.
  const { type, name, securityType, address } = details.data ?? {};
  const failure = 'Mekan Detaylarına Ulaşılamadı.';

  return (
    <PlacePages
      texts={texts}
      detail={
        <DetailTab load={details} failure={failure}>
          <FieldRows
            rows={[
              { label: texts.addressType.title, value: textFor(texts.addressType.options, type) },
              { label: texts.addressName, value: name },
              {
                label: texts.lawEnforcementAgency.title,
                value: textFor(texts.lawEnforcementAgency.options, securityType),
              },
              { label: texts.address, value: formatPremiseAddress(address) },
              { label: texts.postCode, value: address?.zipCode },
              { label: texts.addressDetails, value: address?.detail },
            ]}
          />
        </DetailTab>
      }
      location={
        <Loaded load={details} failure={failure}>
          <PositionMap latitude={payload.address?.latitude} longitude={payload.address?.longitude} />
        </Loaded>
      }
    />
  );
}

/** Gives an empty record if the premise has been deleted meanwhile. */
async function loadPremise({ id: premiseId, customerId = '' }: Premise) {
  const found = await rows(_getPremiseDetails({ premiseId, customerId }));
  // Two cases must stay apart here. Without a list the result is undefined, which means a failure.
  // An empty array is truthy, so it passes the first test, has no first element and gives `{}`, a
  // success with empty fields.
  return found && (found[0] ?? {});
}
