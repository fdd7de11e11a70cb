/*
 * Collects the name, types, country, post code and address detail of a premise and passes them to
 * the areas step. Nothing is stored here: the screen builds the address payload and the premise
 * values, and the next step sends them. The form starts from the stored premise or the template,
 * while the post code and detail come from the location found on the map. Continuing first
 * resolves the country's id, then checks the name, and then navigates with the same draft.
 */
import { useEffect, useState } from 'react';
import { SaveButton } from '@/components/kit/SaveButton';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { named } from '@/components/sheets/ChoiceParts';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { FormPage } from '@/components/wizard/FormPage';
import { _getCountryId, type PremiseAddressPayload } from '@/core/backend/premises';
import { connect } from '@/core/backend/query';
import type { Premise } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import type { ScreenProps } from '@/core/navigation/screen';
import { useAction } from '@/core/useAction';
import { premiseForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { PremiseFormDropdown, PremiseInputArea } from '../PremiseFields';
import { premiseTemplate, type PremiseAreasParams, type PremiseFormParams } from './data';

// These choices are Turkish in every language.
const types = [
  { value: 'HOME', label: 'Ev' },
  { value: 'OFFICE', label: 'Ofis' },
  { value: 'OTHER', label: 'Diğer' },
];
/**
 * The values go into the premise as they stand, and the labels are what the user reads. The
 * default in premiseTemplate has to be one of these values.
 */
const securityTypes = [
  { value: 'POLICE', label: 'Polis' },
  { value: 'GENDARME', label: 'Jandarma' },
  { value: 'SPECIAL_TASK_FORCE', label: 'Özel Görev Kuvveti' },
];
/** Named as in the backend's table of countries. */
const countries = ['Türkiye', 'ABD'];

/** Asks for the details of a premise that the map doesn't provide. */
export function ScreenPremiseForm({ navigation, route }: ScreenProps<PremiseFormParams>) {
  // locationInfo is the map step's answer and may differ from premise.address if the user has
  // moved the marker.
  const { customerId, premise, locationInfo, draft } = route.params;
  const texts = useTexts(premiseForm);
  const notice = useSheet(AlertBottomSheet);
  const failure = useFailureSheet({ texts });

  // The template has no address, so stored is undefined for a new premise and the fields below
  // fall back to their defaults.
  const { type, securityType, address: stored }: Partial<Premise> = premise ?? premiseTemplate;
  // These values are read on the first render and later changes come from the user. The fallbacks
  // for the two types use ||, so an empty string is replaced too. The country of a stored address
  // keeps its own name even if that is missing, and doesn't silently become the first choice.
  const [form, setForm] = useState({
    name: stored?.name ?? '',
    type: type || premiseTemplate.type,
    securityType: securityType || premiseTemplate.securityType,
    country: stored?.countryId ? stored.country?.name : countries[0],
    zipCode: locationInfo.zipCode?.toString(),
    detail: locationInfo.resaddress,
  });
  // Merges into the latest state, so two changes before the next render don't undo each other.
  const change = (changes: Partial<typeof form>) => setForm((now) => ({ ...now, ...changes }));

  // Without a premise the screen keeps the title it was registered with.
  useEffect(() => {
    if (premise) navigation.setOptions({ title: texts.ScreenPremiseEdit });
  }, [navigation, premise, texts]);

  /** An unchanged country is sent by its stored id: its name may be none of those in `countries`. */
  const countryId = async () => {
    // This also holds if the stored country came without a name: both sides are then undefined and
    // the stored id is kept without a request.
    if (stored?.countryId && form.country === stored.country?.name) return stored.countryId;
    // A country is looked up by its name and the first match is taken. A failed request and an
    // empty result both give undefined, which the caller treats as a failure.
    const found = await rows(_getCountryId({ countryName: form.country! }));
    return found?.[0]?.id;
  };

  // The country may need a request, so the focus is checked right after it, before any sheet or
  // screen is opened.
  const save = useAction(async () => {
    const country = await countryId();
    // The user went back meanwhile: don't open the next step.
    if (!navigation.isFocused()) return;
    const addressName = form.name.trim();
    // A name of spaces is empty after trimming and is refused here.
    if (!addressName) {
      notice.show({ BottomSheetIconKey: BottomSheetIconKeys.error, description: texts.fillAllFields });
      return;
    }
    // No id means that the lookup failed or found nothing. The user stays on the form with the
    // entries intact and can press the button again.
    if (!country) {
      failure.show();
      return;
    }
    // City, district and coordinates are taken from the map step because the form shows the first
    // two as read-only and the position not at all.
    const { city, district, latitude, longitude } = locationInfo;
    const addressPayload: PremiseAddressPayload = {
      name: addressName,
      city,
      district,
      type: 'LOCATION',
      zipCode: form.zipCode,
      latitude,
      longitude,
      detail: form.detail,
      customer: connect(customerId),
      country: connect(country),
    };
    // The form shows the name of the address. Unless the user edits it, the premise keeps its own, which may differ.
    const name = (form.name === stored?.name && premise?.name) || addressName;
    // With an address named 'Ev' and a premise named 'Yazlık', an untouched form sends both names
    // as they were. If the user types 'Ofis', both become 'Ofis'. The id is undefined for a new
    // premise.
    const next: PremiseAreasParams = {
      addressPayload,
      premise: { id: premise?.id, name, type: form.type, securityType: form.securityType },
      draft,
    };
    navigation.navigate('ScreenPremiseAreas', next);
  });

  // The set removes duplicates: a stored 'Türkiye' leaves two choices, while a stored 'Almanya'
  // adds a third, so that the current value can be shown and chosen again. A missing name falls
  // back to the first country and adds nothing.
  const offered = [...new Set([...countries, stored?.country?.name ?? countries[0]])];

  return (
    <FormPage saving={save.busy}>
      <PremiseInputArea
        title={texts.fields.addressName}
        value={form.name}
        onChangeText={(name) => change({ name })}
      />
      <PremiseFormDropdown
        title="Tip"
        choices={types}
        value={form.type}
        onChoose={(chosen) => change({ type: chosen })}
      />
      <PremiseFormDropdown
        title="Kolluk Kuvveti"
        choices={securityTypes}
        value={form.securityType}
        onChoose={(chosen) => change({ securityType: chosen })}
      />
      <PremiseFormDropdown
        title={texts.fields.country}
        choices={named(offered)}
        value={form.country}
        onChoose={(country) => change({ country })}
      />
      <PremiseInputArea title={texts.fields.city} value={locationInfo.city ?? ''} editable={false} />
      <PremiseInputArea title={texts.fields.district} value={locationInfo.district ?? ''} editable={false} />
      <PremiseInputArea
        title={texts.fields.postCode}
        value={form.zipCode ?? ''}
        onChangeText={(zipCode) => change({ zipCode })}
      />
      <PremiseInputArea
        title={texts.fields.detail}
        value={form.detail ?? ''}
        multiline
        onChangeText={(detail) => change({ detail })}
      />
      <SaveButton text={texts.saveButton} busy={save.busy} onPress={save.run} />
    </FormPage>
  );
}
