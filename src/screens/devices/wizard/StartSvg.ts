import { wizardScene } from '@/components/wizard/wizardScene';
import { bare, carrying } from '@/components/wizard/WizardStartSvg';

const plus = `<circle r="118" fill="#21BAFD"/><path d="M-62 0h124M0-62v124" stroke="#FFFFFF" stroke-width="30" stroke-linecap="round"/>`;

/** The picture before a device is added: an installer brings it to the house. */
export const StartSvg = wizardScene({ ...bare, front: carrying(plus) });
