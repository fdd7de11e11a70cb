/*
 * Wraps the labelled input and the labelled dropdown for premise forms, giving both the faded
 * look, the same placeholder and a common size. A caller's props are spread last, so they can
 * replace the size and the placeholder, whereas the types leave `look` out.
 */
import type { ComponentProps } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { fadedLook as look } from '@/components/fields/look';
import { useSizes } from '@/core/sizes/sizes';

// The placeholder is Turkish in every language, as are the choices of the premise form.
const placeholder = 'Giriniz';

/**
 * A multiline input gets no `fieldSize`, so it isn't bound to the design height of 54 that the
 * other fields share.
 */
export function PremiseInputArea(input: Omit<ComponentProps<typeof LabelledInput>, 'look'>) {
  const sizes = useSizes(designValues);
  return (
    <LabelledInput
      look={look}
      fieldSize={input.multiline ? undefined : sizes.inputFieldSize}
      placeholder={placeholder}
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

const designValues = [
  { variableName: 'inputFieldSize', values: { modelWidth: 335, modelHeight: 54 } },
] as const;
