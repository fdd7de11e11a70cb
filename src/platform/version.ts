import { nativeApplicationVersion } from 'expo-application';

/** Not read from `package.json` as in the browser: all of that file would be shipped, with the settings in its scripts. */
export const applicationVersion = nativeApplicationVersion ?? '';
