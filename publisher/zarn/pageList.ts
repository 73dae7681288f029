/*
 * Describes the pages of an issue as XML: where their files lie, and which areas on them can be
 * tapped. pageList writes an element for each page and takes the content from boxes, which turns
 * the page's articles and adverts into rectangles. Rectangles and page size go through the same
 * conversion, so the app can scale them together.
 */
import { attributes } from '../http/escapeXml';
import type { Newsroom, PublishedIssue } from '../newsroom';
import type { Box, Page } from '../paper/types';

/** The maker measures in hundredths of a point. */
const units = ({ x, y, width, height }: Box) => ({
  x: Math.round(x * 100),
  y: Math.round(y * 100),
  width: Math.round(width * 100),
  height: Math.round(height * 100),
});

function boxes(issue: PublishedIssue, page: Page): string {
  const articles = page.articles.map(({ article, box }, index) => {
    // The box on the page knows only the article itself; the id under which the article can be
    // fetched comes from the issue's list of published articles.
    const uuid = issue.articles.find((candidate) => candidate.article.id === article.id)?.id;
    const images = article.pictures.map(({ id }) => `<Image${attributes({ uuid: id })}/>`).join('');
    // The count starts at 1 on each page: the second article on page 3 is A3-2.
    const name = `A${page.number}-${index + 1}`;
    return `<Box${attributes({ type: 'AR', name, uuid, ...units(box) })}>${images}</Box>`;
  });
  // Adverts carry their link twice, on the box and on the medium in it, and have no uuid, as there
  // is no article to open.
  const ads = page.ads.map(({ id, title, link, box }) => {
    const media = `<Media${attributes({ type: 'link', url: link })}/>`;
    return `<Box${attributes({ type: 'GR', afnrA: id, name: title, url: link, ...units(box) })}>${media}</Box>`;
  });
  // A page 595 points wide is given as 59500, in the unit of the boxes on it.
  const { width, height } = units({ x: 0, y: 0, width: page.width, height: page.height });
  return `<Boxes${attributes({ width, height })}>${[...articles, ...ads].join('')}</Boxes>`;
}

/** `files` is where the pages' files lie. */
export function pageList(newsroom: Newsroom, issue: PublishedIssue, files = '/epaper/seite'): string {
  const pages = issue.pages.map((page) => {
    const id = newsroom.pageId(issue, page);
    // The side follows from page.number, even being left, whereas `page` shows the number that
    // newsroom.printedNumber gives.
    const own = attributes({
      id,
      page: newsroom.printedNumber(page),
      pageType: page.number % 2 === 0 ? 'L' : 'R',
      section: page.section,
      url: `${files}/${id}/seite.pdf`,
      previewSmall: `${files}/${id}/SMALL.jpg`,
      previewMedium: `${files}/${id}/MEDIUM.jpg`,
      modified: newsroom.pageModified(issue, page).toISOString(),
    });
    return `<Page${own}>${boxes(issue, page)}</Page>`;
  });
  const own = attributes({ publicationDay: `${issue.day}T00:00:00`, modified: issue.modified.toISOString() });
  return `<newsstandedition${own}><Pages>${pages.join('\n')}</Pages></newsstandedition>`;
}
