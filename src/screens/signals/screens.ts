const Empty = () => null;
export const SignalScreens = { ScreenSignals: () => Empty, ScreenSignalDetail: () => Empty };
