/*
 * Lists the issues of a span of days as XML, grouped by day with the newest day first. editionList
 * asks the newsroom for the days of each edition, collects the editions per day and writes an
 * element for each. The id that editionElement puts in comes from day and edition number, and the
 * address of the issue's page list is built from it.
 */
import { addDays } from '../clock';
import { identity } from '../config/identity';
import { attributes } from '../http/escapeXml';
import { issueId } from '../ids';
import type { Newsroom, NumberedEdition } from '../newsroom';

function editionElement(newsroom: Newsroom, edition: NumberedEdition, day: string): string {
  const uuid = issueId(day, edition.number);
  const cover = newsroom.coverId(edition, day);
  return [
    `<edition${attributes({ id: edition.id, uuid, longEditon: `${newsroom.paper.name} ${edition.title}` })}>`,
    `<preview${attributes({ uuid: cover, previewMedium: `/epaper/titel/${cover}.jpg` })}/>`,
    `<pages${attributes({ href: `/epaper/seiten/${uuid}.xml` })}/>`,
    '</edition>',
  ].join('');
}

/**
 * Issue days between two distances from today, in days back. An evening issue for tomorrow is already out today, so
 * a window that reaches today has no newer end.
 */
export function editionList(newsroom: Newsroom, from: number, to: number): string {
  const today = newsroom.clock.today();
  // With from 7 and to 14 the span runs from 14 days ago to 7 days ago; with from 0 it ends 31
  // days ahead. However large `to` is, the span starts no more than 4000 days back.
  const oldest = addDays(today, -Math.min(to, 4000));
  const newest = addDays(today, from > 0 ? -from : 31);
  const byDay = new Map<string, NumberedEdition[]>();
  // Editions are added in the newsroom's order, which therefore is also their order within a day.
  for (const edition of newsroom.editions) {
    for (const day of newsroom.days(edition, oldest, newest)) byDay.set(day, [...(byDay.get(day) ?? []), edition]);
  }
  // Days are ISO text, so comparing them as text orders them by time; b before a puts the newest
  // first.
  const days = [...byDay].sort(([a], [b]) => b.localeCompare(a));
  const elements = days.map(([day, editions]) => {
    const content = editions.map((edition) => editionElement(newsroom, edition, day)).join('');
    return `<publicationDay${attributes({ date: `${day}T00:00:00.000+01:00` })}>${content}</publicationDay>`;
  });
  const title = `<title${attributes({ id: identity.paper })}>${elements.join('\n')}</title>`;
  return `<newsstandeditions><tenant${attributes({ id: identity.tenant })}>${title}</tenant></newsstandeditions>`;
}
