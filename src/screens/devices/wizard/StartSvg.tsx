/*
 * Draws the scene shown before a device is added, with the panel painted after the installer and
 * so over it.
 */
import { bare, installer } from '@/components/wizard/WizardStartSvg';
import { wizardScene } from '@/components/wizard/wizardScene';

/**
 * The matrix slants the front to match the box: y grows by 0.36 for each unit of x, as its edge
 * falls 158 over 440. The short strokes come last so that they lie over the box's sides.
 */
const panel = `<path fill="#FFFFFF" d="M1500 1760l440 158 46-24-440-158z"/>
<path fill="#AFBECB" d="M1940 1918l0 430 46-24 0-430z"/>
<path fill="#E9F0F5" d="M1500 1760l440 158 0 430-440-158z"/>
<g transform="matrix(1 0.36 0 1 1720 2054)"><rect x="-185" y="-180" width="370" height="360" rx="24" fill="#D3DFE8"/><circle r="118" fill="#21BAFD"/><path d="M-62 0h124M0-62v124" stroke="#FFFFFF" stroke-width="30" stroke-linecap="round"/></g>
<path d="M1493 2024l62 14M1493 2067l66 15M1493 2110l58 13" stroke="#F7C4A1" stroke-width="38" stroke-linecap="round"/>
<path d="M1980 2156l-62-10M1980 2199l-66-11M1980 2242l-58-9" stroke="#E5A37D" stroke-width="38" stroke-linecap="round"/>`;

/** Before a device is added: somebody brings it to the house. */
export const StartSvg = wizardScene({ ...bare, front: installer + panel });
