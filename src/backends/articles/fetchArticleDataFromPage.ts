import type { EditionDefinition } from '@/foundation/records/edition';
import type { NetworkStatus } from '@/foundation/records/network';
import type { PageBox } from '@/foundation/records/page';
import type { AppDispatch } from '@/store/types';
import { fetchArticleData } from './fetchArticleData';

/** Fetches the articles of a page, one after another. */
export async function fetchArticleDataFromPage(
  dispatch: AppDispatch,
  netInfo: Pick<NetworkStatus, 'isInternetReachable'>,
  pubday: string,
  edition: Pick<EditionDefinition, 'name' | 'channel'>,
  boxes: PageBox[] | undefined,
): Promise<void> {
  if (netInfo.isInternetReachable !== true) return;
  for (const box of boxes ?? []) {
    await dispatch(fetchArticleData(pubday, edition.name, box, edition.channel, false, true));
  }
}
