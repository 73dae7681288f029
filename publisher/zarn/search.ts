/*
 * Answers a search with a block of hits as XML nodes. zarnHits translates the parameters of the
 * address into a query for searchArchive, from the newsroom's first day until today, and writes
 * title, excerpt, day, first picture and article address for each hit. The addresses are absolute,
 * built on the origin of the request.
 */
import { searchArchive } from '../archiveSearch';
import { attributes, escapeXml } from '../http/escapeXml';
import type { Newsroom } from '../newsroom';
import { pictureAddress } from './article';

/** A block of hits in all editions; `start` counts from 1, and `section` may name one of them. */
export function zarnHits(newsroom: Newsroom, { origin, searchParams: query }: URL): string {
  const section = query.get('section');
  const { hits } = searchArchive(newsroom, {
    word: query.get('query') ?? '',
    editions: newsroom.editions.filter(({ id }) => !section || id === section),
    from: newsroom.firstDay,
    to: newsroom.clock.today(),
    offset: Math.max(Number(query.get('start') ?? 1) - 1, 0),
    limit: Number(query.get('count') ?? 10),
  });
  const nodes = hits.map(({ id, article, issue, excerpt }) => {
    const [picture] = article.pictures;
    // Bookmarks keep this address longer than any ticket lasts.
    const address = `${origin}/epaper/artikel/${id}.xml?stylesheet=Folvex2Html&channel=Online&guest=true`;
    return [
      `<node${attributes({ xmdId: id })}><channel${attributes({ name: 'Online' })}>`,
      `<Title>${escapeXml(article.title)}</Title><Summary>${escapeXml(excerpt)}</Summary>`,
      `<publication>${issue.day}T00:00:00</publication>`,
      picture ? `<image${attributes({ url: origin + pictureAddress(picture.id) })}/>` : '',
      `<detailedstory${attributes({ href: address })}/></channel></node>`,
    ].join('');
  });
  // The count is the number of nodes in this block, not of all hits in the archive.
  return `<nodes><count>${nodes.length}</count>${nodes.join('\n')}</nodes>`;
}
