/*
 * Checks the file name that an article gets when it is shared, from the stored article through to
 * what the share sheet receives.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { getArticleFile } from '@/foundation/folders/filePaths';
import { documents } from '@/platform/documents';
import { shared } from '@/platform/share/testing';
import { setArticleConfig } from '@/store/slices/article';
import { shareArticle } from './shareArticle';

const article = { uuid: '1', pubday: '2027-01-15', edition: 'stadt' };

// The second title has 79 letters and an emoji of two UTF-16 units, 81 in all. Cutting at 80
// splits the emoji, and its leftover half is dropped, leaving 79.
test.each([
  ['Tor: 3/2!', 'Tor 3 2!.pdf'],
  [`${'a'.repeat(79)}🎉`, `${'a'.repeat(79)}.pdf`],
  ['', 'Artikel.pdf'],
])('%s is passed on as %s', async (title, expected) => {
  const store = await openTestStore({});
  const share = { enabled: true, typeSettings: [{ type: 'default', subject: '%SUBJECT%' }] };
  // Without this mapping no title would be found for `%SUBJECT%`.
  store.dispatch(setArticleConfig({ elementSettings: [{ name: 'title', map: 'title' }], share }));
  await documents.write(getArticleFile('2027-01-15', 'stadt', '1'), JSON.stringify({ title }));
  await store.dispatch(shareArticle({ article, imageList: [], pubDateFormat: 'D.M.YYYY', scheme: 'light' }));
  expect(shared.pop()).toMatchObject({ name: expected });
});
