/*
 * Offers the device type, brand and model as dropdowns, prefilled from the route where it has
 * values, and opens the scan with the result. Type and model are state, while the brand is fixed
 * by the route or the variant. The premise and customer ids pass through without being shown.
 */
import { useState } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { StyleSheet, Text } from '@/components/kit/kit';
import { SaveButton } from '@/components/kit/SaveButton';
import type { SingleChoice } from '@/components/sheets/ChoiceParts';
import { ColorTheme } from '@/components/theme/theme';
import { FormPage } from '@/components/wizard/FormPage';
import { deviceTypes, getDeviceTypes } from '@/core/devices/deviceTypes';
import { useSizes } from '@/core/sizes/sizes';
import { deviceForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { SmartPanelSelection } from './panel';
import { useOpenScan } from './useOpenScan';
import { variants, type StepProps } from './variants';

export type StartFormParams = Partial<SmartPanelSelection> & { models?: SingleChoice<string>[] };

/**
 * Value and label are equal, so the "4G" that is shown is also what goes to the scan as the model.
 */
const usualModels = ['2G', '4G'].map((model) => ({ value: model, label: model }));

/** A shortcut to the scan, with everything preselected. Cancelling the Ethernet step leads here. */
export function StartForm({ variant, route }: StepProps<StartFormParams>) {
  const { params } = route;
  const texts = useTexts((table) => deviceForm(table)[`Screen${variant}Form`]);
  const types = useTexts((table) => deviceForm(table).ScreenDeviceFormGeneralInfo.deviceTypes);
  const sizes = useSizes(designValues);
  // These defaults replace only undefined. The brand has a single choice, so its dropdown needs no
  // handler.
  const { premiseId = '', customerId = '', vendor = variants[variant].vendor } = params;
  // The route only seeds this state: params that change later leave the choice as it is, whereas
  // `vendor` follows them.
  const [deviceType, setDeviceType] = useState(params.deviceType ?? deviceTypes.smartPanel.value);
  // The default isn't checked against the choices. A caller whose `models` lack "4G" must pass
  // `model` too, or the scan gets a model that isn't in the list.
  const [model, setModel] = useState(params.model ?? '4G');
  const openScan = useOpenScan();

  return (
    <FormPage>
      <LabelledDropdown
        title="Cihaz Tipi"
        choices={getDeviceTypes(types).filter(({ value }) => value === deviceTypes.smartPanel.value)}
        value={deviceType}
        onChoose={setDeviceType}
      />
      <LabelledDropdown
        title="Marka"
        choices={[{ value: vendor, label: vendor }]}
        value={vendor}
        onChoose={() => {}}
      />
      <LabelledDropdown
        title="Model"
        choices={params.models ?? usualModels}
        value={model}
        onChoose={setModel}
      />
      <Text text={texts.description} style={[styles.description, sizes.description]} />
      <SaveButton
        text={texts.buttonText}
        busy={false}
        onPress={() => openScan(variant, { deviceType, vendor, model, premiseId, customerId })}
      />
    </FormPage>
  );
}

const designValues = [
  {
    variableName: 'description',
    values: { modelWidth: 285, modelFontSize: 14, modelMarginTop: 100, modelMarginBottom: 100 },
  },
] as const;

const styles = StyleSheet.create({
  description: { alignSelf: 'center', textAlign: 'center', color: ColorTheme.ScreenOstra365Scan.warn },
});
