import type { ReactNode } from 'react';
import { ScrollView } from '@/components/kit/kit';
import { useSizes } from '@/core/sizes/sizes';

/** The fields of a step, one below the other. They scroll out of the keyboard's way. */
export function WizardFields({ children }: { children: ReactNode }) {
  const sizes = useSizes(designValues);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={sizes.inputsFieldSize}
    >
      {children}
    </ScrollView>
  );
}

const designValues = [
  {
    variableName: 'inputsFieldSize',
    values: { modelMarginRight: 20, modelMarginLeft: 20, modelPaddingBottom: 40 },
  },
] as const;
