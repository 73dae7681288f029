import { fetchArticleData } from '@/backends/articles/fetchArticleData';
import type { SearchHit } from '@/foundation/records/search';
import type { AppThunk } from '@/store/types';

const onTheirWay = new Set<string>();

/** Puts the articles of the hits on the device. One that can't be had is fetched when it is opened. */
export const loadArticles =
  (hits: SearchHit[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const wanted = hits.filter(({ uuid }) => !onTheirWay.has(uuid));
    await Promise.all(
      wanted.map(async (hit) => {
        onTheirWay.add(hit.uuid);
        const { pubday, edition, channel, uuid } = hit;
        await dispatch(fetchArticleData(pubday, edition, hit, channel, false, true)).finally(() =>
          onTheirWay.delete(uuid),
        );
      }),
    );
  };
