import * as Splash from 'expo-splash-screen';

// The phone shows its own splash until the application has drawn the same picture.
Splash.preventAutoHideAsync();

export const hideNativeSplash = () => Splash.hide();
