/*
 * Draws the input fields of an intrusion panel from a list of field descriptions, for adding as
 * well as editing. The method, the form and the mode decide which fields are shown, and the form's
 * own values narrow the choices of the dropdowns. The component holds no state: a change goes to
 * the owner as a function that derives the new form from the latest one.
 */
import type { ReactNode } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { choicesOf, named, withStored, type Choice } from '@/components/sheets/ChoiceParts';
import type { Device } from '@/core/backend/records';
import {
  getIntrusionDeviceBrands,
  getIntrusionDeviceModels,
  type RequiredField,
} from '@/core/devices/communicationModules';
import type { Mode } from '@/core/devices/payloads';
import {
  changePanelForm,
  installerCodeInput,
  managedPartitionInput,
  shownFields,
  type PanelForm,
} from './panelForm';

type Key = RequiredField['key'];

type PanelTexts = Partial<Record<Key, string>> & {
  choose: string;
  /** The placeholder of the search field. The texts for editing have none, so there is no search. */
  search?: string;
  dropDownPicker?: Partial<Record<Key, { NOTHING_TO_SHOW: string }>>;
};

type Props = {
  method: string;
  mode: Mode;
  texts: PanelTexts;
  form: PanelForm;
  /**
   * Takes a function rather than a finished form, so that two changes in quick succession build on
   * each other instead of the second undoing the first.
   */
  setForm: (change: (form: PanelForm) => PanelForm) => void;
  /**
   * Passed only when a panel is added.
   */
  gateways?: Device[];
  /** Drawn in place of the subscriber number's field. */
  subscriber?: ReactNode;
};

/** Fields that restrict their input: `read` gets the typed text and the text before, and returns the new value. */
const inputs: Partial<Record<Key, { read: (text: string, before?: string) => string; length: number }>> = {
  panelEngineeringPasword: { read: installerCodeInput, length: 4 },
  partition: { read: managedPartitionInput, length: 2 },
};

/** The fields that the panel's method asks for. */
export function PanelFields({ method, mode, texts, form, setForm, gateways, subscriber }: Props) {
  const brand = form.deviceBrand;
  // Worked out on each render, because the models depend on both the brand and the method.
  const choices: Partial<Record<Key, Choice[]>> = {
    korvaneGateway: choicesOf(gateways),
    deviceBrand: withStored(named(getIntrusionDeviceBrands(method)), brand),
    deviceModel: withStored(
      named(getIntrusionDeviceModels({ brand, communicationMethod: method })),
      form.deviceModel,
    ),
  };

  return shownFields(method, form, mode).map(({ key, type }) => {
    // Returned as it is into the mapped array, so the caller has to give the element its own
    // `key`.
    if (key === 'subscriptionNo' && subscriber) return subscriber;
    const field = { title: texts[key] ?? '', placeholder: texts.choose };
    // Changes pass through `changePanelForm` instead of setting the key directly, as one choice
    // can affect other fields. The gateway dropdown never gets a search.
    if (type === 'dropdown')
      return (
        <LabelledDropdown
          key={key}
          {...field}
          choices={choices[key] ?? []}
          value={form[key]}
          onChoose={(value) => setForm((now) => changePanelForm(now, key, value, mode))}
          search={key === 'korvaneGateway' ? undefined : texts.search}
          empty={texts.dropDownPicker?.[key]?.NOTHING_TO_SHOW}
        />
      );
    // Undefined for a field without restrictions, which then has the normal keyboard, no maximum
    // length and takes the text as typed. For the others, the text before is read from the latest
    // form, not from the one that was drawn.
    const input = inputs[key];
    return (
      <LabelledInput
        key={key}
        {...field}
        value={form[key] ?? ''}
        keyboardType={input && 'numeric'}
        maxLength={input?.length}
        onChangeText={(text) =>
          setForm((now) => changePanelForm(now, key, input ? input.read(text, now[key]) : text, mode))
        }
      />
    );
  });
}
