import { ResultItem } from '@/article/results/ResultItem';
import { useConfig } from '@/config/accessors/configValue';
import type { SearchHit } from '@/foundation/records/search';
import { FocusRender } from '@/navigation/FocusRender';
import { type ZarnHit, zarnSearch } from '../requests/zarnSearch';
import { type ResultListProps, ResultRows } from './ResultRows';
import { useOpenArticleHit } from './useArticleHits';

const ROW_HEIGHT = 100;

/** Hits of the maker's server, also those that can't be opened. */
export function ResultList(props: ResultListProps & { result: readonly ZarnHit[]; articleList: SearchHit[] }) {
  const { result, articleList, query, radius, ...list } = props;
  const { item, separator } = useConfig('search.UI.searchResult') ?? {};
  const open = useOpenArticleHit(articleList);

  const drawRow = (hit: ZarnHit) => {
    const { Title, Summary, publication, image } = hit.channel ?? {};
    const openHit = () => {
      const article = zarnSearch.toArticle(hit, undefined);
      if (article) open(article, publication);
    };
    return (
      <ResultItem
        key={hit.attribute?.xmdId}
        itemConf={item}
        title={Title}
        text={Summary}
        publication={publication}
        imageUrl={image?.attribute?.url}
        keywordlist={query.split(' ')}
        cellHeight={item?.height ?? ROW_HEIGHT}
        radius={radius}
        onPressOpen={openHit}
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
