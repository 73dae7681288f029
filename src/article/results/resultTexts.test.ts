/*
 * Pins down how titles, texts and days of publication are made ready for a result row, including
 * missing and unreadable input.
 */
import { dayjs } from '@/foundation/dayjs';
import { cleanResultText, cleanResultTitle, writeResultDay } from './resultTexts';

it.each([
  ['Neuer\nSteg &amp; <b>Fähre</b>', 'Neuer Steg &  Fähre'],
  [undefined, ''],
])('shows the title %j as plain text', (title, shown) => {
  expect(cleanResultTitle(title)).toBe(shown);
});

// The non-breaking space survives because only runs of ordinary spaces are shortened; marked text
// keeps its `<i>` but loses the break.
it.each([
  ['plain', false, '<p>Der Steg   ist&nbsp;<i>neu</i>.</p><p>Er hält.</p>', 'Der Steg ist\u00a0neu. Er hält.'],
  ['marked', true, ' Der <i>Steg</i>   ist<br> neu. ', 'Der <i>Steg</i> ist neu.'],
  ['missing', false, undefined, ''],
])('shows a %s text', (_, isMarked, text, shown) => {
  expect(cleanResultText(text, isMarked)).toBe(shown);
});

it.each([
  ['2024-05-10', undefined, 'Fr 10.05.2024'],
  ['2024-05-10T08:30:00+02:00', 'D. MMMM yyyy', '10. Mai 2024'],
  ['neulich', undefined, ''],
  [undefined, undefined, ''],
])('writes the day %s', (publication, format, written) => {
  // "Fr" and "Mai" come from the language set here.
  dayjs.locale('de');
  expect(writeResultDay(publication, format)).toBe(written);
});
