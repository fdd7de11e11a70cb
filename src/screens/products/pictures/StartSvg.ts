import { wizardScene } from '@/components/wizard/wizardScene';
import { bare, carrying } from '@/components/wizard/WizardStartSvg';
import { korvaneMark } from './korvaneMark';

/** Something new for a house that has its system. */
export const StartSvg = wizardScene({
  ...bare,
  front: carrying(`<g transform="translate(-113 -129) scale(3)">${korvaneMark}</g>`),
});
