/*
 * Checks how an article is split into pieces for reading aloud, and how a piece that is too long
 * is cut further.
 */
import { cutText } from '@/platform/speech/cutText';
import { listSentences } from './listSentences';

const elements = ['title', 'teaser', 'author', 'story'].map((name) => ({ name, map: name }));

// The line break after "Halt!" ends nothing, because a piece ends at a full stop with a blank
// behind it.
test.each([
  ['Eins. Zwei. ', ['Eins.', 'Zwei.']],
  ['Halt!<br>Eins. Zwei', ['Halt! Eins.', 'Zwei.']],
  ['<p>Eins.</p><p>Dr. Zwei&nbsp;kam</p>', ['Eins.', 'Dr.', 'Zwei\u00a0kam.']],
  ['<p></p>', []],
])('the sentences of "%s"', (story, expected) => {
  expect(listSentences({ uuid: 'a', story }, undefined, elements)).toEqual(expected);
});

// The teaser holds markup without text, so it drops out.
test('day, title, teaser and author come first, as far as there are any', () => {
  const article = { uuid: 'a', title: '<b>Tor</b>', teaser: '<br>', author: 'W. Z.', story: 'Eins.' };
  expect(listSentences(article, '2027-01-15T10:00:00', elements)).toEqual([
    'January 15, 2027',
    'Tor',
    'W. Z.',
    'Eins.',
  ]);
});

test('a long text is cut between words', () => {
  expect(cutText('eins zwei drei', 9)).toEqual(['eins zwei', 'drei']);
  // A word longer than the limit is cut within itself.
  expect(cutText('donaudampf', 4)).toEqual(['dona', 'udam', 'pf']);
  expect(cutText('kurz', 9)).toEqual(['kurz']);
});
