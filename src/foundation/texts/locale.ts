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

let installed: Translations = { [DEFAULT_LANGUAGE]: german };
/** The device's; asking the device for each text would take too long. */
let language = DEFAULT_LANGUAGE;

export function setI18nConfig(translations: Translations): void {
  installed = translations;
  language = deviceLanguage();
}

function find(table: TextTable | undefined, path: string[]): string | undefined {
  let node: string | TextTable | undefined = table;
  for (const name of path) {
    if (typeof node !== 'object' || node === null || !Object.hasOwn(node, name)) return undefined;
    node = node[name];
  }
  return typeof node === 'string' ? node : undefined;
}

/**
 * The text of a dotted key in the device's language; German answers what that lacks. Empty when no table has it. What is
 * on show while the publisher's texts come takes the translations as a value: the compiler keeps what has none.
 */
export function locale(key: string, translations = installed): string {
  const path = key.split('.');
  return find(translations[language], path) ?? find(translations[DEFAULT_LANGUAGE], path) ?? '';
}
