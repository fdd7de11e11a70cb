import { icon } from '@/core/icons/icon';

/** An open lock by day, a closed one by night. */
export const WorkingTimeSvg =
  icon(`<svg width="103" height="120" viewBox="0 0 103 120" fill="none" xmlns="http://www.w3.org/2000/svg">
<defs>
<linearGradient id="own-sky" x1="0" y1="0" x2="0" y2="70" gradientUnits="userSpaceOnUse">
<stop stop-color="#007DB7"/>
<stop offset="1" stop-color="#B7E8FF"/>
</linearGradient>
</defs>
<rect width="103" height="120" fill="url(#own-sky)"/>
<path fill="#1E2747" d="M0 78c30-12 70-24 103-24v66H0z"/>
<path d="M12 96v.1M24 109v.1M87 66v.1M95 84v.1M40 113v.1M68 112v.1" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round"/>
<ellipse cx="55" cy="62" rx="30" ry="33" fill="#3B4FA8"/>
<ellipse cx="51" cy="60" rx="30" ry="33" fill="#5B73E0"/>
<ellipse cx="51" cy="60" rx="24" ry="27" fill="#FFFFFF"/>
<path d="M51 37v4M51 79v4M31 60h4M67 60h4" stroke="#8B97C9" stroke-width="2.5" stroke-linecap="round"/>
<path d="M51 44v16l11 7" stroke="#2C3357" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round"/>
<circle cx="21" cy="27" r="13" fill="#1CEA87"/>
<path d="M17 26v-4a4 4 0 0 1 7.5-1.8" stroke="#FFFFFF" stroke-width="2.5" stroke-linecap="round"/>
<rect x="14.5" y="25.5" width="13" height="9" rx="2" fill="#FFFFFF"/>
<circle cx="83" cy="96" r="13" fill="#EA1C4E"/>
<path d="M79 95v-4a4 4 0 0 1 8 0v4" stroke="#FFFFFF" stroke-width="2.5"/>
<rect x="76.5" y="94.5" width="13" height="9" rx="2" fill="#FFFFFF"/>
</svg>`);
