/** Avoids the locale library: it also formats numbers to describe a language, which delays the first screen. */
export const deviceLanguageTag = (): string | undefined => navigator.language;
