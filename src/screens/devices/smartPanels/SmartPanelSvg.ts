import { icon } from '@/core/icons/icon';

/** A panel with its display and its keypad. */
export const SmartPanelSvg =
  icon(`<svg width="60" height="40" viewBox="0 0 60 40" fill="none" xmlns="http://www.w3.org/2000/svg">
<rect x="1" y="1" width="58" height="38" rx="5" fill="#F4F6F8" stroke="#CED4DA"/>
<rect x="6" y="7" width="28" height="20" rx="2" fill="#2C3357"/>
<path d="M20 11l6 2v4c0 4-3 6-6 7c-3-1-6-3-6-7v-4z" fill="#21BAFD"/>
<path d="M17.5 17l2 2l3.5-4" stroke="white" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M40 10h3M46 10h3M52 10h3M40 17h3M46 17h3M52 17h3M40 24h3M46 24h3M52 24h3" stroke="#868E96" stroke-width="3" stroke-linecap="round"/>
<circle cx="8" cy="33" r="1.5" fill="#1CEA87"/>
<path d="M13 33h21" stroke="#CED4DA" stroke-width="1.5" stroke-linecap="round"/>
</svg>`);
