const Empty = () => null;
export const MainScreens = { ScreenMain: () => Empty, ScreenNotifications: () => Empty };
