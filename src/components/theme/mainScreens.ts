import { page, palette, signalCard, withAlpha, yesNo } from './records';

const sheetInput = {
  title: palette.line,
  borderColor: palette.line,
  text: palette.line,
  background: palette.white,
};

const faded = yesNo(palette.line, withAlpha(palette.line, 50));

export const mainScreens = {
  ScreenLogin: { ...page, visibilityIconFillColor: palette.white },
  ScreenForgetPassword: {
    ...page,
    informationText: palette.white,
    emailText: palette.white,
    buttonText: palette.white,
  },
  ScreenMain: page,
  ScreenNotifications: {
    ...page,
    filterBottomSheet: {
      background: palette.white,
      inputArea: { text: palette.black, background: '#E5E5E5', palceholder: palette.field },
      multipleSelectionModal: {
        background: 'rgba(0,0,0,0.5)',
        oddBackground: palette.white,
        evenBackground: 'rgba(43, 49, 55, 0.1)',
        selectedItemBackground: palette.success,
        selectedItemText: palette.white,
        doneButton: palette.accent,
        doneButtonText: palette.white,
      },
    },
  },
  ScreenSignals: {
    ...page,
    signalCard,
    components: {
      filterBottomSheet: {
        background: palette.white,
        inputArea: sheetInput,
        searchInput: { textColor: palette.line },
        inputColors: yesNo(palette.packageCard, withAlpha(palette.packageCard, 50)),
        filterBox: { borderColor: faded, text: faded },
        passivePicker: { borderColor: faded.false, textColor: faded.false },
        continueButton: { background: palette.accent, buttonText: palette.white },
        cancelButton: { background: palette.quiet, buttonText: palette.dim },
      },
    },
  },
  ScreenSignalDetail: { ...page, signalCard },
};
