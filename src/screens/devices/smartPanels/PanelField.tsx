/*
 * Draws a labelled input with the colours and sizes that suit the panel steps.
 */
import type { ComponentProps } from 'react';
import { LabelledInput } from '@/components/fields/LabelledInput';
import type { FieldLook } from '@/components/fields/look';
import { palette } from '@/components/theme/palette';
import { useSizes } from '@/core/sizes/sizes';

const look: FieldLook = {
  title: palette.black,
  text: palette.black,
  borderColor: 'transparent',
  background: palette.white,
};

/** A field with its title as the placeholder. */
export function PanelField(props: ComponentProps<typeof LabelledInput>) {
  const sizes = useSizes(designValues);
  // The props are spread last so that a step can replace these defaults, as the naming step does
  // with `look` and `fieldSize`. A `style` passed in replaces the margins and isn't merged with
  // them.
  return <LabelledInput titleInside look={look} style={sizes.place} fieldSize={sizes.field} {...props} />;
}

const designValues = [
  { variableName: 'place', values: { modelMarginTop: 20, modelMarginLeft: 20 } },
  { variableName: 'field', values: { modelHeight: 65 } },
] as const;
