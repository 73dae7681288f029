/*
 * Turns the ads of an edition's ad list into small editions of their own, each with at most one
 * page, stored under the ad's id and day. loadInterstitialsAsInlay fetches the list and passes the
 * chosen entries one after another to loadInlay. That reuses the stored record while its stamp
 * matches the server's, and otherwise builds the page, downloads its files and writes a new
 * record. The stamp is saved last and only after complete downloads, so it vouches for the files.
 * The caller gets references for the edition's record and the full records side by side.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchFile } from '@/files/cachedFetch/fetchFile';
import { db } from '@/files/downloadDatabase';
import { findStamp } from '@/files/findStamp';
import { deletePubdayEdition } from '@/foundation/folders/deletions';
import { buildEditionUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { getUserAgentHeaders } from '@/foundation/headers';
import type { Logger } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import { getPdfPathWithId, getPreviewMediumFolder, getPreviewMediumFromPathWithId } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { InterstitialEntry, InterstitialMotif } from '@/foundation/records/interstitial';
import type { EditionRecord, InlayRef, PageEntry } from '@/foundation/records/page';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { batch } from '@/store/batch';
import { setPagePDFLoaded, setPagePreviewLoaded } from '@/store/slices/contentData';
import type { AppThunk } from '@/store/types';
import { asText } from '../asText';
import { renewTicket } from '../renewTicket';
import { selectInterstitialsUrl } from './interstitialsUrl';

/**
 * Id and day are required here because they name the folder and the database entry; isInterstitial
 * checks them before an entry gets this type.
 */
type Interstitial = InterstitialEntry & { adid: string; pubday: string };
type Inlay = { ref: InlayRef; record?: EditionRecord };

/** The motifs of an ad lie in one folder on the server, which names its page. */
const pageIdOf = ([motif]: InterstitialMotif[]): string =>
  motif?.url ? `${motif.url.split('/').at(-2) ?? ''}_INLAY` : 'INLAY';

function buildPage({ page, landing, title, motivList = [] }: Interstitial, usePdf: boolean): PageEntry {
  // Only the first motif decides: an address ending in 4711/motif.jpg gives the id 4711_INLAY. All
  // motifs of the ad are then saved under this one id.
  const id = pageIdOf(motivList);
  return {
    id,
    page,
    landing,
    section: title,
    preview: motivList.findLast(({ type }) => type === 'desktop_portrait')?.url,
    typePreview: 'jpg',
    typeUrl: usePdf ? 'pdf' : 'jpg',
    boxlist: [{ afnra: id, name: id, boxId: id, type: 'inlay', mediaUrl: landing, title }],
  };
}

/** Fetches preview and view file of an ad's page. False when one of them could not be had. */
const loadMotifs =
  (
    { adid, pubday, motivList = [] }: Interstitial,
    id: string,
    usePdf: boolean,
    log: Logger,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const headers = getUserAgentHeaders(selectRequestSettings(getState()).appName);
    // Turns false with the first file that is missing and never back to true; loadInlay then
    // leaves out the stamp. Motifs of other types are passed over and don't count as missing.
    let hasAll = true;
    const load = async (url: string | undefined, file: string) => {
      // A motif without an address counts as missing, without a request.
      const isThere = url !== undefined && (await download(url, file, { headers })).status === 200;
      hasAll &&= isThere;
      return isThere;
    };
    for (const { type, url } of motivList) {
      try {
        if (type === 'desktop_portrait') {
          const preview = getPreviewMediumFromPathWithId(getPreviewMediumFolder(pubday, adid), id, 'jpg');
          if (!(await load(url, preview))) continue;
          dispatch(setPagePreviewLoaded(pubday, id, true));
          // For PDF display the view file comes from the motif of type pdf. Otherwise the portrait
          // picture serves as both preview and view file, so it is copied and not loaded twice.
          if (usePdf) continue;
          await documents.copy(preview, getPdfPathWithId(pubday, adid, id, 'jpg'));
          dispatch(setPagePDFLoaded(pubday, id, true));
        } else if (type === 'pdf' && (await load(url, getPdfPathWithId(pubday, adid, id)))) {
          dispatch(setPagePDFLoaded(pubday, id, true));
        }
      } catch (error) {
        // One failed motif doesn't end the loop, so the page still gets whatever else can be
        // loaded.
        log.warn(`${url}: `, error);
        hasAll = false;
      }
    }
    return hasAll;
  };

const readStoredInlay =
  (file: string, pubday: string, log: Logger): AppThunk<Promise<EditionRecord | undefined>> =>
  async (dispatch) => {
    try {
      const record: EditionRecord = JSON.parse(await documents.readText(file));
      // The files are on the device already, but the store may not know it yet, so each page is
      // marked as loaded. Undefined instead of a record makes loadInlay fetch the ad anew.
      batch(() => {
        for (const { id } of record.pages) {
          dispatch(setPagePDFLoaded(pubday, id, true));
          dispatch(setPagePreviewLoaded(pubday, id, true));
        }
      });
      return record;
    } catch (error) {
      log.error(`could not read url ${file}: `, error);
      return undefined;
    }
  };

const loadInlay =
  (entry: Interstitial, usePdf: boolean, log: Logger): AppThunk<Promise<Inlay>> =>
  async (dispatch) => {
    const { adid, pubday, motivList = [] } = entry;
    const lastModified = asText(entry.lastModified);
    // The day becomes part of file paths, so it must look like 2024-01-31 before anything is
    // looked up or deleted. The pattern tests the form only: 2024-13-45 would pass.
    if (!/^\d{4}-\d{2}-\d{2}$/.test(pubday)) throw new Error(`"${pubday}" is no day`);
    pathSegment(adid);
    const ref: InlayRef = { name: adid, uuid: adid, publicationDay: pubday };
    const stamp = await findStamp(pubday, adid);
    const file = await buildEditionUriByPubdayAndUuid(pubday, adid, adid, '.json');
    // The record is read only when the stamps are equal. A newer ad, or one that was never
    // completed, goes on to the download below.
    const stored = stamp === lastModified ? await dispatch(readStoredInlay(file, pubday, log)) : undefined;
    // The clean-up may have taken it, while its stamp stays with the day's editions.
    if (stored) return { ref, record: stored };
    // Old files go before new ones are written, both for an outdated ad and for one whose stamp
    // fits but whose record can't be read.
    if (stamp) await deletePubdayEdition(pubday, adid);
    // An ad without motifs gets a record without pages. It counts as complete, so its stamp is
    // saved as well.
    const pages = motivList.length > 0 ? [buildPage(entry, usePdf)] : [];
    const [page] = pages;
    const hasAll = !page || (await dispatch(loadMotifs(entry, String(page.id), usePdf, log)));
    const record = stripEmptyItemsFromObject({
      paper: 'interstitial',
      edition: adid,
      pubday,
      uuid: adid,
      pages,
      modified: lastModified,
      changed: true,
    }) as EditionRecord;
    // Written before the stamp is set: if writing fails, the error leaves this function and no
    // stamp claims that the record exists.
    await documents.write(file, JSON.stringify(record));
    // Without its stamp it is fetched again next time.
    if (hasAll) await db.setModified(pubday, adid, lastModified).catch(() => {});
    // The changed flag tells the caller that the edition's inlay data must be handed over again; a
    // reused record comes back without it on its reference.
    return { ref: { ...ref, changed: true }, record };
  };

const isInterstitial = (entry: InterstitialEntry): entry is Interstitial =>
  typeof entry.adid === 'string' && typeof entry.pubday === 'string';

/** The ads that are bound into an edition as pages of their own; nothing when the publisher has no such list. */
export const loadInterstitialsAsInlay =
  (
    edition: IssuedEdition,
    paper: string | undefined,
    usePdf: boolean,
    log: Logger,
  ): AppThunk<Promise<{ inlays: InlayRef[]; dataArray: EditionRecord[] } | undefined>> =>
  async (dispatch, getState) => {
    const state = getState();
    const url = selectInterstitialsUrl(state, edition.id, paper, edition.publicationDay);
    if (!url) {
      log.info('no interstitial setting available.');
      return undefined;
    }
    // The setting is a default for entries that say nothing themselves. An entry with showAsInlay
    // false stays out even when the setting is true.
    const showsAll = selectConfig(state, 'interstitials.showAsInlay') === true;
    const { status, content, message } = await fetchFile(url, {
      ...selectRequestSettings(state),
      type: 'json',
      log,
      // The renewal is started and not awaited, so this request doesn't wait for the new ticket.
      onInvalidTicket: () => void dispatch(renewTicket()),
    });
    // Thrown rather than returned as an empty list, so that the caller can keep the references it
    // has stored instead of dropping the ads.
    if (status === 'failed') throw new Error(message);
    const entries: InterstitialEntry[] = Array.isArray(content) ? content : [];
    const loaded: Inlay[] = [];
    for (const entry of entries.filter(({ showAsInlay = showsAll }) => showAsInlay === true)) {
      // Each ad has its own try, so a broken entry is logged and left out while the others are
      // still loaded.
      try {
        if (!isInterstitial(entry)) throw new Error('it lacks its id or its day');
        loaded.push(await dispatch(loadInlay(entry, usePdf, log)));
      } catch (error) {
        log.error(`interstitial ${entry.adid}: `, error);
      }
    }
    return { inlays: loaded.map(({ ref }) => ref), dataArray: loaded.flatMap(({ record }) => record ?? []) };
  };
