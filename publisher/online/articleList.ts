/*
 * Writes articles as the XML list of the web site's nodes. An article's place in the list sets its
 * time of day, and only the first one can have a video, made from the address of its picture.
 */
import { attributes, escapeXml } from '../http/escapeXml';
import type { PublishedArticle, PublishedIssue } from '../newsroom';

/** Minutes between two articles of the web site. */
const PACE = 13;

/**
 * Times run backwards from 08:00: the second article gets 07:47 and the one at index 36 gets
 * 00:12. From index 37 on the minutes would be negative, so they stay at 00:00 and don't slip into
 * the day before.
 */
const timeOf = (index: number) => {
  const minutes = 8 * 60 - index * PACE;
  const part = (value: number) => String(value).padStart(2, '0');
  return `${part(Math.max(Math.floor(minutes / 60), 0))}:${part(Math.max(minutes, 0) % 60)}:00`;
};

function node({ id, article }: PublishedArticle, day: string, index: number, origin: string): string {
  const [picture] = article.pictures;
  // The name must arrive encoded, because it is put into the address as it is.
  const address = (kind: string, name: string) => attributes({ url: `${origin}/online/${kind}/${name}` });
  return [
    `<node${attributes({ xmdId: id, name: 'Online' })}>`,
    `<channel${attributes({ name: 'Online' })}>`,
    `<publication>${day}T${timeOf(index)}</publication>`,
    `<Title>${escapeXml(article.title)}</Title>`,
    `<Summary>${escapeXml(article.teaser)}</Summary>`,
    `<location>${escapeXml(article.place)}</location>`,
    picture ? `<image${address('bild', encodeURIComponent(picture.id))}/>` : '',
    // The sky moves over the harbour and the hills.
    picture && index === 0 ? `<video${address('film', `${encodeURIComponent(picture.id)}.webm`)}/>` : '',
    '</channel></node>',
  ].join('');
}

/** Articles of the web site, as the e-paper server lists them. */
export function articleList(articles: PublishedArticle[], { day }: PublishedIssue, origin: string): string {
  const nodes = articles.map((article, index) => node(article, day, index, origin));
  return `<nodes><count>${nodes.length}</count>${nodes.join('\n')}</nodes>`;
}
