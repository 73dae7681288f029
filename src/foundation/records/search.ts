import type { ArticleRef } from './article';

/** A hit that can be opened. */
export type SearchHit = ArticleRef & {
  /** The beginning of the article, or the sentence with the word. */
  text?: string;
  author?: string;
  /** The document of the hit's page, while the article isn't on the device. */
  pageDocId?: string;
};

/** Whatever a search has found, as its lists show it. */
export type FoundHit = {
  title?: string;
  text?: string;
  /** Its day, maybe with a time. */
  publication?: string;
  imageUrl?: string;
  /** Of the printed page. */
  pageNumber?: string | number;
  href?: string;
  /** Nothing for a hit that can't be opened. */
  article?: SearchHit;
};

/** One search of the archive, replaced as a whole with every block of hits. */
export type SearchState = {
  /** Everything found so far; unset before the first answer. */
  result?: readonly FoundHit[];
  articleList?: SearchHit[];
  /** Where the next block begins; unset for the most viewed articles, which nobody has searched for. */
  startItem?: number;
  /** The articles of the newest hits are still on their way to the device. */
  busy?: boolean;
  /** All hits, as far as the server counts them. */
  totalCount?: number;
};
