import { icon } from '@/core/icons/icon';

/** Messages on a phone. */
export const SMSSvg =
  icon(`<svg width="103" height="120" viewBox="0 0 103 120" fill="none" xmlns="http://www.w3.org/2000/svg">
<path fill="#2C3357" d="M18 43l38-20c4-2 8 0 8 5v64c0 4-2 7-5 9l-38 17c-4 2-7 0-7-4V51c0-3 1-6 4-8z"/>
<path fill="#E9F3FA" d="M21 49l35-18v58l-35 17z"/>
<path fill="#FFFFFF" d="M25 59l26-13v4L25 63zM25 69l18-9v4l-18 9z"/>
<g transform="translate(14 -4) scale(.82)">
<path fill="#70AFFF" d="M39 14h48c5 0 8 3 8 8v22c0 5-3 8-8 8H58L46 62V52h-7c-5 0-8-3-8-8V22c0-5 3-8 8-8z"/>
<path d="M42 26h42M42 33h42M42 40h26" stroke="#FFFFFF" stroke-width="3.5" stroke-linecap="round"/>
</g>
<g transform="translate(15 15) scale(.8)">
<path fill="#FF6DF0" d="M61 68h28c5 0 8 3 8 8v18c0 5-3 8-8 8v9l-11-9H61c-5 0-8-3-8-8V76c0-5 3-8 8-8z"/>
<path d="M75 75v11M75 94v.1" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round"/>
</g>
</svg>`);
