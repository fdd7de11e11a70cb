/*
 * Checks that the two text tables match and that the text helpers choose, fill in and capitalise
 * as expected. `faults` walks two tables together and is run in both directions, since one run
 * reports just what its first table lacks. The sign-in test changes the current language, which is
 * module state, and leaves it Turkish. The tests after it name their table or language or rely on
 * the Turkish default of `withCapitals`, so they don't depend on that.
 */
import { en } from '@/texts/en/table';
import { deviceForm } from '@/texts/sections';
import {
  currentTexts,
  deviceLanguage,
  fillIn,
  getTextSection,
  languageOf,
  setLanguage,
  textFor,
  upperCase,
  useTexts,
  withCapitals,
} from '@/texts/texts';
import { tr } from '@/texts/tr/table';

/**
 * Values are unknown because a table holds strings, nested groups and lists side by side.
 */
type Texts = { [key: string]: unknown };

/**
 * True for arrays too, so lists are compared index by index, as in "categories.0.items.4". The
 * null check is needed because `typeof null` is 'object'.
 */
const isGroup = (value: unknown): value is Texts => typeof value === 'object' && value !== null;

/** Where `table` lacks a wording that `other` has, or has its keys in another order. */
function faults(table: Texts, other: Texts, path = ''): string[] {
  // Both lists hold the keys that the tables share, one in the order of `table`, the other in that
  // of `other`. For the keys b, a against a, c, b they are "b,a" and "a,b", so the order is
  // reported, while the missing c has no part in it.
  const shared = Object.keys(table).filter((key) => key in other);
  const order = Object.keys(other).filter((key) => key in table);
  return [
    ...(shared.join() === order.join() ? [] : [`${path} in another order`]),
    ...Object.entries(other).flatMap(([key, wording]) => {
      // The path starts empty, so a result begins with a dot, such as ".ScreenLogin.login".
      const [own, where] = [table[key], `${path}.${key}`];
      // Goes deeper only where both sides are groups. A group that is missing altogether falls
      // through to the next line and is reported once, by its own path, instead of once for each
      // text in it.
      if (isGroup(wording) && isGroup(own)) return faults(own, wording, where);
      // An empty text counts as missing unless the other table's is empty too: '' against 'Save'
      // is reported, '' against '' is not.
      return typeof own === typeof wording && (own || !wording) ? [] : [where];
    }),
  ];
}

test('English has a wording wherever Turkish has one', () => {
  // An empty list also proves that the shared keys have the same order at each level, since a
  // difference in order would be an entry of its own.
  expect(faults(en, tr)).toEqual([]);
});

test('Turkish has every wording but those that must stay English only', () => {
  // Looks the other way: what English has and Turkish lacks. The last three parts of a path are
  // enough to recognise an entry, and they keep the list below readable.
  const onlyEnglish = faults(tr, en)
    .filter((path) => !path.endsWith('.beforeName')) // a Turkish question begins with the name
    .map((path) => path.split('.').slice(-3).join('.'));
  // The entries follow the key order of the English table, because `faults` walks its second
  // argument, and `toEqual` compares that order. A new text that is English only fails here, and
  // so does a Turkish text added for one of these. The `categories` entry comes from the edit
  // wizard, whose Turkish sheet leaves them out; the sheet of the add wizard has them.
  expect(onlyEnglish).toEqual([
    ...['IPC', 'GATEWAY', 'IOT', 'FIRE', 'NVR', 'NETWORK_SWITCH'].map(
      (type) => `ScreenDeviceDetails.deviceTypes.${type}`,
    ),
    'ScreenDeviceKorvaneBridgeFormDeviceInfo.dropDownPicker.deviceModel',
    'additionalFields.INTERNAL.partition',
    'components.PackageDetailBottomSheet.categories',
  ]);
});

// `languageOf` looks at the first two characters in lower case: "tr-TR" gives "tr", while "de-DE"
// gives "de", which has no table and becomes English. An empty or null code ends as an empty
// string and takes the same way.
test.each([
  ['tr', 'tr'],
  ['TR', 'tr'],
  ['tr-TR', 'tr'],
  ['en', 'en'],
  ['de-DE', 'en'],
  ['', 'en'],
  [null, 'en'],
])('an account or a device with the language %p reads %s', (code, language) => {
  expect(languageOf(code)).toBe(language);
});

test('the language of an account reaches the sign-in screens and no other', () => {
  // A function, so that the text is read anew after `setLanguage`; a stored string would stay
  // "LOGIN".
  const login = () => currentTexts((texts) => texts.ScreenLogin.login);
  // The test needs a device that isn't Turkish. With a Turkish one, the texts before and after
  // `setLanguage` would be equal and show nothing.
  expect(deviceLanguage).toBe('en');
  expect(login()).toBe('LOGIN');
  setLanguage('TR');
  expect(login()).toBe('GİRİŞ YAP');
  // Without a language, the section comes from the current account's table; the next line shows
  // that a given language goes before it.
  expect(getTextSection(undefined, 'ScreenLogin').login).toBe('GİRİŞ YAP');
  expect(getTextSection('en', 'ScreenLogin').login).toBe('LOGIN');
  // `useTexts` reads `deviceLanguage`, which is fixed when the module loads, so the account's
  // language doesn't reach it.
  expect(useTexts((texts) => texts.ScreenLogin.login)).toBe('LOGIN');
});

// In a replacement string, "$&" would insert the matched placeholder again. `fillIn` passes a
// function instead, so a network called "Home $& 2" comes out unchanged. Undefined and '' both
// count as no network: the placeholder goes together with the quotes that touch it and the space
// behind them.
test.each([
  ['“Ev” WiFi ağının parolasını girin.', tr, 'Ev'],
  ['WiFi ağının parolasını girin.', tr, undefined],
  ['Enter the password for the "Home $& 2" network.', en, 'Home $& 2'],
  ['Enter the password for the network.', en, ''],
])('the Wi-Fi step names the chosen network, or none: %s', (text, table, network) => {
  expect(fillIn(deviceForm(table).ScreenOstra365Form.ScreenOstra365SetWifi.description, network)).toBe(text);
});

// 0 is falsy, so `fillIn` tests for it separately. Otherwise the number would be dropped from the
// sentence as if there were no value.
test('a count of 0 is filled in', () => {
  expect(
    fillIn(tr.ScreenSignals.filterBottomSheet.dropDownPicker.deviceType.SELECTED_ITEMS_COUNT_TEXT, 0),
  ).toBe('0 cihaz tipi seçili');
});

test('values without a text show nothing', () => {
  // 'constructor' is inherited by ordinary objects, so a plain lookup would return a function;
  // `textFor` accepts own keys alone. Null is looked up as the key "null", which doesn't exist.
  const { accountTypes } = en.ScreenCustomers.ScreenCustomerAddWizard.ScreenCustomerAddGeneralInfo;
  expect(['CORPORATE', 'STATE', 'constructor', null].map((type) => textFor(accountTypes, type))).toEqual([
    'CORPORATE',
    undefined,
    undefined,
    undefined,
  ]);
});

test('capitals follow the language of the text', () => {
  expect(upperCase('Add New Device', 'en')).toBe('ADD NEW DEVICE');
  expect(upperCase('Yeni Cihaz Ekle', 'tr')).toBe('YENİ CİHAZ EKLE');
  // A hyphen starts a new word, an apostrophe doesn't: "ofisi-ılıca" gets two capitals, "5'inci"
  // none. A word that begins with a digit keeps its letters, as "3a" does, and "KAT" stays as it
  // is because nothing is put into lower case.
  expect(withCapitals("izmir ofisi-ılıca / 3a blok, 5'inci KAT")).toBe(
    "İzmir Ofisi-Ilıca / 3a Blok, 5'inci KAT",
  );
  // With the Turkish default, the first word would become "İnstallation".
  expect(withCapitals('installation date', 'en')).toBe('Installation Date');
});
