import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { getUserAgentHeaders } from '@/foundation/headers';
import { applog } from '@/foundation/log/applog';
import type { HugoInlayDefinition } from '@/foundation/records/edition';
import type { SupplementItem } from '@/foundation/records/supplement';
import type { AppThunk } from '@/store/types';
import { asList } from '../asList';
import { getHugoEditions } from './client';
import { findPageDoc } from './documents';
import { buildHugoEditionsUrl } from './editionsUrl';

const log = applog.extend('GridSupplements');

/** A supplement of a Hugo issue with its cover, which the server tells by itself. Nothing when it can't be had. */
const getSupplementCover =
  (supplement: HugoInlayDefinition): AppThunk<Promise<SupplementItem | undefined>> =>
  async (_dispatch, getState) => {
    const state = getState();
    const { editionDefId, editionId, name, publicationDate } = supplement;
    const url = buildHugoEditionsUrl(state, String(editionDefId), publicationDate, publicationDate);
    try {
      const { timeout, appName } = selectRequestSettings(state);
      const headers = getUserAgentHeaders(appName);
      const { document } = await getHugoEditions({ url, token: state.hugoReducer.jwt, timeout, headers, log });
      const [edition, ...others] = document.editions ?? [];
      const [page, ...pages] = asList(edition?.pages);
      const pageDoc = findPageDoc(document.pageDocs, page?.pageDocId);
      if (document.count !== 1 || others.length > 0 || pages.length > 0 || !pageDoc) return undefined;
      const id = String(editionId);
      return {
        id,
        uuid: id,
        previewUuid: '123',
        title: name,
        publicationDay: publicationDate,
        // As an inlay of its issue it has the same files.
        name: String(editionDefId),
        channel: 'Online',
        paper: 'Supplements',
        tenant: selectConfig(state, 'tenant'),
        type: 'S',
        previewMedium: pageDoc.pageDocUrls?.find(({ key }) => key === 'COVER')?.url,
      };
    } catch (error) {
      log.error(`error executing ${url}: `, error);
      return undefined;
    }
  };

/** All that can be had, in their order. */
export const loadHugoSupplements =
  (supplements: HugoInlayDefinition[]): AppThunk<Promise<SupplementItem[]>> =>
  async (dispatch) => {
    log.info(`found ${supplements.length} supplements.`);
    const items = await Promise.all(supplements.map((supplement) => dispatch(getSupplementCover(supplement))));
    return items.filter((item) => item !== undefined);
  };
