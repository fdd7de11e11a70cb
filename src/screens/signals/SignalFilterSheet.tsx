/*
 * Lets the user put together a signal filter in a bottom sheet. The sheet works on a draft that
 * starts as a copy of the applied filter, and each field changes it through `choose`. Two fields
 * depend on others: the premise on the customer, and the signal types on the device types, so
 * changing the first of a pair clears the second. The premises are loaded for the customer in the
 * draft. `apply` hands the whole draft to the caller, while cancelling just closes the sheet.
 */
import { useState } from 'react';
import { CustomerDropdown } from '@/components/fields/CustomerDropdown';
import { DateRangeFields, type DateRange } from '@/components/fields/DateRangeFields';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { MultiDropdown } from '@/components/fields/MultiDropdown';
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { useLoad } from '@/components/loading/useLoad';
import { choicesOf, type Choice } from '@/components/sheets/ChoiceParts';
import type { SheetProps } from '@/components/sheets/sheetControl';
import { SheetFrame } from '@/components/sheets/SheetFrame';
import { reportingDeviceTypes, signalTypesOf } from '@/components/signals/signalTypes';
import { ColorTheme } from '@/components/theme/theme';
import { _getCustomerPremises } from '@/core/backend/premises';
import type { Customer } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import { useSizes } from '@/core/sizes/sizes';
import { fillIn, useTexts } from '@/texts/texts';

/**
 * Undefined, an empty list or an empty range stands for a field that does not narrow anything. Of
 * the customer only the id and name are kept, not the full record.
 */
export type SignalFilter = {
  customer: Pick<Customer, 'id' | 'name'> | undefined;
  premiseId: string | undefined;
  deviceTypes: Choice[];
  signalTypes: Choice[];
  range: DateRange;
};

/**
 * Serves both as the list's first filter and as what the clean link puts into the draft. It is
 * shared, so it must not be changed in place; `choose` spreads it into a new object.
 */
export const noFilter: SignalFilter = {
  customer: undefined,
  premiseId: undefined,
  deviceTypes: [],
  signalTypes: [],
  range: {},
};

type Props = { applied: SignalFilter; onApply: (filter: SignalFilter) => void };

/** Narrows the signals down. Only the accept button applies the choices. */
export function SignalFilterSheet({ sheet, applied, onApply }: Props & SheetProps) {
  const { filterBottomSheet: texts, okay } = useTexts((table) => table.ScreenSignals);
  const sizes = useSizes(designValues);
  // The initial value is read only when the sheet mounts. A later change of `applied` would not
  // reach a draft that is already open.
  const [filter, setFilter] = useState(applied);
  const { customer, premiseId, range } = filter;
  // Merges into the filter of the current render. Two calls in one handler would both start from
  // the same filter and the second would undo the first, so fields that change together go into a
  // single call.
  const choose = (chosen: Partial<SignalFilter>) => setFilter({ ...filter, ...chosen });

  // Without a customer this gives an empty list and sends no request. The customer's id is the
  // key, so choosing another customer gives the load a different key.
  const premises = useLoad(async () => (customer ? rows(_getCustomerPremises(customer.id)) : []), {
    key: customer?.id,
  });

  // Props that the device type and signal type dropdowns have in common.
  const types = { placeholder: texts.placeholder.choose, okay, look: colors.inputArea };

  // A premise belongs to one customer, so it survives only if the same customer is chosen again.
  // With customer "c1" and premise "p1", choosing "c1" keeps "p1", while choosing "c2" clears it.
  // Otherwise the filter could ask for a premise of someone else.
  const chooseCustomer = ({ id, name }: Customer) =>
    choose({ customer: { id, name }, premiseId: id === customer?.id ? premiseId : undefined });

  // The signal types on offer are worked out from the device types, so a new choice of devices
  // clears them. Confirming the dropdown without a change keeps them.
  const chooseDeviceTypes = (chosen: Choice[]) => {
    // Compares the values as joined text, because two arrays with equal contents are still
    // different objects. Order counts: "A,B" and "B,A" are taken as different, and the signal
    // types are then cleared.
    const valuesOf = (types: Choice[]) => types.map(({ value }) => value).join();
    const same = valuesOf(chosen) === valuesOf(filter.deviceTypes);
    choose({ deviceTypes: chosen, signalTypes: same ? filter.signalTypes : [] });
  };

  // Passes on every field, not just the changed ones, so the receiver can replace its filter as a
  // whole.
  const apply = () => {
    sheet.close();
    onApply(filter);
  };

  // The empty view to the left of the title takes the same share of the row as the one with the
  // clean link, which keeps the title in the middle. The clean link resets only the draft, so the
  // list stays as it is until the accept button is pressed. The premise field is disabled until
  // there is a customer to load premises for.
  return (
    <SheetFrame
      sheet={sheet}
      style={sizes.sheetSize}
      footer={
        <>
          <FilledButton
            colors={colors.continueButton}
            buttonStyle={sizes.acceptButtonSize}
            buttonText={texts.acceptButton}
            buttonTextStyle={sizes.buttonTextSize}
            onPress={apply}
          />
          <FilledButton
            colors={colors.cancelButton}
            buttonStyle={sizes.cancelButtonSize}
            buttonText={texts.cancel}
            buttonTextStyle={sizes.buttonTextSize}
            onPress={sheet.close}
          />
        </>
      }
    >
      <View style={[styles.header, sizes.headerSize]}>
        <View style={styles.third} />
        <Text text={texts.title} style={[styles.title, sizes.titleSize]} />
        <View style={styles.third}>
          <Text
            text={texts.clean}
            style={[styles.clean, sizes.cleanSize]}
            onPress={() => setFilter(noFilter)}
          />
        </View>
      </View>
      <CustomerDropdown
        title={texts.customer}
        customer={customer}
        onChoose={chooseCustomer}
        placeholder={texts.placeholder.customer}
        search={texts.search}
        empty={texts.dropDownPicker.customer.NOTHING_TO_SHOW}
        look={colors.inputArea}
      />
      <LoadedDropdown
        load={premises}
        title={texts.premise}
        choices={choicesOf(premises.data)}
        value={premiseId}
        onChoose={(id) => choose({ premiseId: id })}
        placeholder={texts.placeholder.premise}
        search={texts.search}
        empty={texts.dropDownPicker.premise.NOTHING_TO_SHOW}
        disabled={!customer}
        look={colors.inputArea}
      />
      <MultiDropdown
        {...types}
        title={texts.deviceType}
        text={countOf(filter.deviceTypes, texts.dropDownPicker.deviceType)}
        all={reportingDeviceTypes}
        chosen={filter.deviceTypes}
        onChoose={chooseDeviceTypes}
      />
      <MultiDropdown
        {...types}
        title={texts.signalType}
        text={countOf(filter.signalTypes, texts.dropDownPicker.signalType)}
        empty={texts.dropDownPicker.signalType.NOTHING_TO_SHOW}
        search={texts.search}
        all={signalTypesOf(filter.deviceTypes.map(({ value }) => value))}
        chosen={filter.signalTypes}
        onChoose={(chosen) => choose({ signalTypes: chosen })}
      />
      <DateRangeFields
        look={colors.inputArea}
        texts={texts}
        placeholder={texts.placeholder.choose}
        range={range}
        onChange={(next) => choose({ range: next })}
      />
    </SheetFrame>
  );
}

/** Says how many were chosen, or nothing: the field then shows its placeholder. */
const countOf = (chosen: Choice[], texts: { SELECTED_ITEMS_COUNT_TEXT: string }) =>
  chosen.length > 0 ? fillIn(texts.SELECTED_ITEMS_COUNT_TEXT, chosen.length) : undefined;

const designValues = [
  {
    variableName: 'sheetSize',
    values: { modelPaddingLeft: 20, modelPaddingRight: 20, modelPaddingBottom: 30 },
  },
  { variableName: 'headerSize', values: { modelMarginTop: 10 } },
  { variableName: 'titleSize', values: { modelFontSize: 22 } },
  { variableName: 'cleanSize', values: { modelFontSize: 14 } },
  { variableName: 'acceptButtonSize', values: { modelHeight: 44, modelMarginTop: 20 } },
  { variableName: 'cancelButtonSize', values: { modelHeight: 44, modelMarginTop: 15 } },
  { variableName: 'buttonTextSize', values: { modelFontSize: 12 } },
] as const;

/**
 * Has to stand above `styles`, which reads it while the module loads.
 */
const colors = ColorTheme.ScreenSignals.filterBottomSheet;

/**
 * `third` gives both sides of the header equal widths, whatever the length of the clean text.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  third: { flex: 1 },
  title: { color: colors.inputArea.title },
  clean: { alignSelf: 'flex-end', color: colors.clean },
});
