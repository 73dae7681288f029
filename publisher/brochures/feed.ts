/*
 * Writes the feed as one string, with an entry for each brochure that links to its cover and its
 * page under the given origin.
 */
import { attributes, escapeXml } from '../http/escapeXml';
import type { NumberedEdition } from '../newsroom';
import { type Brochure, brochures } from './brochures';

const link = (rel: string, href: string) => `<link${attributes({ rel, href })}/>`;

/** The brochures of the week as a feed, each for every edition. */
export function brochureFeed(editions: NumberedEdition[], day: string, origin: string): string {
  // Each edition is listed under its id and again under its number: 'nord' with the number 3 adds
  // both nord and 3. The list is the same for all entries, so it is built once.
  const issues = editions
    .flatMap(({ id, number }) => [id, String(number)])
    .map((id) => `<Issue><id>${id}</id></Issue>`)
    .join('');
  const entry = ({ id, title }: Brochure) =>
    [
      `<entry><id>${id}</id><title>${escapeXml(title)}</title><published>${day}T06:00:00Z</published>`,
      link('enclosure', `${origin}/prospekte/titel/${id}.jpg`),
      link('alternate', `${origin}/prospekte/prospekt/${id}?catalogId=${id}`),
      `<Issues>${issues}</Issues></entry>`,
    ].join('');
  return `<feed xmlns="http://www.w3.org/2005/Atom">${brochures.map(entry).join('\n')}</feed>`;
}
