/*
 * Finds a picture of one edition page, trying three sources in turn: the file already kept at the
 * page's address from `localAdFile`, a download from the server, and the page's own file.
 * Measuring, downloading and drawing log their failures and give undefined instead of throwing,
 * which is what lets the next source have its turn. A download or a drawn PDF ends up at the kept
 * address, so the next call for the same page can stop at the first source.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectPageUrl } from '@/config/accessors/epaperUrl';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { getUserAgentHeaders } from '@/foundation/headers';
import { urlParameterSeparator } from '@/foundation/httpUrl';
import { applog } from '@/foundation/log/applog';
import type { FileId } from '@/foundation/paths';
import type { AdParams } from '@/navigation/routes';
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { measureImage } from '@/platform/imageSize';
import { renderPageImage } from '@/platform/pageImage';
import type { AppThunk } from '@/store/types';
import { localAdFile } from './localAdFile';

const log = applog.extend('BoxCrop');

export type AdPage = {
  edition: AdParams['editionInfo'];
  /** Names the picture, which serves all ads of the page. */
  id: FileId;
  /** The page as PDF, on the device or on the server. */
  pdfUrl?: string;
  /** The page's own file on the device, PDF or picture. */
  localPreview?: string;
};
export type AdPicture = { address: string; width: number; height: number };

/**
 * A width or height of 0 counts as a failure, just as an error does. A kept file that is damaged
 * is thus treated as if it weren't there, and `findAdPicture` goes on to the next source.
 */
async function measure(address: string): Promise<AdPicture | undefined> {
  try {
    const { width, height } = await measureImage(documents.toUrl(address));
    if (width > 0 && height > 0) return { address, width, height };
    log.warn(`${address} has no size`);
  } catch (error) {
    log.error(`${address} can't be measured: `, error);
  }
  return undefined;
}

/** A page file as a picture; one that had to be drawn is kept at `target`. */
async function showPageFile(file: string, target: string): Promise<AdPicture | undefined> {
  // A page file that is a picture already is returned under its own path; nothing is put at
  // `target`.
  if (!file.endsWith('.pdf')) return measure(file);
  try {
    const { address, width, height } = await renderPageImage(file, 0, 1);
    await documents.move(address, target);
    return { address: target, width, height };
  } catch (error) {
    log.error(`${file} can't be drawn: `, error);
    return undefined;
  }
}

const loadPicture =
  (edition: AdPage['edition'], pdfUrl: string, target: string): AppThunk<Promise<AdPicture | undefined>> =>
  async (_dispatch, getState) => {
    const state = getState();
    // `pageimage` is read only if `detailimage` is not set at all. A `detailimage` without an
    // `android` value leads to `tn=LOWRES`, not to the value of `pageimage`.
    const images = selectConfig(state, 'pdfView.detailimage') ?? selectConfig(state, 'pdfView.pageimage');
    const address = selectPageUrl(state, edition, pdfUrl);
    const url = `${address}${urlParameterSeparator(address)}tn=${images?.android || 'LOWRES'}`;
    try {
      const { status } = await download(url, target, {
        headers: getUserAgentHeaders(selectRequestSettings(state).appName),
      });
      if (status === 200) return await measure(target);
      log.warn(`${url}: status ${status}`);
    } catch (error) {
      log.warn(`${url}: `, error);
    }
    return undefined;
  };

/** A picture of the page, from wherever it can be had. */
export const findAdPicture =
  ({ edition, id, pdfUrl, localPreview }: AdPage): AppThunk<Promise<AdPicture | undefined>> =>
  async (dispatch, getState) => {
    const { address, info } = await localAdFile(edition.publicationDay, edition.name, id);
    const known = info.exists ? await measure(address) : undefined;
    if (known) return known;
    const isOnServer = getState().session.usePdf === true && pdfUrl && !pdfUrl.startsWith(documents.root);
    const loaded = isOnServer ? await dispatch(loadPicture(edition, pdfUrl, address)) : undefined;
    if (loaded) return loaded;
    // An address that was just tried on the server is no file to draw, so without a `localPreview`
    // the result is then undefined.
    const file = localPreview ?? (isOnServer ? undefined : pdfUrl);
    return file ? showPageFile(file, address) : undefined;
  };
