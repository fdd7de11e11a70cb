/*
 * Builds the closing picture by drawing a cloud with a small logo and a check mark over the shared
 * devices. `watched` is spread first, so the `ground` and `front` given here replace any it has.
 */
import { devices, watched } from '@/components/wizard/WizardFinishSvg';
import { fence, wizardScene } from '@/components/wizard/wizardScene';
import { korvaneMark } from './korvaneMark';

/**
 * SVG paints in document order. The paler cloud is the same outline drawn 35 units higher (2525
 * against 2560), which leaves the darker copy visible as a rim below it.
 */
const cloud = `<ellipse cx="1930" cy="3080" rx="420" ry="150" fill="#2B3137" fill-opacity=".3"/>
<path d="M1130 2420c120-220 260-300 420-330" stroke="#21BAFD" stroke-width="18" stroke-dasharray="50 45" stroke-linecap="round"/>
<path fill="#AFC9DA" d="M1640 2560c-190 0-250-250-70-330-20-220 230-330 380-200 170-130 420 10 380 220 190 50 150 310-40 310z"/>
<path fill="#E3F2F9" d="M1640 2525c-190 0-250-250-70-330-20-220 230-330 380-200 170-130 420 10 380 220 190 50 150 310-40 310z"/>
<g transform="translate(1805 2050) scale(4.2)">${korvaneMark}</g>
<circle cx="2290" cy="2520" r="140" fill="#007DB7"/>
<circle cx="2290" cy="2505" r="140" fill="#21BAFD"/>
<path d="M2225 2505l48 50 86-96" stroke="#FFFFFF" stroke-width="34" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The devices of the house, connected to the platform's cloud. */
export const FinishSvg = wizardScene({
  ...watched,
  ground: fence('stroke="#21BAFD" stroke-width="18"'),
  front: devices + cloud,
});
