/** The locale library also formats numbers to describe a language, and the first screen would wait for that. */
export const deviceLanguageTag = (): string | undefined => navigator.language;
