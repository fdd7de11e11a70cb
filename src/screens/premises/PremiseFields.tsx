import type { ComponentProps } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import type { FieldLook } from '@/components/fields/look';
import { FilledButton } from '@/components/kit/FilledButton';
import { ActivityIndicator } from '@/components/kit/kit';
import { palette } from '@/components/theme/records';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';

const { inputArea: colors, saveButton } = ColorTheme.ScreenCustomerEdit;

const look: FieldLook = {
  title: colors.title,
  text: palette.white,
  borderColor: 'transparent',
  background: colors.field,
};

// The placeholder is Turkish in every language, as are the choices of the premise form.
const placeholder = 'Giriniz';

export function PremiseInputArea(input: Omit<ComponentProps<typeof LabelledInput>, 'look'>) {
  const sizes = useSizes(designValues);
  return (
    <LabelledInput
      look={look}
      fieldSize={input.multiline ? undefined : sizes.inputFieldSize}
      placeholder={placeholder}
      placeholderTextColor={colors.text}
      {...input}
    />
  );
}

export function PremiseFormDropdown(field: Omit<ComponentProps<typeof LabelledDropdown<string>>, 'look'>) {
  const sizes = useSizes(designValues);
  return (
    <LabelledDropdown look={look} fieldSize={sizes.inputFieldSize} placeholder={placeholder} {...field} />
  );
}

type SaveProps = { text: string; busy: boolean; onPress: () => void };

export function PremiseSaveButton({ text, busy, onPress }: SaveProps) {
  const sizes = useSizes(designValues);
  return (
    <FilledButton
      colors={saveButton}
      buttonStyle={sizes.saveButtonSize}
      buttonText={text}
      buttonTextStyle={sizes.saveButtonTextSize}
      indicator={busy && <ActivityIndicator show size="small" />}
      onPress={onPress}
    />
  );
}

const designValues = [
  { variableName: 'inputFieldSize', values: { modelWidth: 335, modelHeight: 54 } },
  {
    variableName: 'saveButtonSize',
    values: { modelWidth: 335, modelHeight: 60, modelMarginTop: 15, modelMarginBottom: 15 },
  },
  { variableName: 'saveButtonTextSize', values: { modelFontSize: 14 } },
] as const;
