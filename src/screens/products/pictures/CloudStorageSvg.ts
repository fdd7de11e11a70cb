import { icon } from '@/core/icons/icon';

/** Ones and zeros that rise to the cloud. */
export const CloudStorageSvg =
  icon(`<svg width="103" height="120" viewBox="0 0 103 120" fill="none" xmlns="http://www.w3.org/2000/svg">
<rect width="103" height="120" fill="#BFDEED"/>
<ellipse cx="51.5" cy="94" rx="42" ry="19" fill="#A5CDE1"/>
<ellipse cx="51.5" cy="90" rx="42" ry="19" fill="#E3F2F9"/>
<path fill="#9DBFD1" d="M23 90l28.5 14L80 90v4l-28.5 14L23 94z"/>
<path fill="#FFFFFF" d="M23 90l28.5-14L80 90l-28.5 14z"/>
<path d="M37 82V71M51 88V77M65 82V71M44 68V57M58 68V57M37 54V43M51 52V41M44 37V26M65 54V43M58 36V25" stroke="#007DB7" stroke-width="2.5" stroke-linecap="round"/>
<g stroke="#21BAFD" stroke-width="2.5">
<ellipse cx="44" cy="80" rx="2.7" ry="5"/>
<ellipse cx="58" cy="80" rx="2.7" ry="5"/>
<ellipse cx="37" cy="62" rx="2.7" ry="5"/>
<ellipse cx="51" cy="64" rx="2.7" ry="5"/>
<ellipse cx="65" cy="62" rx="2.7" ry="5"/>
<ellipse cx="44" cy="46" rx="2.7" ry="5"/>
<ellipse cx="58" cy="47" rx="2.7" ry="5"/>
<ellipse cx="51" cy="30" rx="2.7" ry="5"/>
<ellipse cx="51" cy="14" rx="2.7" ry="5" opacity=".5"/>
</g>
</svg>`);
