/*
 * Checks the plain functions behind the links, without rendering anything: the choice of a target,
 * the messages for unusable configuration, the filling of texts, the spreading of ads and the
 * division of a link's area. Most expectations are exact results, so a change of wording,
 * precedence or proportions shows up here.
 */
import type { GridCellConfig } from '@/config/formats/cells/cell';
import type { LinkConfig } from '@/config/formats/cells/linkCell';
import { checkLink, checkLinkList } from './checkLinks';
import { chooseTarget, type LinkCell, type LinkTarget } from './chooseTarget';
import { fillIssueText } from './fillIssueText';
import { insertAds } from './insertAds';
import { layoutImageLink } from './layoutImageLink';

const query = { field: 'title', regex: 'Rätsel' };

// Each row gives a name, a link without text or picture, the cell that holds it and the target
// expected once a text is added.
it.each<[string, LinkConfig, LinkCell, LinkTarget | undefined]>([
  [
    'a page goes before a screen',
    { destUrl: 'https://a.de', navigateTo: 'x' },
    'link',
    { kind: 'web', url: 'https://a.de' },
  ],
  [
    'an address without http is none',
    { destUrl: 'javascript:x', navigateTo: 'x' },
    'link',
    { kind: 'screen', name: 'x' },
  ],
  ['some cells want a whole address', { destUrl: 'https://a' }, 'loginButton', undefined],
  ['the calendar', { navigateToCalendar: true, jumpToPageQuery: query }, 'link', { kind: 'calendar' }],
  ['lists know no calendar', { navigateToCalendar: true }, 'linkList', undefined],
  ['a page of the issue', { jumpToPageQuery: query }, 'link', { kind: 'page', query }],
  ['half a query is none', { jumpToPageQuery: { field: 'title', regex: '' } }, 'link', undefined],
])('%s', (_name, link, cell, target) => {
  expect(chooseTarget({ text: 'Hier', ...link }, cell)).toEqual(target);
  // The same link without a text shows nothing, so it has no target however good its address is.
  expect(chooseTarget(link, cell)).toBeUndefined();
});

it('says which key a publisher has to mend', () => {
  const cell = (keys: object) => keys as GridCellConfig;
  // The messages are compared in German, so the tests rely on locale answering in that language.
  expect(checkLink(cell({}), 'link')).toEqual({ problem: 'GridLink: fehlender Parameter config.linkConfig!' });
  // A text alone is enough to count as a link, but it leads nowhere, hence the other message.
  expect(checkLink(cell({ text: 'Hier' }), 'link')).toEqual({
    problem: 'GridLink: falscher Parameter config.linkConfig!',
  });
  expect(checkLink(cell({ config: { text: 'Hier', navigateTo: 'x' } }), 'link')).toMatchObject({
    target: { name: 'x' },
  });

  // The cell's own room is drawn once.
  const bare = checkLink(cell({ text: 'Hier', navigateTo: 'x', padding: 8 }), 'link');
  expect(bare).toEqual({ link: { text: 'Hier', navigateTo: 'x' }, target: { kind: 'screen', name: 'x' } });

  const problem = (linkConfig?: unknown) => checkLinkList(cell({ linkConfig }));
  expect(problem()).toEqual({ problem: 'GridLinkList: fehlender Parameter config.linkConfig!' });
  expect(problem({ text: 'Hier' })).toMatchObject({ problem: expect.stringContaining('mehrere Elemente') });
  const calendar = { text: 'Hier', navigateToCalendar: true };
  // The calendar is a target for a single link but not in a list. Elements are counted from 0.
  expect(problem([calendar])).toEqual({ problem: 'GridLink: invalid config.linkConfig. Check element 0.' });
});

it('fills texts with the issue on show', () => {
  // In a replacement string $& would stand for the matched text; fillIssueText passes the edition
  // through a function, which keeps it as it is.
  const issue = { edition: 'Stadt & $& Land', pubday: '2025-12-22', editionCount: 3 };
  const fill = (text: string, format?: string) => fillIssueText(text, issue, format);
  expect(fill('<edition> vom <pubday>', 'DD.MM.YYYY')).toBe('Stadt & $& Land vom 22.12.2025');
  expect(fill('%PUBLDATE%, <editioncount> Ausgaben')).toBe('2025-12-22, 3 Ausgaben');
  // Passing undefined for the format brings in the default, just as leaving it out does.
  expect(fill('<edition><pubday>', undefined)).not.toContain('undefined');
  expect(fillIssueText('Heute <edition><pubday>', { editionCount: 0 })).toBe('Heute ');
});

it('spreads ads over a list', () => {
  // X goes to round(6 / 3) * 1 = 2. The list then has 7 items, so Y goes to round(7 / 3) * 2 = 4.
  expect(insertAds(['a', 'b', 'c', 'd', 'e', 'f'], ['X', 'Y'])).toEqual(['a', 'b', 'X', 'c', 'Y', 'd', 'e', 'f']);
  expect(insertAds([], ['X'])).toEqual(['X']);
});

// 400 is more than 1.618 * 200 = 323.6, so the picture is beside the texts; 300 by 400 puts it
// above them.
it.each([
  [{ width: 400, height: 200 }, false, { isBeside: true, image: { width: 122.24, height: 200 } }],
  [{ width: 400, height: 200 }, true, { isBeside: true, image: { width: 200, height: 200 } }],
  [{ width: 300, height: 400 }, false, { isBeside: false, image: { width: 300, height: 148.32 } }],
  [{ width: 300, height: 400 }, true, { isBeside: false, image: { width: 300, height: 300 } }],
])('divides a link of %j between picture and texts (square: %s)', (size, isSquare, expected) => {
  const { isBeside, image } = layoutImageLink(size, isSquare);
  expect(isBeside).toBe(expected.isBeside);
  // The shares are floating-point products, so they are compared approximately.
  expect(image.width).toBeCloseTo(expected.image.width);
  expect(image.height).toBeCloseTo(expected.image.height);
});
