import { useConfig } from '@/config/accessors/configValue';
import type { SearchHit } from '@/foundation/records/search';
import { FocusRender } from '@/navigation/FocusRender';
import { type ZarnHit, zarnSearch } from '../requests/zarnSearch';
import { ArticleHitRow } from './ArticleHitRow';
import { type ResultListProps, ResultRows } from './ResultRows';
import { useBookmarkHit, useOpenArticleHit } from './useArticleHits';

/** Hits of the maker's server, also those that can't be opened. */
export function ResultList(props: ResultListProps & { result: readonly ZarnHit[]; articleList: SearchHit[] }) {
  const { result, articleList, query, radius, ...list } = props;
  const separator = useConfig('search.UI.searchResult.separator');
  const open = useOpenArticleHit(articleList);
  const bookmark = useBookmarkHit();

  const drawRow = (hit: ZarnHit) => {
    const { Title, Summary, publication, image, detailedstory } = hit.channel ?? {};
    const article = zarnSearch.toArticle(hit, undefined);
    const href = detailedstory?.attribute?.href;
    return (
      <ArticleHitRow
        key={article?.uuid}
        uuid={article?.uuid}
        marksBookmarks
        title={Title}
        text={Summary}
        publication={publication}
        imageUrl={image?.attribute?.url}
        keywordlist={query.split(' ')}
        radius={radius}
        onPressOpen={article && (() => open(article, publication))}
        onPressBookmark={article && (() => bookmark({ ...article, href }, publication))}
      />
    );
  };
  return (
    <FocusRender>
      <ResultRows
        {...list}
        hits={result}
        keyOf={(hit, index) => hit.attribute?.xmdId || String(index)}
        drawRow={drawRow}
        separator={separator}
      />
    </FocusRender>
  );
}
