/*
 * Lists article hits and joins each row to opening and bookmarking. ResultRows does the scrolling
 * and ArticleHitRow the drawing; a press goes to the hooks from useArticleHits, which check access
 * before they act. The open hook gets the whole `articleList`, so that the reader can turn from
 * one hit to the others.
 */
import { useConfig } from '@/config/accessors/configValue';
import type { SearchHit } from '@/foundation/records/search';
import { FocusRender } from '@/navigation/FocusRender';
import { ArticleHitRow } from './ArticleHitRow';
import { type ResultListProps, ResultRows } from './ResultRows';
import { useBookmarkHit, useOpenArticleHit } from './useArticleHits';

/** The hits that are articles. */
export function ResultArticleList(props: ResultListProps & { articleList: SearchHit[] }) {
  const { articleList, query, radius, ...list } = props;
  const separator = useConfig('search.UI.searchResult.separator');
  const open = useOpenArticleHit(articleList);
  // Neither opening nor bookmarking is given a day here, so both fall back on the hit's own
  // `pubday`.
  const bookmark = useBookmarkHit();
  return (
    <FocusRender>
      <ResultRows
        {...list}
        hits={articleList}
        keyOf={({ uuid }) => uuid}
        drawRow={(hit) => (
          <ArticleHitRow
            key={hit.uuid}
            uuid={hit.uuid}
            marksBookmarks={false}
            title={hit.title}
            text={hit.text}
            publication={hit.pubday}
            imageUrl={hit.mediaUrl}
            keywordlist={query.split(' ')}
            radius={radius}
            onPressOpen={() => open(hit)}
            onPressBookmark={() => bookmark(hit)}
          />
        )}
        separator={separator}
      />
    </FocusRender>
  );
}
