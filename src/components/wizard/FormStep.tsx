import type { ComponentProps } from 'react';
import { useFieldsWarning } from '@/components/sheets/useFieldsWarning';
import { WizardFields } from './WizardFields';
import { WizardStep } from './WizardStep';

type Step = ComponentProps<typeof WizardStep>;

type Props = Step & {
  texts: Step['texts'] & { fillAllFieldsWarning: { description: string; close: string } };
  /** Whether all required fields are filled in. */
  complete: boolean;
  /** `false` if no step follows: the button is disabled once the form is complete. Before, it shows the warning. */
  onContinue: (() => void) | false;
};

/** A step that asks for fields, and goes on once all of them are filled in. */
export function FormStep({ complete, onContinue, children, ...step }: Props) {
  const warn = useFieldsWarning(step.texts.fillAllFieldsWarning);
  return (
    <WizardStep {...step} onContinue={complete ? onContinue : warn}>
      <WizardFields>{children}</WizardFields>
    </WizardStep>
  );
}
