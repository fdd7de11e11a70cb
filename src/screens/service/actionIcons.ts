/*
 * Two static icons, each built once at import by passing SVG markup to `icon`; the pieces of each
 * string must join into one well-formed SVG element.
 */
import { icon } from '@/core/icons/icon';

/** A person walking towards a signpost. */
export const SvgBottomSheetCompleteServiceIcon = icon(
  '<svg width="66" height="66" viewBox="0 0 66 66" fill="none" xmlns="http://www.w3.org/2000/svg">' +
    '<path d="M17 23v17M17 26l9 6 8-5M17 26l-8 8M17 40l8 8v12M17 40l-5 10-7 9M35 8h25v16H35zM48 24v37M41 16h13M50 12l4 4-4 4" stroke="#22BAFC" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>' +
    '<circle cx="18" cy="13" r="5" fill="#22BAFC"/></svg>',
);

/**
 * The strokes run between 9 and 41 in a box of 50, which leaves room for the round caps of the 7
 * wide line.
 */
export const SvgBottomSheetXMarkIcon = icon(
  '<svg width="50" height="50" viewBox="0 0 50 50" fill="none" xmlns="http://www.w3.org/2000/svg">' +
    '<path d="M9 9l32 32M41 9L9 41" stroke="#EA1C4E" stroke-width="7" stroke-linecap="round"/></svg>',
);
