/*
 * Narrows a customer's devices down to one in three dependent dropdowns and hands it to onAdd. The
 * sheet holds the unfinished choice as a Described item, and Fields draws the dropdowns from it
 * and reports changes back. Choosing a premise loads its devices, from which both the types and
 * the selectable devices are derived. Changing an earlier choice clears the later ones, so a
 * device can't remain from another premise or type.
 */
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { StyleSheet, Text } from '@/components/kit/kit';
import { useLoad } from '@/components/loading/useLoad';
import { choicesOf } from '@/components/sheets/ChoiceParts';
import { ItemSheet } from '@/components/sheets/ItemSheet';
import type { SheetProps } from '@/components/sheets/sheetControl';
import { palette } from '@/components/theme/palette';
import { _getPremiseDevices } from '@/core/backend/devices';
import type { Device, Premise } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import { useSizes } from '@/core/sizes/sizes';
import { productTypes } from '@/texts/sections';
import { textFor, useTexts, type TextTable } from '@/texts/texts';
import { packageDeviceTypeLabels } from './packageDeviceTypes';

/**
 * Both components below read their texts through this one selector, which spares them the long
 * path.
 */
export const describingTexts = (table: TextTable) =>
  productTypes(table).ScreenCustomerSubscriptionsKorvaneProductsWorkingTime
    .ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing;

/**
 * What the caller supplies for choosing. It is passed through the sheet to the fields unchanged.
 */
type Offer = {
  customerId: string;
  premises: Premise[];
  /** The devices already chosen, which aren't offered again. */
  described: Device[];
};

type Props = SheetProps & Offer & { onAdd: (device: Device) => void };

/** Picks one of the customer's devices, by its premise and then its type. */
export function DescribeBottomSheet({ sheet, onAdd, ...offer }: Props) {
  // The item starts empty, and complete asks for nothing but a device. The device! in onSave
  // relies on that check.
  const { describeBottomSheet: texts } = useTexts(describingTexts);
  return (
    <ItemSheet<Described>
      sheet={sheet}
      title={texts.title}
      texts={{ save: texts.add, cancel: texts.cancel }}
      item={{}}
      complete={({ device }) => device !== undefined}
      onSave={({ device }) => onAdd(device!)}
    >
      {(item, change) => <Fields {...offer} item={item} onChange={change} />}
    </ItemSheet>
  );
}

/**
 * The fields are filled from left to right, and each depends on the one before it.
 */
type Described = { premiseId?: string; type?: string; device?: Device };
/**
 * To clear a field, onChange is given an explicit undefined. A field that is left out keeps its
 * value, as premiseId does when a type is chosen.
 */
type FieldsProps = Offer & { item: Described; onChange: (changes: Described) => void };

function Fields({ customerId, premises, described, item, onChange }: FieldsProps) {
  const { describeBottomSheet: texts } = useTexts(describingTexts);
  const sizes = useSizes(designValues);
  const { premiseId, type, device } = item;
  // Without a premise the list is empty and no request is sent. The key ties the loaded devices to
  // the chosen premise.
  const devices = useLoad(async () => (premiseId ? rows(_getPremiseDevices(premiseId, customerId)) : []), {
    key: premiseId,
  });

  // Until there is an answer, the choices are derived from an empty list.
  const found = devices.data ?? [];
  // Offers each type once, however many devices share it. A type that is empty or has no label is
  // dropped, so devices of that type can't be reached from this sheet. Three devices of two types,
  // one of them without a label, give one choice.
  const types = [...new Set(found.map((each) => each.type))].flatMap((value) => {
    const label = textFor(packageDeviceTypeLabels, value);
    return value && label ? [{ value, label }] : [];
  });
  // Chosen devices are compared by id, because the same device loaded by another request is a
  // different object. If all devices of a type are already described, the list is empty and the
  // dropdown's empty text applies.
  const free = found.filter((each) => each.type === type && !described.some(({ id }) => id === each.id));

  // Choosing the same premise or type again changes nothing, so it doesn't clear the choices that
  // follow it.
  return (
    <>
      <Text text={texts.description} style={[styles.description, sizes.descriptionSize]} />
      <LabelledDropdown
        titleInside
        style={sizes.fieldSize}
        title={texts.premiseChoose}
        empty={texts.dropDownPicker.premise.NOTHING_TO_SHOW}
        choices={choicesOf(premises)}
        value={premiseId}
        onChoose={(id) => id !== premiseId && onChange({ premiseId: id, type: undefined, device: undefined })}
      />
      <LoadedDropdown
        titleInside
        style={sizes.fieldSize}
        load={devices}
        title={texts.deviceTypeChoose}
        empty={texts.dropDownPicker.deviceType.NOTHING_TO_SHOW}
        disabled={!premiseId}
        choices={types}
        value={type}
        onChoose={(value) => value !== type && onChange({ type: value, device: undefined })}
      />
      <LabelledDropdown
        titleInside
        style={sizes.fieldSize}
        title={texts.deviceChoose}
        empty={texts.dropDownPicker.device.NOTHING_TO_SHOW}
        disabled={!type}
        choices={choicesOf(free)}
        value={device?.id}
        onChoose={(id) => onChange({ device: free.find((each) => each.id === id) })}
      />
    </>
  );
}

/**
 * The variableName entries are the keys read from sizes above. All three dropdowns share
 * fieldSize.
 */
const designValues = [
  { variableName: 'descriptionSize', values: { modelFontSize: 14, modelWidth: 335, modelMarginTop: 10 } },
  { variableName: 'fieldSize', values: { modelMarginTop: 15 } },
] as const;

const styles = StyleSheet.create({ description: { textAlign: 'center', color: palette.productText } });
