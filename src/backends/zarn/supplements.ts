/*
 * Loads the supplements of the current main edition and day. `selectAddress` fills the configured
 * address from the state, `load` fetches the XML behind it, and `readZarnSupplements` maps the
 * elements to items. The outcome tells a failed request apart from a day without items.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectEpaperUrl, selectMediaUrl } from '@/config/accessors/epaperUrl';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchXmlFile } from '@/files/cachedFetch/fetchDocument';
import { applog } from '@/foundation/log/applog';
import type { SupplementItem } from '@/foundation/records/supplement';
import type { RootState } from '@/store/types';
import { asList, type OneOrMany } from '../asList';
import type { Backend } from '../backend';
import type { Attributes } from './editionList';

const log = applog.extend('GridSupplements');

type SupplementElement = Attributes<
  'id' | 'longEdition' | 'publicationDay' | 'edition' | 'title' | 'tenant' | 'type'
> & {
  preview?: OneOrMany<Attributes<'uuid' | 'previewMedium'>>;
  pages?: Attributes<'href'>;
};
type SupplementsDocument = { supplements?: { supplement?: OneOrMany<SupplementElement> } };

/**
 * Turns an address from the document into one that can be loaded; passed in, so the mapping needs
 * no store.
 */
type Resolve = (address: string | undefined) => string | undefined;

/** Those without a cover are left out. */
export function readZarnSupplements(document: unknown, resolve: Resolve): SupplementItem[] {
  // An empty document, or one without supplements, gives an empty list.
  const { supplements } = (document || {}) as SupplementsDocument;
  return asList(supplements?.supplement).flatMap(({ attribute = {}, preview: previews, pages }): SupplementItem[] => {
    // Only the first preview counts. Returning an empty array lets `flatMap` drop the element.
    const [preview] = asList(previews);
    if (preview === undefined) return [];
    // The item's `id` is the element's id with a 0 appended, so `012` becomes `0120`, while `uuid`
    // keeps `012`. Both must stay texts, or the leading zero would be lost.
    const { id = '', longEdition, publicationDay, edition = '', title, tenant, type } = attribute;
    return [
      {
        id: `${id}0`,
        uuid: id,
        previewUuid: preview.attribute?.uuid,
        title: longEdition,
        publicationDay: publicationDay?.slice(0, 10),
        name: edition,
        channel: 'Online',
        paper: title,
        tenant,
        type,
        previewMedium: resolve(preview.attribute?.previewMedium),
        // The ticket joins it when it is used: by then it may be another one.
        pages: pages?.attribute?.href,
      },
    ];
  });
}

/**
 * Gives undefined until both a main edition and a day are known. Values go in through functions,
 * so that `$&` in a name is not read as a replacement pattern. An empty paper falls back to the
 * configured `object`.
 */
function selectAddress(state: RootState): string | undefined {
  const { mainEdition: edition } = state.settingsReducer;
  const { publicationDay: pubday } = state.session;
  if (!edition || !pubday) return undefined;
  return selectEpaperUrl(state, selectConfig(state, 'epaper.supplements'))
    ?.replaceAll('<edition>', () => edition.name)
    .replaceAll('<tenant>', () => edition.tenant ?? '')
    .replaceAll('<paper>', () => edition.paper || selectConfig(state, 'object') || '')
    .replaceAll('<pubday>', () => pubday);
}

/** They are listed in a document of the day. */
export const supplements: Backend['supplements'] = {
  selectSource: selectAddress,
  load: () => async (_dispatch, getState) => {
    const url = selectAddress(getState());
    // Without an address there is nothing to load, which is not a failure.
    if (!url) return { items: [], hasFailed: false };
    const { status, content } = await fetchXmlFile(url, { ...selectRequestSettings(getState()), online: true });
    if (status === 'failed') return { items: [], hasFailed: true };
    // Covers are resolved against the state after the request, not the one it began with.
    const items = readZarnSupplements(content, (address) => selectMediaUrl(getState(), address));
    log.info(`executed request for: ${url}, found ${items.length} supplements.`);
    return { items, hasFailed: false };
  },
};
