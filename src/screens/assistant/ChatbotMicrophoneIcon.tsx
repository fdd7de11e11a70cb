import { icon } from '@/core/icons/icon';

/** `fill` is the colour of the disc, `color` that of the microphone. */
export const ChatbotMicrophoneIcon =
  icon(`<svg width="50" height="50" viewBox="0 0 50 50" xmlns="http://www.w3.org/2000/svg">
<circle cx="25" cy="25" r="25"/>
<rect x="20" y="11" width="10" height="17" rx="5" fill="currentColor"/>
<path d="M15.5 23v1.5a9.5 9.5 0 0 0 19 0V23M25 34v5M19.5 39h11" fill="none" stroke="currentColor" stroke-width="2.4" stroke-linecap="round"/>
</svg>`);
