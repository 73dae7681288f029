/*
 * Lists the found hits, with or without an article behind them. `result` supplies the rows, while
 * `articleList` serves the reader, which turns through it once a hit is opened.
 */
import { useConfig } from '@/config/accessors/configValue';
import type { FoundHit, SearchHit } from '@/foundation/records/search';
import { FocusRender } from '@/navigation/FocusRender';
import { ArticleHitRow } from './ArticleHitRow';
import { type ResultListProps, ResultRows } from './ResultRows';
import { useBookmarkHit, useOpenArticleHit } from './useArticleHits';

/** All hits, also those that can't be opened. */
export function ResultList(props: ResultListProps & { result: readonly FoundHit[]; articleList: SearchHit[] }) {
  const { result, articleList, query, radius, ...list } = props;
  const separator = useConfig('search.UI.searchResult.separator');
  const open = useOpenArticleHit(articleList);
  const bookmark = useBookmarkHit();

  // Without an article both handlers are undefined, and the list key falls back to the index. The
  // hit's `publication` is passed as the day and takes precedence over the article's `pubday` in
  // the access check. `href` is copied from the hit so that the bookmark keeps it.
  const drawRow = ({ title, text, publication, imageUrl, href, article }: FoundHit) => (
    <ArticleHitRow
      key={article?.uuid}
      uuid={article?.uuid}
      marksBookmarks
      title={title}
      text={text}
      publication={publication}
      imageUrl={imageUrl}
      keywordlist={query.split(' ')}
      radius={radius}
      onPressOpen={article && (() => open(article, publication))}
      onPressBookmark={article && (() => bookmark({ ...article, href }, publication))}
    />
  );
  return (
    <FocusRender>
      <ResultRows
        {...list}
        hits={result}
        keyOf={({ article }, index) => article?.uuid ?? String(index)}
        drawRow={drawRow}
        separator={separator}
      />
    </FocusRender>
  );
}
