/*
 * Lists the supplements that came out in the weeks up to a given day, as XML. Each magazine among
 * the editions is asked for its days in that span, and each day becomes an element with cover and
 * page list, grouped by magazine and not by day.
 */
import { addDays } from '../clock';
import { attributes } from '../http/escapeXml';
import { issueId } from '../ids';
import type { Newsroom } from '../newsroom';

/**
 * Four weeks are 28 days, so a request for the 29th of a month reaches back to the 1st.
 */
const WEEKS = 4;

/** The magazines of the last weeks, which every edition has. */
export function supplementList(newsroom: Newsroom, day: string): string {
  const magazines = newsroom.editions.filter(({ kind }) => kind === 'supplement');
  const supplements = magazines.flatMap((edition) =>
    newsroom.days(edition, addDays(day, -7 * WEEKS), day).map((published) => {
      // Built from day and edition number as in the list of editions, so the address of the page
      // list works the same way for a magazine.
      const id = issueId(published, edition.number);
      const cover = newsroom.coverId(edition, published);
      const own = attributes({
        id,
        edition: edition.id,
        longEdition: edition.title,
        title: 'Beilagen',
        type: 'S',
        publicationDay: `${published}T00:00:00`,
      });
      const preview = attributes({ uuid: cover, previewMedium: `/epaper/titel/${cover}.jpg` });
      return `<supplement${own}><preview${preview}/><pages${attributes({ href: `/epaper/seiten/${id}.xml` })}/></supplement>`;
    }),
  );
  return `<supplements>${supplements.join('\n')}</supplements>`;
}
