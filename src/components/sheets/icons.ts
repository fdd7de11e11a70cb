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

/** The pictograms of every kind of sheet. A sheet that shows only some of them has a key table of its own. */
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

export type BottomSheetIcon = keyof typeof BottomSheetIcons;
