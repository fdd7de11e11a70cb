import { getLocales } from 'expo-localization';

/** The user's preferred language, such as "tr-TR". */
export const deviceLanguageTag = () => getLocales()[0]?.languageTag;
