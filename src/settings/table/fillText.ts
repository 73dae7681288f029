import { designValueList } from '@/config/look/designValueList';
import { member } from '@/config/look/element';
import { getEnvVersion } from '@/foundation/buildValues';
import { locale } from '@/foundation/texts/locale';

export type ReaderFacts = {
  /** The settings slice, whose fields texts name between percent signs. */
  settings: object;
  deviceType: string | undefined;
  /** Only while the reader is logged in. */
  username?: string;
  abos?: readonly unknown[];
};

type Pair = { name: string; put: (value: string) => string };

/** The first text between two percent signs. */
function findPair(text: string): Pair | undefined {
  const start = text.indexOf('%');
  const end = start < 0 ? -1 : text.indexOf('%', start + 1);
  if (end < 0) return undefined;
  return { name: text.slice(start + 1, end), put: (value) => text.slice(0, start) + value + text.slice(end + 1) };
}

function describeSetting(settings: object, name: string): string {
  const value = member(settings, name);
  const shown = typeof value === 'object' ? member(value, 'title') || member(value, 'name') : value;
  return shown ? String(shown) : '?';
}

export const fillVersion = (text: string): string => text.replaceAll('%APPVERSION%', () => getEnvVersion());

/** Of a choice's row: the first placeholder gives way to the setting that it names. */
export function fillSetting(text: string, settings: object): string {
  const pair = findPair(text);
  return pair ? pair.put(describeSetting(settings, pair.name)) : text;
}

/** Of a number's row: the first placeholder gives way to the number, whatever it names. */
export const fillNumber = (text: string, number: number | undefined): string =>
  findPair(text)?.put(number ? String(number) : '?') ?? text;

/** Of a row that leads on. Beside the app's version a text has one kind of placeholder. */
export function fillText(configured: string, alternative: string, reader: ReaderFacts): string {
  const text = fillVersion(configured);
  if (text.includes('<user>')) {
    return text.replace('<user>', () => reader.username ?? (alternative || locale('global.login')));
  }
  if (text.includes('<abo>')) {
    return text.replace('<abo>', () => (reader.abos ?? []).map((abo) => String(abo).trim()).join(','));
  }
  const pair = findPair(text);
  if (!pair) return text;
  let filled = pair.put(describeSetting(reader.settings, pair.name));
  if (pair.name === 'colorScheme') filled = designValueList().find(({ label }) => label === filled)?.title ?? '';
  const most = reader.deviceType === 'tablet' ? 80 : 20;
  return filled.length > most ? `${filled.slice(0, most - 1)}…` : filled;
}
