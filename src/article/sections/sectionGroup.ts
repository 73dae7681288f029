import type { ArticleTitle } from '@/foundation/records/article';
import type { PageBox, PageEntry } from '@/foundation/records/page';

/** An article of a table of contents: its area on the page, and its titles as far as they are known. */
export type SectionArticle = PageBox &
  ArticleTitle & {
    uuid: string;
    page?: PageEntry['page'];
    pageId?: PageEntry['id'];
    isInlay?: boolean;
    pubday: string;
    /** Name of the edition. */
    edition: string;
    /** False on a page that the reader has no access to. */
    allowedPage?: boolean;
  };

/** Neighbouring pages of one section. */
export type SectionGroup = { title?: string; article: SectionArticle[] };

/** What the row of an article shows and hands to its actions. */
export type SectionArticleRow = Pick<
  SectionArticle,
  'uuid' | 'title' | 'pubday' | 'edition' | 'allowedPage' | 'page' | 'pageId' | 'isInlay'
>;
