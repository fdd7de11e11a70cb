import { icon } from '@/core/icons/icon';

/** The name of the monitoring centre in plain lettering. */
export const Ostra365Svg =
  icon(`<svg width="74" height="17" viewBox="0 0 74 17" fill="none" xmlns="http://www.w3.org/2000/svg">
<g stroke="#1A468D" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round">
<circle cx="5" cy="9.5" r="3.6"/>
<path d="M16.5 7.2c-1-1.5-5-1.7-5 .5 0 2.3 5 1.3 5 3.6 0 2.4-4.2 2.3-5.400.6M21 2.5v8c0 2 1.2 2.8 3 2.5M18.8 6h5M27.5 13.1V6M27.5 9c.3-2.2 1.8-3.2 3.6-2.9M40 6v7.1"/>
<circle cx="36.4" cy="9.5" r="3.6"/>
</g>
<g stroke="#E12726" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round">
<path d="M45 3.5h6l-3.5 4c2.5 0 4 1 4 2.8 0 3.3-5 3.8-6.8 1.6M60.5 3c-3 .6-5.3 3.4-5.3 7M71.5 3.5h-5l-.6 4.2c1.2-.9 6.2-.9 6.2 2.4 0 3.3-5 3.9-6.7 1.8"/>
<circle cx="58.5" cy="9.9" r="3.3"/>
</g>
</svg>`);
