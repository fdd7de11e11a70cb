import { icon } from '@/core/icons/icon';
import { korvaneMark } from './korvaneMark';

/** A camera shows what has caused an alarm. */
export const AlarmVerificationSvg =
  icon(`<svg width="103" height="120" viewBox="0 0 103 120" fill="none" xmlns="http://www.w3.org/2000/svg">
<path fill="#E3EBF2" d="M0 12l56 22v70L0 122z"/>
<path fill="#F1F5F9" d="M103 12L56 34v70l47 18z"/>
<path fill="#CBD8E3" d="M56 104l47 18H0z"/>
<path fill="#FF6B6B" fill-opacity=".35" d="M80 50L38 112h46z"/>
<path d="M28 42c4-12 10-17 16-18" stroke="#007DB7" stroke-width="2" stroke-dasharray="3 3"/>
<path d="M79 40c-2-10-6-14-12-16" stroke="#845EF7" stroke-width="2" stroke-dasharray="3 3"/>
<path fill="#BFDEED" d="M41 32c-8 0-11-10-3-13 0-9 10-13 16-8 7-6 17 0 15 8 8 2 6 13-2 13z"/>
<g transform="translate(47.5 13) scale(.2)">${korvaneMark}</g>
<path fill="#FFFFFF" d="M20 43l15 5v21l-15-5z"/>
<path fill="#2C3357" d="M20 58l15 5v6l-15-5z"/>
<circle cx="27.5" cy="54" r="2.5" fill="#EA1C4E"/>
<path fill="#FFFFFF" d="M71 41h18v6H71z"/>
<path fill="#2C3357" d="M73 47h14c0 9-14 9-14 0z"/>
<circle cx="61" cy="81" r="5.5" fill="#F2C3A0"/>
<path fill="#3B2F2E" d="M55.5 80c0-8 11-8 11 0-3-3-8-3-11 0z"/>
<path d="M66 91l9-13" stroke="#F2C3A0" stroke-width="3.5" stroke-linecap="round"/>
<path fill="#21BAFD" d="M54 104V93c0-7 14-7 14 0v11z"/>
<path d="M57.5 104v11M64.5 104v11" stroke="#2C3357" stroke-width="4.5" stroke-linecap="round"/>
</svg>`);
