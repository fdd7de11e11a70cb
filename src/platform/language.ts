import { getLocales } from 'expo-localization';

/** The language tag that the phone or the browser puts first, "tr-TR" for instance. */
export const deviceLanguageTag = () => getLocales()[0]?.languageTag;
