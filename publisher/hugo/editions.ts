/*
 * Turns the newsroom's editions and issues into the JSON documents of the Hugo server. Lists of
 * issues show first pages alone, while the document of one issue holds its pages with the boxes on
 * them. Both put the page documents beside the editions, and a page points to its own by a numeric
 * id. Nothing is stored here, so each call shows the newsroom as it is at that moment.
 */
import { issueId, itemId } from '../ids';
import type { Newsroom, NumberedEdition, PublishedIssue } from '../newsroom';
import type { Box, Page } from '../paper/types';

export const editionDefs = ({ editions, clock, firstDay }: Newsroom) => ({
  editionDefs: [
    ...editions.map(({ number, id, title, kind }, index) => ({
      id: number,
      sort: index + 1,
      name: title,
      editioName: id,
      comment: title,
      trial: kind === 'supplement',
      default: index === 0,
      virtualEdition: false,
      rangeStartDate: firstDay,
      rangeEndDate: clock.today(),
    })),
    // Groups all editions for the server's own search; no issue of it ever appears.
    { id: 999, sort: 0, name: 'Alle Ausgaben', comment: 'Alle', trial: false, default: false, virtualEdition: true },
  ],
});

/**
 * The id stays text in the addresses and becomes a number in the document. Its fourteen digits,
 * such as 20240507101001 for page 1 of edition 101, still fit a number exactly.
 */
export function pageDoc(id: string, origin: string) {
  const file = (key: string, name: string) => ({
    key,
    url: `${origin}/hugo/files/${id}/${name}`,
    type: name.split('.').at(-1),
  });
  return {
    id: Number(id),
    pageDocUrls: [
      file('HIGHRES', 'seite.pdf'),
      file('PREVIEW_2048', 'HIGHRES.jpg'),
      file('THUMBNAIL', 'SMALL.jpg'),
      file('LOWRES', 'COVER.jpg'),
      file('COVER', 'COVER.jpg'),
      file('PAGEZIP', 'seite.zip'),
    ],
  };
}

/** Supplements of the day, which the reader gets between the pages. */
function inlays(newsroom: Newsroom, edition: NumberedEdition, day: string) {
  // Without this, a supplement would list itself, since it is among the supplements of its own
  // day.
  if (edition.kind === 'supplement') return [];
  // A supplement bound in from an earlier day keeps that day in its id and date, so the day of the
  // surrounding issue must not be used here.
  return newsroom.supplements(day).map(({ edition: { number, title }, day: published }) => ({
    editionDefId: number,
    editionId: Number(issueId(published, number)),
    name: title,
    publicationDate: published,
  }));
}

/** Issues of an edition with their first pages only. */
export function covers(newsroom: Newsroom, edition: NumberedEdition, from: string, to: string, origin: string) {
  const days = newsroom.days(edition, from, to);
  // The id is worked out without loading the issue, so a list over years doesn't push issues out
  // of the newsroom's small store.
  const firstPage = (day: string) => itemId(day, edition.number, 1);
  return {
    count: days.length,
    editions: days.map((day) => ({
      editionDefId: edition.number,
      editionId: Number(issueId(day, edition.number)),
      publicationDate: day,
      inlayEditionDefs: inlays(newsroom, edition, day),
      pages: [{ pageDocId: Number(firstPage(day)), pageNumber: 1 }],
    })),
    pageDocs: days.map((day) => pageDoc(firstPage(day), origin)),
  };
}

/**
 * Box ids are the page number times 100 plus the place, with ads starting at 50: on page 3 the
 * second article is 301 and the first ad 350. They stay distinct as long as a page has no more
 * than 50 of either. An article that lies on two pages has the same articleId in both boxes,
 * because the issue numbers it once.
 */
function boxes(issue: PublishedIssue, page: Page) {
  const place = ({ x, y, width, height }: Box) => ({ x, y, width, height });
  return [
    ...page.articles.map(({ article, box }, index) => ({
      type: 'ART',
      boxId: page.number * 100 + index,
      articleId: Number(issue.articles.find((candidate) => candidate.article.id === article.id)?.id),
      ...place(box),
    })),
    ...page.ads.map(({ id, title, link, box }, index) => ({
      type: 'CUST',
      afnrA: id,
      boxId: page.number * 100 + 50 + index,
      meta: { assetType: 'http', assetExternalId: link, assetTitle: title },
      ...place(box),
    })),
  ];
}

/**
 * The page number counts through the issue, while the pagination is the printed number, which
 * starts again in a second book: if that begins at page 9, page 10 is printed as 2.
 */
export function issueDocument(newsroom: Newsroom, issue: PublishedIssue, origin: string) {
  const { id, day, edition, pages, modified } = issue;
  const pageDocId = (page: Page) => newsroom.pageId(issue, page);
  return {
    editions: [
      {
        editionDefId: edition.number,
        editionId: Number(id),
        publicationDate: day,
        updateTS: modified.toISOString(),
        inlayEditionDefs: inlays(newsroom, edition, day),
        pages: pages.map((page) => ({
          pageDocId: Number(pageDocId(page)),
          pageNumber: page.number,
          pagination: String(newsroom.printedNumber(page)),
          department: page.section,
          originalPageWidth: page.width,
          originalPageHeight: page.height,
          updateTS: newsroom.pageModified(issue, page).toISOString(),
          boxes: boxes(issue, page),
        })),
      },
    ],
    pageDocs: pages.map((page) => pageDoc(pageDocId(page), origin)),
  };
}
