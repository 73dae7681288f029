/*
 * Checks the paper through its public methods, from the calendar to the finished PDF and PNG
 * bytes. A sample of issues from both seasons is made once while the file loads, and the tests on
 * layout and text walk through all of it. The drawing tests render only a few pages; readPdf
 * unpacks the PDF streams to get back the text, and the PNG width is read straight from the file
 * header.
 */
import { inflateSync } from 'node:zlib';
import { createPaper } from './paper';
import type { Box, Issue } from './types';

const paper = createPaper();

function getIssue(edition: string, day: string): Issue {
  const issue = paper.issue(edition, day);
  if (!issue) throw new Error(`${edition} did not appear on ${day}`);
  return issue;
}

/** A fortnight in summer and one in winter, all editions. */
const sample = paper.editions.flatMap(({ id }) =>
  [...paper.days(id, '2024-07-01', '2024-07-14'), ...paper.days(id, '2019-12-24', '2020-01-06')].map((day) =>
    getIssue(id, day),
  ),
);

/**
 * Latin1 decoding turns these Windows-1252 bytes into control characters, so they are put back as
 * the printed marks before comparing.
 */
const marks: Record<string, string> = { '\x84': '„', '\x93': '“', '\x96': '–' };

/** What a reader could select in the page: the strings that the PDF shows, without their kerning. */
function readPdf(bytes: Uint8Array): string {
  const file = Buffer.from(bytes);
  let text = '';
  // The search goes on 10 bytes after the start of endstream, because that word followed by a line
  // break contains the search string itself.
  for (let at = file.indexOf('stream\n'); at > 0; at = file.indexOf('stream\n', file.indexOf('endstream', at) + 10)) {
    const content = inflateSync(file.subarray(at + 7, file.indexOf('endstream', at))).toString('latin1');
    for (const [, shown = ''] of content.matchAll(/\[(.*?)\] TJ/g)) {
      // Kerning splits a string into hex parts with numbers between them: [<48> -20 <69>] TJ is
      // joined to 4869 and read as Hi.
      const hex = [...shown.matchAll(/<([0-9a-f]+)>/g)].map(([, part]) => part).join('');
      text += `${Buffer.from(hex, 'hex').toString('latin1')} `;
    }
  }
  return text.replace(/[\x84\x93\x96]/g, (letter) => marks[letter] ?? letter).replace(/\s+/g, ' ');
}

/**
 * The comparisons are strict, so boxes that merely share an edge do not overlap.
 */
const overlap = (a: Box, b: Box): boolean =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

test('appears on every day but Sunday, the supplement on Saturdays', () => {
  // 1 March 2024 was a Friday.
  expect(paper.days('birkenfurt', '2024-03-01', '2024-03-04')).toEqual(['2024-03-04', '2024-03-02', '2024-03-01']);
  expect(paper.days('atempause', '2024-03-01', '2024-03-10')).toEqual(['2024-03-09', '2024-03-02']);
  expect(paper.issue('birkenfurt', '2024-03-03')).toBeUndefined();
  expect(paper.issue('atempause', '2024-03-04')).toBeUndefined();
  // Rolled over, this date would be 1 March, a Friday with an issue, so undefined shows that the
  // date itself is refused.
  expect(paper.issue('birkenfurt', '2024-02-30')).toBeUndefined();
  expect(paper.issue('unknown', '2024-03-01')).toBeUndefined();
});

test('gives the same issue for the same day, and another one the day after', async () => {
  const issue = getIssue('wellhafen', '2021-05-04');
  const again = createPaper().issue('wellhafen', '2021-05-04');
  expect(again).toEqual(issue);
  // Equal bytes also mean that nothing like the time of printing may get into the PDF.
  expect(await paper.pagePdf(getIssue('wellhafen', '2021-05-04'), 1)).toEqual(await paper.pagePdf(issue, 1));
  const lead = (day: string) => getIssue('wellhafen', day).pages[0]?.articles[0]?.article.title;
  expect(lead('2021-05-04')).not.toBe(lead('2021-05-05'));
});

test('keeps boxes on the page and apart from each other', () => {
  for (const { pages } of sample) {
    // Sixteen is the length of the shortest daily plan and of the supplement.
    expect(pages.length).toBeGreaterThanOrEqual(16);
    for (const page of pages) {
      const boxes = [...page.articles, ...page.ads].map(({ box }) => box);
      // Keeps the offending boxes instead of a yes or no, so that a failure prints them. Each pair
      // is compared once, from its earlier box.
      const wrong = boxes.filter(
        (box, i) =>
          box.x < 0 ||
          box.y < 0 ||
          box.x + box.width > page.width ||
          box.y + box.height > page.height ||
          boxes.slice(i + 1).some((other) => overlap(box, other)),
      );
      expect(wrong).toEqual([]);
    }
  }
});

test('tells each story once an issue and leaves no blanks in it', () => {
  for (const { pages } of sample) {
    const articles = pages.flatMap((page) => page.articles.map(({ article }) => article));
    expect(new Set(articles.map(({ title }) => title)).size).toBe(articles.length);
    expect(new Set(articles.map(({ id }) => id)).size).toBe(articles.length);
    for (const { title, teaser, paragraphs, pictures } of articles) {
      const text = [title, teaser, ...paragraphs, ...pictures.map(({ caption }) => caption)].join(' ');
      // Braces, brackets or bars would be left over from a template that was not filled in
      // completely.
      expect(text).not.toMatch(/[{}[\]|]|undefined/);
    }
  }
});

test('prints titles as text and names a corrected page', async () => {
  const issue = getIssue('oberlauen', '2022-10-08');
  for (const page of issue.pages.slice(0, 4)) {
    const text = readPdf(await paper.pagePdf(issue, page.number, 2));
    for (const { article } of page.articles) expect(text).toContain(article.title);
    expect(text).toContain('Aktualisierte Fassung 2');
  }
  expect(readPdf(await paper.pagePdf(issue, 1))).not.toContain('Aktualisierte Fassung');
});

test('draws pages and pictures as wide as asked for', async () => {
  const issue = getIssue('birkenfurt', '2022-10-08');
  const id = issue.pages[0]?.articles[0]?.article.pictures[0]?.id ?? '';
  // In a PNG the width is a big-endian number at byte 16, after the signature and the length and
  // type of the first chunk.
  const pngWidth = (bytes: Uint8Array) => Buffer.from(bytes).readUInt32BE(16);
  expect(pngWidth(await paper.pageImage(issue, 1, 333, 'png'))).toBe(333);
  expect(pngWidth(await paper.picture(id, 200, 'png'))).toBe(200);
  // Every plain object inherits a property called constructor, so this name must not pass for a
  // known one.
  await expect(paper.picture('constructor-1-150', 200, 'png')).rejects.toThrow('No such picture');
  await expect(paper.pagePdf(issue, 99)).rejects.toThrow('no page 99');
});
