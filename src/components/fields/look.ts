import { createContext } from 'react';
import { darkInputArea, fadedInputArea, palette, sheetInputs } from '@/components/theme/palette';

/** The colours of a titled field. */
export type FieldLook = {
  title: string;
  text: string;
  /** By default the colour of `text`. */
  placeholder?: string;
  borderColor: string;
  background: string;
  /** In a sheet the titles stand closer to the fields: there is less room. */
  closeTitles?: boolean;
};

export const darkLook: FieldLook = darkInputArea;

/** For read-only forms, whose fields are faded: white stays legible. */
export const readingLook: FieldLook = { ...darkLook, text: palette.white, borderColor: palette.white };

export const sheetLook: FieldLook = {
  title: sheetInputs.labelColor,
  text: sheetInputs.textColor,
  borderColor: sheetInputs.borderColor,
  background: sheetInputs.backgroundColor,
  closeTitles: true,
};

/** Light boxes on a dark page. */
export const fadedLook: FieldLook = {
  title: fadedInputArea.title,
  text: fadedInputArea.text,
  placeholder: palette.halfWhite,
  borderColor: 'transparent',
  background: fadedInputArea.field,
};

/** The look of fields without a `look` of their own. */
export const UsualLook = createContext(darkLook);

export const fieldSizes = [
  { variableName: 'inputTitleSize', values: { modelFontSize: 14, modelMarginBottom: 7, modelMarginTop: 15 } },
  { variableName: 'closeTitleSize', values: { modelMarginTop: 11, modelMarginBottom: 5 } },
  { variableName: 'inputFieldSize', values: { modelWidth: 335, modelHeight: 50 } },
  { variableName: 'inputTextSize', values: { modelMarginLeft: 10, modelMarginRight: 10, modelFontSize: 16 } },
  { variableName: 'tallFieldSize', values: { modelHeight: 100 } },
] as const;
