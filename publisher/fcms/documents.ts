/*
 * Turns the newsroom's editions, issues and articles into the JSON structures served under /fcms/.
 * The documents lead from one to the next: issue lists point to issues, issues to page files and
 * articles, articles to pictures. The addresses are absolute, built from the origin that the
 * caller passes in. Nothing is stored here, so each call reflects the newsroom at that moment. Ids
 * are sent as numbers in many places, which requires the underlying strings to be numeric.
 */
import { identity } from '../config/identity';
import { issueId } from '../ids';
import type { Newsroom, NumberedEdition, PublishedArticle, PublishedIssue } from '../newsroom';
import type { Box, Page } from '../paper/types';
import { pageSizes } from '../pressFiles';
import { storyHtml } from '../storyHtml';

const publication = { ident: identity.paper };

/** The cover's id changes with the cover. */
function issueHead(newsroom: Newsroom, edition: NumberedEdition, day: string, origin: string) {
  // Fetched once, so that the id and the address always name the same cover. A new cover gets a
  // new address, and a copy kept under the old one isn't mistaken for it.
  const cover = newsroom.coverId(edition, day);
  return {
    publicationDay: day,
    mainUrl: `${origin}/fcms/ausgaben/${issueId(day, edition.number)}/`,
    previewPicture: { id: cover, url: `${origin}/fcms/titel/${cover}.jpg`, type: 'image/jpeg' },
  };
}

/**
 * One entry for each supplement and each of its days between from and to. The same day for both
 * gives the supplements of that day.
 */
function supplementsOf(newsroom: Newsroom, from: string, to: string, origin: string) {
  const supplements = newsroom.editions.filter(({ kind }) => kind === 'supplement');
  return supplements.flatMap((edition) =>
    newsroom.days(edition, from, to).map((day) => ({
      id: Number(issueId(day, edition.number)),
      name: edition.title,
      ...issueHead(newsroom, edition, day, origin),
    })),
  );
}

/**
 * The index is counted after the filter, so the main edition is the first local one, wherever
 * supplements stand in the list. Only that edition has info pushes active. The shortcut is the
 * start of the id: "nordtal" gives "NOR". Supplements appear twice, the second time marked as
 * free.
 */
export function definitions(newsroom: Newsroom, monthAgo: string, origin: string) {
  return {
    editionList: newsroom.editions
      .filter(({ kind }) => kind === 'local')
      .map(({ number, id, title }, index) => ({
        id: number,
        name: title,
        shortcut: id.slice(0, 3).toUpperCase(),
        editioName: id,
        comment: `Lokalausgabe ${title}`,
        isMainEdition: index === 0,
        virtualEdition: false,
        publication,
        isDownloadPushActive: true,
        isInfoPushActive: index === 0,
      })),
    supplementList: supplementsOf(newsroom, monthAgo, newsroom.clock.today(), origin),
    prospectList: supplementsOf(newsroom, monthAgo, newsroom.clock.today(), origin).map((magazine) => ({
      ...magazine,
      permission: 'free',
    })),
  };
}

export function issueList(newsroom: Newsroom, editions: NumberedEdition[], from: string, to: string, origin: string) {
  const issues = editions.flatMap((edition) =>
    newsroom.days(edition, from, to).map((day) => ({
      edition: { id: edition.number },
      publication,
      ...issueHead(newsroom, edition, day, origin),
      prospectList: supplementsOf(newsroom, day, day, origin),
    })),
  );
  // Newest first. Days are compared as text, which relies on a format whose alphabetical order is
  // that of the calendar. Issues of the same day keep the order of the editions, because sorting
  // is stable.
  return { issueList: issues.sort((a, b) => b.publicationDay.localeCompare(a.publicationDay)) };
}

/** Layers lie on a grid of whole points. */
const position = ({ x, y, width, height }: Box) => ({
  positionX: Math.round(x),
  positionY: Math.round(y),
  positionWidth: Math.round(width),
  positionHeight: Math.round(height),
});

/**
 * Articles count from page number times 100, advertisements from 50 above that: on page 3 the
 * second article is 301 and the first advertisement 350. The two ranges stay apart as long as a
 * page has no more than 50 articles.
 */
function layers(issue: PublishedIssue, page: Page, origin: string) {
  return [
    ...page.articles.map(({ article, box }, index) => {
      // The page knows the article but not its published id, which is looked up in the issue. Each
      // article on a page must therefore be in issue.articles too.
      const id = Number(issue.articles.find((candidate) => candidate.article.id === article.id)?.id);
      const link = { id, mainUrl: `${origin}/fcms/artikel/${id}` };
      return { id: page.number * 100 + index, type: 'article', article: link, ...position(box) };
    }),
    ...page.ads.map(({ link, box }, index) => ({
      id: page.number * 100 + 50 + index,
      type: 'externalurl',
      external: { mainUrl: link },
      ...position(box),
    })),
  ];
}

export function issueDocument(newsroom: Newsroom, issue: PublishedIssue, origin: string) {
  return {
    issue: {
      publicationDate: issue.day,
      pageContentChanged: issue.modified.toISOString(),
      updateTS: issue.modified.toISOString(),
      pageList: issue.pages.map((page) => {
        const id = newsroom.pageId(issue, page);
        const files = `${origin}/fcms/seiten/${id}`;
        const width = pageSizes.HIGHRES;
        // Keeps the page's proportions. If the width were 1500, a page of 300 by 450 would get a
        // height of 2250.
        const height = Math.round((width * page.height) / page.width);
        return {
          id: Number(id),
          number: newsroom.printedNumber(page),
          type: 'page',
          name: page.section,
          ressortName: page.section,
          isPanorama: false,
          pdfUrl: `${files}/seite.pdf`,
          pdfWidth: page.width,
          pdfHeight: page.height,
          picture: { url: `${files}/HIGHRES.jpg`, type: 'image/jpeg', width, height },
          previewPicture: { url: `${files}/SMALL.jpg`, type: 'image/jpeg' },
          pageContentChanged: newsroom.pageModified(issue, page).toISOString(),
          layerList: layers(issue, page, origin),
        };
      }),
    },
  };
}

/**
 * The article's address in layers carries the same id as this document. Picture ids are encoded
 * for the address, so "a b" becomes "a%20b.jpg", while the id field keeps them unchanged.
 */
export const articleDocument = (issue: PublishedIssue, { id, article }: PublishedArticle, origin: string) => ({
  layer: {
    article: {
      id: Number(id),
      editDate: issue.modified.toISOString(),
      publicationDay: issue.day,
      authorText: article.author,
      title: article.title,
      teaser: article.teaser,
      superscript: article.kicker,
      body: storyHtml(article),
      pictureList: article.pictures.map(({ id: picture, caption, credit }) => ({
        id: picture,
        url: `${origin}/fcms/bilder/${encodeURIComponent(picture)}.jpg`,
        text: caption,
        photographer: credit,
      })),
    },
  },
});

export function sections(issue: PublishedIssue | undefined, origin: string) {
  // A Set keeps the order of first appearance, so sections follow the pages, each named once.
  // Without an issue the list is empty.
  const names = [...new Set(issue?.pages.map(({ section }) => section))];
  const entry = (name: string, id: number) => ({ id, name, mainUrl: `${origin}/fcms/newsressorts/${id}/` });
  // Ids are positions counted from 1, not lasting names. If a new section appears in front, those
  // behind it move up by one.
  return { ressortList: names.map((name, index) => entry(name, index + 1)) };
}
