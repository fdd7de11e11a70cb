/*
 * Maps the screens outside the customer, premise, device and product areas to their colours:
 * login, the main screen, notifications and signals. Each starts from `page` and adds the colours
 * of its own parts.
 */
import { page, palette, primary, secondary, sheet, signalCard } from './palette';

/**
 * Title, border and text share one grey on white. The notification filter has its own input
 * colours instead, where border and background are equal, so no outline shows.
 */
const sheetInput = {
  title: palette.line,
  borderColor: palette.line,
  text: palette.line,
  background: palette.white,
};

/**
 * The signal list and the signal detail share one `signalCard` object, which keeps their cards
 * alike.
 */
export const mainScreens = {
  ScreenLogin: { ...page, visibilityIconFillColor: palette.white },
  ScreenForgetPassword: {
    ...page,
    informationText: palette.white,
    emailText: palette.white,
    buttonText: palette.white,
  },
  ScreenMain: {
    ...page,
    topDrawerOptionBorder: palette.rule,
    topDrawerOptionItemText: palette.white,
    infoBoxBorder: palette.line,
    technicalServiceChartInnerContainer: palette.card,
    technicalServicePercentChartContainer: palette.line,
    technicalServicePercentChart: palette.accent,
  },
  ScreenNotifications: {
    ...page,
    card: palette.card,
    filterBottomSheet: {
      ...sheet,
      inputArea: { title: palette.line, text: palette.black, borderColor: '#E5E5E5', background: '#E5E5E5' },
      button: primary,
      multipleSelectionModal: {
        selectedItemBackground: palette.success,
        selectedItemText: palette.white,
        evenBackground: 'rgba(43, 49, 55, 0.1)',
        oddBackground: palette.white,
      },
    },
  },
  ScreenSignals: {
    ...page,
    signalCard,
    filterBottomSheet: {
      clean: palette.link,
      inputArea: sheetInput,
      continueButton: primary,
      cancelButton: secondary,
    },
  },
  ScreenSignalDetail: { ...page, signalCard },
};
