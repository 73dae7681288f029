/*
 * Checks that the two built-in tables match and how a text is found: first in the device's
 * language, then in German, else empty. The tests set the language through a mocked locale list.
 */
import { mergeDeep } from '../deepMerge';
import { de } from './de';
import { en } from './en';
import { builtInTranslations, locale, setI18nConfig, type TextTable } from './locale';

const mockLocales: string[] = [];
// Jest lifts this call above the imports, so the factory may only use outer variables whose names
// begin with `mock`. The list is read at each call, not when the mock is made.
jest.mock('@/platform/locales', () => ({ preferredLocales: () => mockLocales }));

const keysOf = (table: TextTable, start = ''): string[] =>
  Object.entries(table).flatMap(([name, value]) =>
    typeof value === 'string' ? [start + name] : keysOf(value, `${start}${name}.`),
  );

function useLanguage(tag: string | undefined, translations = builtInTranslations) {
  // The list is changed in place because the mock holds on to it. Without a tag it is empty, which
  // leads to the default language.
  mockLocales.splice(0, mockLocales.length, ...(tag ? [tag, 'de-DE'] : []));
  setI18nConfig(translations);
}

test('both tables have the same keys but two', () => {
  expect(keysOf(de).filter((key) => !keysOf(en).includes(key))).toEqual(['globalPurchase.833', 'sectionlist.title']);
  expect(keysOf(en).filter((key) => !keysOf(de).includes(key))).toEqual([]);
});

test.each([
  ['en-GB', 'Yes', 'Seitenliste'],
  ['de-CH', 'Ja', 'Seitenliste'],
  ['fr-FR', 'Ja', 'Seitenliste'],
  [undefined, 'Ja', 'Seitenliste'],
])('a device in %s', (tag, yes, sectionlist) => {
  useLanguage(tag);
  expect([locale('global.yes'), locale('sectionlist.title'), locale('globalPurchase.999')]).toEqual([
    yes,
    sectionlist,
    '',
  ]);
  // A key that stops at a table, goes on past a text or names an inherited property has no text.
  expect([locale('global'), locale('global.yes.constructor'), locale('constructor.name')]).toEqual(['', '', '']);
});

test('a language file replaces and adds texts of its language', () => {
  const file = { global: { ok: 'Fine' }, own: { text: 'Own' } };
  useLanguage('en-US', { ...builtInTranslations, en: mergeDeep<TextTable>(file, en) });
  expect([locale('global.ok'), locale('global.no'), locale('own.text')]).toEqual(['Fine', 'No', 'Own']);
  useLanguage('sv-SE', { ...builtInTranslations, sv: file });
  expect([locale('global.ok'), locale('global.no')]).toEqual(['Fine', 'Nein']);
});
