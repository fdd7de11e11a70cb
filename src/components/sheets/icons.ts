/*
 * Maps short keys to the sheet icons, with both information keys sharing one icon.
 */
import {
  SvgIconBottomSheetBigCheck,
  SvgIconBottomSheetCheck,
  SvgIconBottomSheetDelete,
  SvgIconBottomSheetError,
  SvgIconBottomSheetPublish,
  SvgIconBottomSheetQuestion,
  SvgIconBottomSheetWarning,
  SvgIconInformationPurple,
} from '@/core/icons/icons';

export const BottomSheetIcons = {
  questionIcon: SvgIconBottomSheetQuestion,
  checkIcon: SvgIconBottomSheetCheck,
  publishIcon: SvgIconBottomSheetPublish,
  errorIcon: SvgIconBottomSheetError,
  warningIcon: SvgIconBottomSheetWarning,
  deleteIcon: SvgIconBottomSheetDelete,
  bigCheckIcon: SvgIconBottomSheetBigCheck,
  informationPurpleIcon: SvgIconInformationPurple,
  informationIcon: SvgIconInformationPurple,
};

/**
 * Derived from the map's keys, so a new entry there extends this type, and renaming a key breaks
 * the code that still uses the old one.
 */
export type BottomSheetIcon = keyof typeof BottomSheetIcons;
