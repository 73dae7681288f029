/*
 * Loads the supplements of the chosen issue day. The inlays come from the issue list already in
 * the store, and for each of them the server is asked for the edition, whose single page gives the
 * cover. A request that fails rejects, while an answer of another shape gives undefined; `load`
 * drops both but reports only the first as a failure.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { getUserAgentHeaders } from '@/foundation/headers';
import { applog } from '@/foundation/log/applog';
import type { HugoInlayDefinition } from '@/foundation/records/edition';
import type { SupplementItem } from '@/foundation/records/supplement';
import type { AppThunk, RootState } from '@/store/types';
import { asList } from '../asList';
import type { Backend } from '../backend';
import { getHugoEditions } from './client';
import { findPageDoc } from './documents';
import { buildHugoEditionsUrl } from './editionsUrl';

const log = applog.extend('GridSupplements');

/** A supplement of a Hugo issue with its cover, which the server tells by itself. Rejects when it can't be had. */
const getSupplementCover =
  (supplement: HugoInlayDefinition): AppThunk<Promise<SupplementItem | undefined>> =>
  async (_dispatch, getState) => {
    const state = getState();
    const { editionDefId, editionId, name, publicationDate } = supplement;
    // First and last day are the same, which narrows the request to the one issue of this
    // supplement.
    const url = buildHugoEditionsUrl(state, String(editionDefId), publicationDate, publicationDate);
    try {
      const { timeout, appName } = selectRequestSettings(state);
      const headers = getUserAgentHeaders(appName);
      const { document } = await getHugoEditions({ url, token: state.hugoReducer.jwt, timeout, headers, log });
      const [edition, ...others] = document.editions ?? [];
      const [page, ...pages] = asList(edition?.pages);
      const pageDoc = findPageDoc(document.pageDocs, page?.pageDocId);
      // The answer must hold exactly one edition with one page and the document of that page. With
      // two editions or two pages it would be unclear whose cover to show, so the supplement is
      // left out without counting as failed.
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
      // Thrown on after logging, since `load` learns of the failure through the rejected promise.
      throw error;
    }
  };

/** The inlay editions that the issue list has named for the chosen day. */
function selectInlays({ hugoReducer, session, settingsReducer }: RootState): HugoInlayDefinition[] {
  // The lists are kept by the name of the main edition; without one the lookup uses an empty name.
  // An unknown name or day leads to an empty list.
  const days = hugoReducer.supplements[settingsReducer.mainEdition?.name ?? ''];
  return days?.find(({ pubday }) => pubday === session.publicationDay)?.supplements ?? [];
}

/** All that can be had, in their order. */
export const supplements: Backend['supplements'] = {
  selectSource(state) {
    const { jwt } = state.hugoReducer;
    // Without a token there is no source at all. With one, the source holds both things that the
    // requests depend on, the token and the inlays.
    return jwt ? [jwt, selectInlays(state)] : undefined;
  },
  load: () => async (dispatch, getState) => {
    const inlays = selectInlays(getState());
    log.info(`found ${inlays.length} supplements.`);
    // Settled results keep the order of the inlays, and one rejection doesn't discard the rest. If
    // of three inlays the second rejects and the third gives undefined, one item is left and
    // `hasFailed` is true.
    const covers = await Promise.allSettled(inlays.map((inlay) => dispatch(getSupplementCover(inlay))));
    return {
      items: covers.flatMap((cover) => (cover.status === 'fulfilled' && cover.value ? [cover.value] : [])),
      hasFailed: covers.some(({ status }) => status === 'rejected'),
    };
  },
};
