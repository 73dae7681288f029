/*
 * Checks the texts, the media type and the file name with which a page is shared.
 */
import { getPageMediaType, getShareTexts, nameSharedPage } from './shareTexts';

const page = { id: 1, section: 'Sport' };

// Without a `default` entry the section becomes the subject. With one, every placeholder is
// replaced, and header and footer are joined without a separator: the space comes from `Lies! `
// itself.
test.each([
  [undefined, 'Sport', 'Sport\n\n'],
  [{ type: 'other', subject: 'x' }, 'Sport', 'Sport\n\n'],
  [
    { type: 'default', subject: '%SUBJECT%: %SUBJECT%', headerText: 'Lies! ', footerText: 'Ende' },
    'Sport: Sport',
    'Lies! Ende\n\n',
  ],
  [{ type: 'default' }, '', '\n\n'],
])('texts with the settings %j', (settings, subject, message) => {
  expect(getShareTexts(page, { typeSettings: settings && [settings] })).toEqual({ subject, message });
});

test('a page image is shared as an image', () => {
  expect([undefined, 'pdf', 'jpg', 'webp'].map((typeUrl) => getPageMediaType({ id: 1, typeUrl }))).toEqual([
    'application/pdf',
    'application/pdf',
    'image/jpeg',
    'image/webp',
  ]);
});

test('a shared page is named by its edition, its day and its number', () => {
  const issue = { name: '101', publicationDay: '2027-01-15' };
  const definition = { title: 'Birkenfurt' };
  expect(nameSharedPage(issue, { id: 1, page: 3 }, definition)).toBe('Birkenfurt 2027-01-15 3');
  // Without a definition the issue's own name is used, and a missing number leaves no trailing
  // space.
  expect(nameSharedPage(issue, { id: 1 }, undefined)).toBe('101 2027-01-15');
});
