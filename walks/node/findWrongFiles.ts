/*
 * Checks the files that the app has stored for its current issue against the newspaper, and
 * returns a line for each thing that is wrong. Pages are compared byte by byte, articles just by
 * whether a file name contains their id. An empty list means that nothing was found wrong.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { PageEntry } from '../../src/foundation/records/page';
import type { App } from './runApp';

/** What the newspaper has now. Guests may have every page, if not every article. */
async function fetchPage(url: string): Promise<Buffer | undefined> {
  // Node's own `fetch` is used, not the app's line, so a fault or a lost network of the walk has
  // no influence here. It needs the plain address, as in `ask`.
  const address = new URL(url.replace('tidegram.localhost', '127.0.0.1'));
  address.searchParams.set('guest', 'true');
  const answer = await fetch(address);
  return answer.ok ? Buffer.from(await answer.arrayBuffer()) : undefined;
}

/** Compares the issue on the home screen, with the magazines that are bound in, to what the newspaper has now. */
export async function findWrongFiles({ shown, files }: App): Promise<string[]> {
  const issue = shown.store && files.selectCurrentIssue(shown.store.getState());
  if (!issue) return ['there is no issue'];
  const wrong: string[] = [];

  async function comparePage({ id, page, url, typeUrl }: PageEntry, pubday: string, edition: string): Promise<void> {
    const file = files.getPdfPathWithId(pubday, edition, id, typeUrl);
    const name = `page ${page} of ${edition} ${pubday}`;
    // A page that the newspaper doesn't give gets undefined from `fetchPage`, which isn't `false`,
    // so it isn't reported.
    if (!existsSync(file)) wrong.push(`${name} is missing`);
    else if (url && (await fetchPage(url))?.equals(readFileSync(file)) === false) wrong.push(`${name} is another one`);
  }

  const { pubday, name, pages, inlays } = issue;
  if (pages.length === 0) wrong.push('there is no list of pages');
  const folder = files.getArticleFolder(pubday, name);
  // One string of all names, so that an id is found whatever stands before or after it. Without a
  // folder it is empty.
  const articles = existsSync(folder) ? readdirSync(folder).join() : '';
  for (const page of pages) {
    await comparePage(page, pubday, name);
    for (const { type, uuid = '' } of page.boxlist ?? []) {
      // The id as it stands in file names: "a:b" in quotes becomes a_b.
      const id = uuid.replaceAll('"', '').replaceAll(':', '_');
      if (type === 'AR' && !articles.includes(id)) wrong.push(`article ${id} of page ${page.page} is missing`);
    }
  }
  // A magazine has its own day and edition, which decide where its pages lie.
  for (const inlay of inlays) for (const page of inlay.pages) await comparePage(page, inlay.pubday, inlay.edition);
  return wrong;
}
