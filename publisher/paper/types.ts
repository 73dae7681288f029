/** The newspaper as its editors know it. Sizes and positions are in PDF points, measured from the top left. */

export type Box = { x: number; y: number; width: number; height: number };

export type EditionId = string;

export type Edition = {
  id: EditionId;
  /** Printed below the masthead, e.g. the town. */
  title: string;
  /** A supplement appears on some days only and has its own cover. */
  kind: 'local' | 'supplement';
};

export type Picture = {
  id: string;
  caption: string;
  credit: string;
  /** width / height */
  ratio: number;
};

export type Article = {
  id: string;
  section: string;
  /** Small line above the title. */
  kicker: string;
  title: string;
  teaser: string;
  author: string;
  place: string;
  paragraphs: string[];
  pictures: Picture[];
  /** The story on the web site, where that is more than the paragraphs. */
  html?: string;
  /** The spoken version, by its number at the speech service. */
  audioProject?: string;
};

export type Ad = { id: string; title: string; link: string; box: Box };

export type Page = {
  /** Stable over the day, the same page changed keeps its id. */
  id: string;
  number: number;
  section: string;
  width: number;
  height: number;
  articles: { article: Article; box: Box }[];
  ads: Ad[];
};

export type Issue = {
  /** YYYY-MM-DD */
  day: string;
  edition: Edition;
  pages: Page[];
};

/** An article by its place among all of an issue. Editions that tell the same story, each of its own town, name it alike. */
export type Found = { place: number; story: string };

export type ImageFormat = 'jpeg' | 'png' | 'webp';

export type Paper = {
  name: string;
  editions: Edition[];
  /** Days on which the edition appeared, newest first, both ends included. Cheap for ten years. */
  days(edition: EditionId, from: string, to: string): string[];
  /** Undefined when the edition did not appear that day. Deterministic: the same day gives the same issue. */
  issue(edition: EditionId, day: string): Issue | undefined;
  /** The articles that hold the word. Cheap for ten years. */
  find(edition: EditionId, day: string, word: string): Found[];
  /** `revision` counts corrections of a page after printing; each shows on the page. */
  pagePdf(issue: Issue, pageNumber: number, revision?: number): Promise<Uint8Array>;
  pageImage(
    issue: Issue,
    pageNumber: number,
    width: number,
    format: ImageFormat,
    revision?: number,
  ): Promise<Uint8Array>;
  picture(id: string, width: number, format: ImageFormat): Promise<Uint8Array>;
};
