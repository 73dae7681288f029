import { ResultItem } from '@/article/results/ResultItem';
import { useConfig } from '@/config/accessors/configValue';
import type { SearchHit } from '@/foundation/records/search';
import { FocusRender } from '@/navigation/FocusRender';
import { type ResultListProps, ResultRows } from './ResultRows';
import { useOpenArticleHit } from './useArticleHits';

const ROW_HEIGHT = 100;

/** Hits of the fCMS server that are articles. */
export function ResultArticleList(props: ResultListProps & { articleList: SearchHit[] }) {
  const { articleList, query, radius, ...list } = props;
  const { item, separator } = useConfig('search.UI.searchResult') ?? {};
  const open = useOpenArticleHit(articleList);
  return (
    <FocusRender>
      <ResultRows
        {...list}
        hits={articleList}
        keyOf={({ uuid }) => uuid}
        drawRow={(hit) => (
          <ResultItem
            key={hit.uuid}
            itemConf={item}
            title={hit.title}
            text={hit.text}
            publication={hit.pubday}
            imageUrl={hit.mediaUrl}
            keywordlist={query.split(' ')}
            cellHeight={item?.height ?? ROW_HEIGHT}
            radius={radius}
            onPressOpen={() => open(hit)}
          />
        )}
        separator={separator}
      />
    </FocusRender>
  );
}
