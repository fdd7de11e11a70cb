import { wizardScene } from '@/components/wizard/wizardScene';
import { bare, carrying } from '@/components/wizard/WizardStartSvg';
import { korvaneMark } from './korvaneMark';

/** An installer brings a box with the platform's logo to the house. */
export const StartSvg = wizardScene({
  ...bare,
  front: carrying(`<g transform="translate(-113 -129) scale(3)">${korvaneMark}</g>`),
});
