import { preferredLocales } from '@/platform/locales';
import { de } from './de';
import { en } from './en';
import { shell } from './shell';

export type TextTable = { [name: string]: string | TextTable };

/** Text tables by language code. */
export type Translations = { [language: string]: TextTable };

const german: TextTable = { ...de, shell: shell.de };
const english: TextTable = { ...en, shell: shell.en };

export const builtInTranslations: Translations = {
  de: german,
  'de-CH': german,
  'de-DE': german,
  en: english,
  'en-US': english,
  'us-US': english,
};

const DEFAULT_LANGUAGE = 'de';

export const deviceLanguage = () => preferredLocales()[0]?.split('-')[0] || DEFAULT_LANGUAGE;

let tables: (TextTable | undefined)[] = [german];

/** Installs the texts for the device's language; German answers what they lack. */
export function setI18nConfig(translations: Translations): void {
  tables = [translations[deviceLanguage()], translations[DEFAULT_LANGUAGE]];
}

function find(table: TextTable | undefined, path: string[]): string | undefined {
  let node: string | TextTable | undefined = table;
  for (const name of path) {
    if (typeof node !== 'object' || node === null || !Object.hasOwn(node, name)) return undefined;
    node = node[name];
  }
  return typeof node === 'string' ? node : undefined;
}

/** The text of a dotted key; empty when no table has it. */
export function locale(key: string): string {
  const path = key.split('.');
  return find(tables[0], path) ?? find(tables[1], path) ?? '';
}
