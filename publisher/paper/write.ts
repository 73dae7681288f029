import { monthOf, weekdayName } from './calendar';
import { pictureId } from './draw/picture';
import type { Random } from './random';
import { men, surnames, type Town, women } from './region';
import type { Story } from './story';
import type { Article } from './types';

const numerals = [
  'null',
  '',
  'zwei',
  'drei',
  'vier',
  'fünf',
  'sechs',
  'sieben',
  'acht',
  'neun',
  'zehn',
  'elf',
  'zwölf',
];

export type Desk = { random: Random; town: Town; number: number };

/**
 * Fills in a story. Names in braces keep their value within the story:
 * `{w1}` a woman's full name and `{w1n}` her surname, `{m1}` and `{m1n}` a man's, `{dorf}`, `{dorf2}`, `{strasse}`,
 * `{ort}`, `{mayor}`, `{club}`, `{fluss}`, `{gestern}`, `{morgen}`, `{n:5-20}` a number that `{n}` repeats.
 * Small numbers are spelled out; `#` in place of the colon keeps the digits.
 */
function createFiller({ random, town, number }: Desk): (text: string) => string {
  const surname = random.int(0, surnames.length - 1);
  let people = 0;
  const known = new Map<string, string>([
    ['ort', town.name],
    ['mayor', town.mayor],
    ['club', town.club],
    ['fluss', town.river],
    ['gestern', weekdayName(number - 1)],
    ['morgen', weekdayName(number + 1)],
  ]);
  const villages = random.int(0, town.villages.length - 1);
  town.villages.forEach((_, i) => {
    known.set(i ? `dorf${i + 1}` : 'dorf', town.villages[(villages + i) % town.villages.length] ?? '');
  });
  known.set('strasse', random.pick(town.streets));

  const lookUp = (name: string): string => {
    const found = known.get(name);
    if (found !== undefined) return found;
    const person = /^([wm]\d)n?$/.exec(name)?.[1];
    if (person) {
      const last = surnames[(surname + people++ * 7) % surnames.length] ?? '';
      known.set(`${person}n`, last);
      known.set(person, `${random.pick(person.startsWith('w') ? women : men)} ${last}`);
      return known.get(name) ?? '';
    }
    const [, label = '', style, low, high] = /^(\w*)([:#])(\d+)-(\d+)$/.exec(name) ?? [];
    if (!low) throw new Error(`Nothing to fill in for {${name}}`);
    const count = random.int(Number(low), Number(high));
    const value = (style === ':' && numerals[count]) || String(count);
    if (label) known.set(label, value);
    return value;
  };
  return (text) =>
    text
      .replace(/\[([^\]]+)\]/g, (_, choices: string) => random.pick(choices.split('|')))
      .replace(/\{([^}]+)\}/g, (_, name: string) => lookUp(name));
}

/** Whether the story fits the time of year. */
export const inSeason = (story: Story, number: number): boolean => story.months?.includes(monthOf(number)) ?? true;

export function writeArticle(story: Story, id: string, section: string, desk: Desk): Article {
  const { random } = desk;
  const fill = createFiller(desk);
  // The text first: it defines the numbers that title and teaser repeat.
  const paragraphs = fill(story.text.trim()).split(/\s*\n\s*/);
  const ratio = random.pick([1.5, 1.6, 1.78]);
  return {
    id,
    section,
    kicker: fill(story.kicker),
    title: fill(story.title),
    teaser: fill(story.teaser),
    author: story.signed === false ? '' : `${random.pick(random.next() < 0.5 ? women : men)} ${random.pick(surnames)}`,
    place: story.place ?? desk.town.name,
    paragraphs,
    pictures: [
      {
        id: pictureId(story.scene, random.int(1, 999_999), ratio),
        caption: fill(story.caption),
        credit: `Illustration: ${random.pick(['Studio Halbmond', 'Atelier Nordlicht', 'Werkstatt Papierboot'])}`,
        ratio,
      },
    ],
  };
}
