import { icon } from '@/core/icons/icon';

/** Arrows in a circle: one event triggers the next. */
export const ScenarioSvg =
  icon(`<svg width="103" height="120" viewBox="0 0 103 120" fill="none" xmlns="http://www.w3.org/2000/svg">
<ellipse cx="51.5" cy="84" rx="46" ry="23" fill="#B9D6EA"/>
<ellipse cx="51.5" cy="78" rx="46" ry="23" fill="#E3F1FA"/>
<ellipse cx="51.5" cy="78" rx="30" ry="14" fill="#CFE6F5"/>
<path d="M18 52c6-18 22-27 40-25" stroke="#9775FA" stroke-width="4" stroke-linecap="round" stroke-dasharray=".1 8"/>
<path fill="#9775FA" d="M58 19l13 10-15 6zM11 48l13 3-8 13z"/>
<path d="M86 46c-2 17-16 29-34 30" stroke="#DA77F2" stroke-width="4" stroke-linecap="round" stroke-dasharray=".1 8"/>
<path fill="#DA77F2" d="M52 68v16l-13-8zM80 48l7-13 7 13z"/>
<circle cx="51.5" cy="53" r="11" fill="#21BAFD"/>
<path d="M46 53l4 4 7-8" stroke="#FFFFFF" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`);
