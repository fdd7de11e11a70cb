import { icon } from '@/core/icons/icon';
import { korvaneMark } from './korvaneMark';

/** A robot that calls. */
export const IVRSvg =
  icon(`<svg width="103" height="120" viewBox="0 0 103 120" fill="none" xmlns="http://www.w3.org/2000/svg">
<path fill="#C9C6DA" d="M25 122c-3-22 2-38 26-38s29 16 26 38z"/>
<path fill="#DEDCEA" d="M30 122c-2-21 3-33 21-33s23 12 21 33z"/>
<path d="M75 94c9 4 13 1 14-13" stroke="#B4B0CC" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M89 79v-9M84 79l-4-6M94 79l4-6" stroke="#C9C6DA" stroke-width="4.5" stroke-linecap="round"/>
<path d="M26 96c-8 4-11 12-11 24" stroke="#B4B0CC" stroke-width="9" stroke-linecap="round"/>
<rect x="44" y="74" width="14" height="13" fill="#A5A0C0"/>
<path d="M51 28V17" stroke="#A5A0C0" stroke-width="3"/>
<circle cx="51" cy="15" r="4.5" fill="#80BEDB"/>
<rect x="18" y="45" width="8" height="16" rx="4" fill="#A5A0C0"/>
<rect x="76" y="45" width="8" height="16" rx="4" fill="#A5A0C0"/>
<rect x="23" y="27" width="56" height="51" rx="20" fill="#DEDCEA"/>
<rect x="29" y="36" width="44" height="33" rx="14" fill="#3A3A55"/>
<path d="M41 46v6M61 46v6" stroke="#80BEDB" stroke-width="6" stroke-linecap="round"/>
<path d="M44 60c4 4 10 4 14 0" stroke="#80BEDB" stroke-width="3" stroke-linecap="round"/>
<g transform="translate(42 93) scale(.24)">${korvaneMark}</g>
</svg>`);
