import { icon } from '@/core/icons/icon';

/** An operator of the monitoring centre. */
export const DMCSvg =
  icon(`<svg width="103" height="120" viewBox="0 0 103 120" fill="none" xmlns="http://www.w3.org/2000/svg">
<path fill="#DCE6F0" d="M10 122c0-28 15-39 41.5-39S93 94 93 122z"/>
<path fill="#FFFFFF" d="M38 84l13.5 13L65 84l-5-7H43z"/>
<path fill="#DFA380" d="M43.5 66h16v14c0 6-16 6-16 0z"/>
<path fill="#F2C3A0" d="M34.5 46c0-15 7-24 17-24s17 9 17 24c0 16-8 27-17 27s-17-11-17-27z"/>
<path fill="#3B2F2E" d="M32.5 47C29 22 40 12 53 12c14 0 20 12 17.5 35-1.5-8-3.5-13-7-16-9 3-18 2-24-1-3 4-6 9-7 17z"/>
<path d="M44 47v2.5M59 47v2.5" stroke="#3B2F2E" stroke-width="3" stroke-linecap="round"/>
<path d="M46 60c3 3.5 8 3.5 11 0" stroke="#A9603F" stroke-width="2" stroke-linecap="round"/>
<path d="M31.5 46c0-42 40-42 40 0" stroke="#21BAFD" stroke-width="4"/>
<rect x="27" y="41" width="9" height="17" rx="4.5" fill="#007DB7"/>
<rect x="67" y="41" width="9" height="17" rx="4.5" fill="#007DB7"/>
<path d="M32 57c1 8 6 11 14 10.5" stroke="#007DB7" stroke-width="2.5" stroke-linecap="round"/>
<circle cx="47" cy="67.5" r="2.5" fill="#007DB7"/>
<path d="M20 114c13-8 40-9 62-1" stroke="#BFD0E0" stroke-width="13" stroke-linecap="round"/>
<path d="M84 112c-16 6-34 7-50 3" stroke="#CBD9E7" stroke-width="12" stroke-linecap="round"/>
<circle cx="33" cy="114" r="6" fill="#F2C3A0"/>
</svg>`);
