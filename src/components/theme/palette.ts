/** Colours by their role. A new key in `ColorTheme` takes the one with the matching role. */
export const palette = {
  page: '#2B3137',
  white: '#FFFFFF',
  black: '#000',
  accent: '#21BAFD',
  progress: '#22BAFC',
  track: '#CACBCD',
  quiet: '#EAEAEB',
  dim: '#8B8E91',
  field: '#95989B',
  danger: '#EA1C4E',
  success: '#1CEA87',
  confirm: '#00B46A',
  line: '#555A5F',
  box: '#515559',
  card: '#363B41',
  packageCard: '#343A40',
  premiseCard: '#40464B',
  packageDetail: '#495057',
  productText: '#616681',
  productTitle: '#2C3357',
  cardLabel: '#CED4DA',
  cardBorder: '#868E96',
  link: '#007DB7',
  error: '#D92929',
  productHeader: '#F2F9FB',
  freePackage: '#D3F9D8',
  paidPackage: '#E6F2F8',
  assistant: '#2C70D2',
  switchOff: '#53585D',
  halfWhite: 'rgba(255, 255, 255, 0.5)',
  rule: 'rgba(255, 255, 255, 0.1)',
};

/**
 * A soft shadow falling straight down, in black at a quarter opacity.
 */
export const raised = { boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)' };

/** The alpha digits are hexadecimal: "50" is a third, "80" a half. */
export const withAlpha = (color: string, alpha: string | number = '80') => `${color}${alpha}`;

/** Without `buttonColor` the button has no background. */
export type ButtonColors = { buttonColor?: string; buttonText: string };
export type ProgressBarColors = { mainColor: string; progressColor: string };
/**
 * With named states, the compiler demands a colour for each of them. With the default `string`,
 * any key is allowed and nothing is checked for completeness.
 */
export type StateColors<State extends string = string> = Record<State, string>;
/**
 * The least that a wizard step needs. Presets that spread `wizardStep` carry all of these keys and
 * add their own.
 */
export type WizardStepColors = {
  background: string;
  title: string;
  description: string;
  blueButton: ButtonColors;
  cancelButton: ButtonColors;
  progressBar: ProgressBarColors;
};

/** The colour of a state. An unknown state has none, so that the control keeps its own colour. */
export const stateColor = (colors: Partial<StateColors>, state?: string | boolean): string | undefined =>
  Object.hasOwn(colors, String(state)) ? colors[String(state)] : undefined;

/**
 * The keys are the strings 'true' and 'false' because `stateColor` turns a boolean into a string
 * before the lookup: `stateColor(yesNo('red', 'green'), false)` gives 'green'.
 */
export const yesNo = (yes: string, no: string): StateColors<'true' | 'false'> => ({ true: yes, false: no });

/**
 * The button presets are shared by reference among many screens. To vary one, spread it into a new
 * object instead of assigning to it.
 */
export const primary: ButtonColors = { buttonColor: palette.accent, buttonText: palette.white };
export const secondary: ButtonColors = { buttonColor: palette.quiet, buttonText: palette.dim };
export const destructive: ButtonColors = { buttonColor: palette.danger, buttonText: palette.white };
export const positive: ButtonColors = { buttonColor: palette.success, buttonText: palette.white };
export const detail: ButtonColors = { buttonColor: palette.packageDetail, buttonText: palette.white };
/**
 * Has no `buttonColor` key, so the button is drawn as bare text.
 */
export const textOnly = { buttonText: palette.white };

/**
 * The base of the presets below. They are evaluated from top to bottom, so a preset has to stand
 * after the ones it spreads; otherwise loading the module throws.
 */
export const page = { background: palette.page };
export const titledPage = { ...page, title: palette.white, description: palette.white };

export const wizardEnd = { ...titledPage, blueButton: primary };
/**
 * The start of a wizard looks like its end, plus a cancel button without a background.
 */
export const wizardStart = { ...wizardEnd, cancelButton: textOnly };

/**
 * The explicit type makes a missing or misspelt key a compile error here, before it spreads to the
 * presets and screens built on this one.
 */
export const wizardStep: WizardStepColors = {
  ...titledPage,
  blueButton: primary,
  cancelButton: secondary,
  progressBar: { mainColor: palette.track, progressColor: palette.progress },
};

export const summaryStep = {
  ...wizardStep,
  packageHeader: palette.white,
  packagesListHeader: palette.white,
  packageNotSelected: palette.track,
  generalInformationLabel: palette.field,
  generalInformationValue: palette.white,
  generalInformationBorder: palette.card,
};

export const deviceInfoStep = { ...wizardStep, searchInput: { textColor: palette.field } };

/**
 * The passive lines of the connecting icon are transparent, so just the active ones can be seen.
 */
export const connectionStep = {
  ...wizardStep,
  imageBorderColor: palette.track,
  phaseDescription: palette.white,
  connectingIconActiveLine: palette.white,
  connectingIconPassiveLine: 'transparent',
};

/**
 * The key under `scenario` names the outcome. Only `error` has a colour for a subtitle.
 */
export const resultStep = {
  ...wizardStep,
  tryAgainButton: destructive,
  scenario: {
    success: { borderColor: palette.success, description: palette.white },
    error: { borderColor: palette.danger, description: palette.white, subTitle: palette.white },
  },
};

/**
 * The background equals the page's, so the field stands out by its border alone.
 */
export const darkInputArea = {
  title: palette.white,
  text: palette.field,
  borderColor: palette.field,
  background: palette.page,
};

/**
 * Unlike `darkInputArea`, it has no border colour; a field of 20% white lightens whatever lies
 * behind it.
 */
export const fadedInputArea = {
  title: palette.halfWhite,
  field: 'rgba(255, 255, 255, 0.2)',
  text: palette.white,
  listItem: palette.box,
};

export const sheet = { background: palette.white, title: palette.black, description: palette.black };

/**
 * Its keys end in `Color`, unlike those of the input areas above, so one cannot replace the other.
 */
export const sheetInputs = {
  labelColor: palette.line,
  borderColor: palette.line,
  textColor: palette.line,
  backgroundColor: palette.white,
};

/** A white box with a warning and a link. */
export const warning = { background: palette.white, link: palette.link, ...secondary };

/**
 * The two greys are black with the alpha digits 70, which is 112 of 255 or about 44%. A filter
 * item is white on green for `true` and black on nothing for `false`, so the sheet's white shows
 * through.
 */
export const filterBottomSheet = {
  background: palette.white,
  title: palette.black,
  description: '#00000070',
  filterSeparatorColor: '#00000070',
  continueButton: { background: palette.accent, buttonText: palette.white },
  filterItem: {
    background: yesNo(palette.confirm, 'transparent'),
    text: yesNo(palette.white, palette.black),
  },
};

/** The text and arrow of a field that looks faded until it holds a value. */
export const inputColors = yesNo(palette.white, '#ffffff50');

/**
 * The thumb is white in both states, so the track alone tells them apart.
 */
export const permissionSwitch = {
  thumbColor: yesNo(palette.white, palette.white),
  trackColor: yesNo(palette.success, palette.switchOff),
};

/**
 * Both get the default alpha: #515559 becomes #51555980. This works because these entries have six
 * hexadecimal digits; appending digits to an `rgba(...)` entry or to the short `#000` would not
 * give a valid colour.
 */
export const signalCard = { nameField: withAlpha(palette.box), infoField: withAlpha(palette.card) };
