import type { ArticleRef } from './article';

/** A hit that can be opened. */
export type SearchHit = ArticleRef & {
  /** The beginning of the article, or the sentence with the word. */
  text?: string;
  author?: string;
  /** The document of the hit's page, while the article isn't on the device. */
  pageDocId?: string;
};

/** One search of the archive, replaced as a whole with every block of hits. */
export type SearchState = {
  /** Everything found so far as the server sent it; unset before the first answer. */
  result?: readonly unknown[];
  articleList?: SearchHit[];
  /** Where the next block begins; unset for the most viewed articles, which nobody has searched for. */
  startItem?: number;
  /** The articles of the newest hits are still on their way to the device. */
  busy?: boolean;
  /** All hits, as far as the server counts them. */
  totalCount?: number;
};
