import { selectConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { EditionRecord, InlayRef } from '@/foundation/records/page';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import { deletePageData } from '@/store/slices/contentData';
import type { setReadingEditionData } from '@/store/slices/readingData';
import type { AppThunk } from '@/store/types';
import { clearChangedPages } from '../pageList/clearChangedPages';
import { type PageListStep, runPageListStep } from '../pageList/runPageListStep';
import { storePageList } from '../pageList/storePageList';
import { getHugoRequestHeader } from './client';
import type { HugoEdition, HugoEditionsDocument } from './documents';
import { storePageStamps } from './pageStamps';
import { defaultPageKeys, getPagesFromPageJson } from './pages';

const log = applog.extend('fetchHugoPageList');

const readInlays = ({ inlayEditionDefs }: HugoEdition): InlayRef[] | undefined =>
  inlayEditionDefs?.map(({ editionDefId, editionId, publicationDate = '' }) => ({
    name: String(editionDefId),
    uuid: String(editionId),
    publicationDay: publicationDate,
  }));

async function handleList(content: unknown, step: PageListStep) {
  const { dispatch, getState, pubday, edition, usePdf, paper, isAborted } = step;
  const { name, uuid } = edition;
  const { editions, pageDocs } = (content || {}) as HugoEditionsDocument;
  const issue = editions?.[0];
  if (!issue) return;
  const pageKeys = selectConfig(getState(), 'epaper.pageKeys') ?? defaultPageKeys;
  const { pages, modified } = getPagesFromPageJson(issue, pageDocs, usePdf, pageKeys);
  const record = { paper, edition: name, pubday, uuid, pages, modified, inlays: readInlays(issue) };
  const stored = await storePageList(step, {
    record: stripEmptyItemsFromObject(record) as EditionRecord,
    stamp: modified,
    clearPages: () =>
      clearChangedPages(pages, {
        pubday,
        edition: name,
        log,
        isAborted,
        onChanged: ({ id }) => dispatch(deletePageData(pubday, id)),
      }),
  });
  if (stored && 'pages' in stored) await storePageStamps(pubday, pages);
}

/** Gets an edition's page list from the Hugo server. */
export const fetchHugoPageList =
  (
    pubday: string,
    edition: IssuedEdition,
    usePdf: boolean,
    signal: AbortSignal | undefined,
    online: boolean | null | undefined,
    setRecord: typeof setReadingEditionData,
    paper: string | undefined,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const request = { pubday, edition, usePdf, signal, online, setReadingEditionData: setRecord, paper };
    await dispatch(
      runPageListStep(request, {
        name: 'fetchHugoPageList',
        log,
        url: `${selectConfig(state, 'epaper.servername') ?? ''}editions/${edition.name}/${pubday}`,
        fetch: { type: 'json', ...getHugoRequestHeader(state.hugoReducer.jwt) },
        alertsFailure: true,
        handleList,
      }),
    );
  };
