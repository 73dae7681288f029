import type { EditionDefinition } from '@/foundation/records/edition';
import type { NetworkStatus } from '@/foundation/records/network';
import type { PageBox } from '@/foundation/records/page';
import type { AppDispatch } from '@/store/types';
import { fetchArticleData } from './fetchArticleData';

/** Fetches the articles of a page, one after another. False when one of them could not be had. */
export async function fetchArticleDataFromPage(
  dispatch: AppDispatch,
  netInfo: Pick<NetworkStatus, 'isInternetReachable'>,
  pubday: string,
  edition: Pick<EditionDefinition, 'name' | 'channel'>,
  boxes: PageBox[] | undefined,
): Promise<boolean> {
  if (netInfo.isInternetReachable !== true) return false;
  let hasAll = true;
  for (const box of boxes ?? []) {
    const result = await dispatch(fetchArticleData(pubday, edition.name, box, edition.channel, false, true));
    if (result && 'status' in result) hasAll = false;
  }
  return hasAll;
}
