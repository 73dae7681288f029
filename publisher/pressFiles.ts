import type { FileCache } from './http/fileCache';
import type { Newsroom, PublishedIssue } from './newsroom';
import type { Page } from './paper/types';

/** Widths of the page images that the backends offer, in pixels. */
export const pageSizes = { THUMBNAIL: 160, SMALL: 240, COVER: 960, MEDIUM: 480, LOWRES: 1240, HIGHRES: 2048 };
export type PageSize = keyof typeof pageSizes;

export const isPageSize = (name: string): name is PageSize => name in pageSizes;

const ARTICLE_PICTURE_WIDTH = 1080;

/** Everything that is drawn: made when first asked for, then kept. */
export class PressFiles {
  constructor(
    private readonly newsroom: Newsroom,
    private readonly cache: FileCache,
  ) {}

  pagePdf(issue: PublishedIssue, page: Page): Promise<Uint8Array> {
    const revision = this.newsroom.revision(issue, page);
    return this.cache.get(`${this.folder(issue)}/${page.number}-${revision}.pdf`, () =>
      this.newsroom.paper.pagePdf(issue, page.number, revision),
    );
  }

  pageImage(issue: PublishedIssue, page: Page, size: PageSize): Promise<Uint8Array> {
    const revision = this.newsroom.revision(issue, page);
    const width = pageSizes[size];
    return this.cache.get(`${this.folder(issue)}/${page.number}-${revision}-${width}.jpg`, () =>
      this.newsroom.paper.pageImage(issue, page.number, width, 'jpeg', revision),
    );
  }

  picture(id: string, width = ARTICLE_PICTURE_WIDTH): Promise<Uint8Array> {
    return this.cache.get(`pictures/${encodeURIComponent(id)}-${width}.jpg`, () =>
      this.newsroom.paper.picture(id, width, 'jpeg'),
    );
  }

  /** What stays the same from day to day. */
  kept(name: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> {
    return this.cache.get(name, make);
  }

  /** Anything else that belongs to an issue, e.g. its zips. */
  made(issue: PublishedIssue, name: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> {
    return this.cache.get(`${this.folder(issue)}/${issue.modified.getTime() / 1000}-${name}`, make);
  }

  private folder(issue: PublishedIssue): string {
    return `${issue.day.slice(0, 7)}/${issue.id}`;
  }
}
