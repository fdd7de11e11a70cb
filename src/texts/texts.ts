import { deviceLanguageTag } from '@/platform/language';
import { en } from '@/texts/en/table';
import { tr } from '@/texts/tr/table';

/** Screens build rows and choices from the keys: changing their order or spelling changes the screens. */
export type TextTable = typeof tr;

export type Language = 'tr' | 'en';
const tables: Record<Language, TextTable> = { tr, en };

/** Accounts hold "TR" as well as "tr", devices say "tr-TR". A language without texts becomes English. */
export function languageOf(code?: string | null): Language {
  const language = code?.slice(0, 2).toLowerCase() ?? '';
  return Object.hasOwn(tables, language) ? (language as Language) : 'en';
}

export const getLanguage = () => languageOf(deviceLanguageTag());

/** The language of every screen behind the sign-in, for as long as the application runs. */
export const deviceLanguage = getLanguage();

let currentLanguage = deviceLanguage;
export const getCurrentLanguage = () => currentLanguage;

export function setLanguage(code?: string | null) {
  currentLanguage = languageOf(code);
}

/** A section in the given language, or in the last account's where none is given. */
export const getTextSection = <Section extends keyof TextTable>(
  language: string | undefined,
  section: Section,
): TextTable[Section] => tables[language ? languageOf(language) : currentLanguage][section];

/** A screen's own part of the texts: `useTexts((texts) => texts.ScreenMain)`. */
export const useTexts = <Selection>(select: (texts: TextTable) => Selection) =>
  select(tables[deviceLanguage]);

/** The same for the sign-in screens, which speak the language of the last account. */
export const currentTexts = <Selection>(select: (texts: TextTable) => Selection) =>
  select(tables[currentLanguage]);

/** The text for a value of the backend. Some values have none, and show nothing. */
export const textFor = <Text>(texts: Record<string, Text>, value: string | boolean | null | undefined) =>
  Object.hasOwn(texts, String(value)) ? texts[String(value)] : undefined;

/** Fills in a placeholder such as "{count}". Without a value, the placeholder and the quotes around it are removed. */
export const fillIn = (text: string, value?: string | number | null) =>
  value || value === 0 ? text.replace(/\{\w+\}/, () => String(value)) : text.replace(/\S*\{\w+\}\S* /, '');

/** The capital of "i" is "İ" in Turkish and "I" in English, so capitals follow the language of the text. */
export const upperCase = (text: string, language = deviceLanguage) => text.toLocaleUpperCase(language);

/**
 * Capitalises every word. Names and signal descriptions are Turkish, whatever the language of the page.
 * `textTransform` would turn i into I.
 */
export const withCapitals = (text?: string | null, language: Language = 'tr') =>
  (text ?? '').replace(/[\p{L}\p{N}_][\p{L}\p{M}\p{N}_'’]*/gu, ([first, ...rest]) =>
    [upperCase(first, language), ...rest].join(''),
  );
