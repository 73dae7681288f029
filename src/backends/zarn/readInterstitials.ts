/*
 * Loads the full-page ads that are shown apart from the pages and puts them into the edition list
 * with their pictures. readInterstitials fetches the list, loadMotivs picks the motifs for the
 * kind of device, and downloadInterstitialMotiv saves each picture. A picture that can't be saved
 * keeps its web address, so a failed download doesn't cost the ad. A loading flag in the store
 * surrounds the whole run.
 */
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchFile } from '@/files/cachedFetch/fetchFile';
import { getInterstitialsFolder } from '@/foundation/folders/filePaths';
import { getUserAgentHeaders } from '@/foundation/headers';
import { applog } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import type { ApplicationData } from '@/foundation/records/account';
import type { InterstitialEntry, InterstitialMotif } from '@/foundation/records/interstitial';
import { download } from '@/platform/downloads';
import { setEditionInterstitial, setEditionInterstitialIsLoading } from '@/store/slices/editionlist';
import type { AppThunk } from '@/store/types';
import { imageUrlWithExtension } from '../articles/imageUrlWithExtension';
import type { EditionWithAds } from '../backend';
import { selectInterstitialsUrl } from './interstitialsUrl';

const log = applog.extend('interstitials(actions)');

const headers = {
  Accept: 'application/json',
  'Content-Type': 'application/json; charset=utf-8',
  'Accept-Charset': 'UTF-8',
};

/** The folder that holds a file on the server, with a "/" behind it. */
export function getSubfolder(url: string): string | undefined {
  // For ads/4711/phone.jpg the slashes at 3 and 8 give 4711/. With x/phone.jpg there is no slash
  // before the folder, so the result is undefined.
  const end = url.lastIndexOf('/');
  const start = end > 0 ? url.lastIndexOf('/', end - 1) : -1;
  return start > 0 ? url.slice(start + 1, end + 1) : undefined;
}

/** The motif with its picture on the device, or as it was when that can't be had. */
async function downloadInterstitialMotiv(
  { url, type }: InterstitialMotif,
  pubday: string,
  appName: string,
): Promise<InterstitialMotif> {
  const subfolder = url && getSubfolder(url);
  // Without a folder there is no place to save the picture, so the motif goes back as it came.
  if (!subfolder) return { type, url };
  try {
    // The file is named after the motif's type, not its address; the server's folder keeps the ads
    // of a day apart.
    const fileUri = (await getInterstitialsFolder(pubday, subfolder)) + pathSegment(imageUrlWithExtension(type));
    const { status } = await download(url, fileUri, { headers: getUserAgentHeaders(appName) });
    // The local file replaces the address, so a motif carries one or the other. Another status
    // falls through to the return at the end.
    if (status === 200) return { type, fileUri };
  } catch (error) {
    log.warn(`${url}: `, error);
  }
  return { type, url };
}

async function loadMotivs(
  entries: InterstitialEntry[],
  pubday: string,
  deviceType: ApplicationData['detectDeviceType'] | undefined,
  appName: string,
): Promise<InterstitialEntry[]> {
  // Any device that isn't a phone, including an unknown one, gets the tablet pictures.
  const prefix = deviceType === 'phone' ? 'smartphone_' : 'tablet_';
  const result: InterstitialEntry[] = [];
  for (const entry of entries) {
    // Ads marked as inlays are bound in as pages by loadInterstitialsAsInlay and would otherwise
    // appear twice.
    if (entry.showAsInlay === true) continue;
    // These four fields are split off so that they don't get into the stored entry; the day is
    // renamed because pubday is already the parameter.
    const { adid, edition, paper, pubday: day, ...shown } = entry;
    const motivList: InterstitialMotif[] = [];
    for (const motif of entry.motivList ?? []) {
      if (motif.type?.startsWith(prefix)) motivList.push(await downloadInterstitialMotiv(motif, pubday, appName));
    }
    // The filtered list takes the place of the original one. An ad with no motif for this device
    // stays, with an empty list.
    result.push({ ...shown, motivList });
  }
  return result;
}

/** Loads the full-page ads of an edition with their pictures for this kind of device. */
export const readInterstitials =
  (
    { pubday, edition, paper, editionId }: EditionWithAds,
    deviceType: ApplicationData['detectDeviceType'] | undefined,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const url = selectInterstitialsUrl(getState(), edition, paper, pubday);
    if (!url) {
      log.info('no interstitial setting available.');
      return;
    }
    // Set only once an address is known, so each run that raises the flag also reaches the finally
    // block that lowers it.
    dispatch(setEditionInterstitialIsLoading(pubday, edition, editionId, true));
    try {
      const settings = selectRequestSettings(getState());
      const { status, content, message } = await fetchFile(url, { ...settings, type: 'json', headers, log });
      // Neither a failed nor an empty answer calls setEditionInterstitial, so no empty list is
      // stored in its place.
      if (status === 'failed') log.error(`error in reading interstitials (${url}): ${message}`);
      else if (Array.isArray(content) && content.length > 0) {
        // The pictures are loaded before the dispatch, so the store receives the finished entries
        // in one step.
        const interstitials = await loadMotivs(content, pubday, deviceType, settings.appName);
        log.info(`${url} => interstitials available.`);
        dispatch(setEditionInterstitial(pubday, edition, editionId, interstitials));
      } else log.info(`${url}: no interstittials available.`);
    } catch (error) {
      log.error(`error in reading interstitials (${url}): `, error);
    } finally {
      dispatch(setEditionInterstitialIsLoading(pubday, edition, editionId, false));
    }
  };
