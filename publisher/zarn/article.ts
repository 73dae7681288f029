/*
 * Writes one published article as the XML channel that the reader's app loads and that the issue's
 * zip contains. articleXml puts day, page and time of change first, then the texts, the pictures
 * and, if there is one, the spoken version. The small helpers each return a finished piece of XML,
 * and the pieces are joined by line breaks.
 */
import { attributes, escapeXml } from '../http/escapeXml';
import type { PublishedArticle, PublishedIssue } from '../newsroom';
import type { Article, Picture } from '../paper/types';
import { storyHtml } from '../storyHtml';

/**
 * The content goes in as it is, since the body consists of HTML from storyHtml. Plain text has to
 * pass through escapeXml before it gets here.
 */
const element = (name: string, content: string) => `<element${attributes({ name })}>${content}</element>`;

/**
 * Encoding turns a slash in an id into %2F, so the last part of the address is always the whole
 * picture name; articleFiles relies on this when it names files.
 */
export const pictureAddress = (id: string) => `/epaper/bild/${encodeURIComponent(id)}.jpg`;

function mediaObject({ id, caption, credit }: Picture): string {
  const own = attributes({ type: 'image', url: pictureAddress(id), uid: id });
  const texts = element('Unterschrift', escapeXml(caption)) + element('Quelle', escapeXml(credit));
  return `<mediaobject${own}>${texts}</mediaobject>`;
}

/**
 * Returns a list so that an article without an audio project adds no element and no blank line.
 */
const spokenVersion = ({ audioProject }: Article): string[] =>
  audioProject ? [`<mediaobject type="audio">${element('projectid', audioProject)}</mediaobject>`] : [];

export function articleXml(issue: PublishedIssue, { article, page }: PublishedArticle): string {
  return [
    `<channel${attributes({ name: 'Online' })}>`,
    `<meta><publication>${issue.day}T00:00:00</publication><absolutePage>${page}</absolutePage>`,
    `<modified>${issue.modified.toISOString()}</modified></meta>`,
    element('section', escapeXml(article.section)),
    element('overline', escapeXml(article.kicker)),
    element('title', escapeXml(article.title)),
    element('teaser', escapeXml(article.teaser)),
    element('body', storyHtml(article)),
    element('Author', escapeXml(article.author)),
    element('location', escapeXml(article.place)),
    ...article.pictures.map(mediaObject),
    ...spokenVersion(article),
    '</channel>',
  ].join('\n');
}
