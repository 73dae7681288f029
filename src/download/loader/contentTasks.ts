import { selectBackend, selectServer } from '@/backends/backends';
import { exists } from '@/foundation/folders/makeFolder';
import type { Issue } from '@/foundation/issueOf';
import { applog } from '@/foundation/log/applog';
import { getEditionExistsFile, getEditionFailuresFile } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { NetworkStatus } from '@/foundation/records/network';
import type { EditionRecord, PageEntry } from '@/foundation/records/page';
import { pause } from '@/platform/turns';
import { batch } from '@/store/batch';
import {
  setEditionContentIsLoading,
  setEditionDataIsLoading,
  setEditionHasToLoad,
  setEditionInlayData,
  setEditionLoadContent,
} from '@/store/slices/editionlist';
import { downloadJsonEditionFiles } from '../pages/downloadJsonEditionFiles';
import { downloadZarnEditionFiles } from '../pages/downloadZarnEditionFiles';
import { findDownload } from '../pages/runEditionDownload';
import { mayDownload } from './decisions';
import { type LoadingPass, loadStateOf, permissionsOf, readingDataOf } from './loadingPass';

const log = applog.extend('useLoadEdition');

const START_DELAY = 100;

type Target = Pick<IssuedEdition, 'name' | 'uuid' | 'publicationDay' | 'paper' | 'type' | 'pages'>;

/** How a download is started: by whom it can be stopped, and the network that it may use. */
type Terms = { controller: AbortController | undefined; netInfo: NetworkStatus | undefined };

/**
 * The reader's permission ends with the first download that does, which may be that of an inlay edition: so it is looked
 * up once for all. Stored inlays are taken up without asking, and may not cost mobile data.
 */
const termsOf = (pass: LoadingPass): Terms => {
  const { network } = pass.moment;
  return {
    controller: pass.abortRef.current,
    netInfo: mayDownload(network, permissionsOf(pass)) ? network : undefined,
  };
};

function startDownload(pass: LoadingPass, target: Target, pages: PageEntry[], { controller, netInfo }: Terms): void {
  const { store, moment } = pass;
  const { name, uuid, publicationDay, type, pages: list } = target;
  const state = store.getState();
  const definition = state.paperConfig.editions.findLast((one) => one.name === name);
  const edition = { ...(definition ?? target), type, pages: list };
  const abortRef = { current: controller };
  const common = [netInfo, uuid, publicationDay, edition, pages] as const;
  const download =
    selectServer(state).pages === 'inTurn'
      ? downloadZarnEditionFiles(...common, true, abortRef, true, moment.callerName)
      : downloadJsonEditionFiles(...common, abortRef, true, moment.callerName, true);
  void store.dispatch(download);
}

/**
 * Inlay editions are stored by themselves, and may have been cut off alone. Another day on show makes the app forget which
 * of their pages are there.
 */
export function lacksInlays(pass: LoadingPass, edition: IssuedEdition): boolean {
  const { pagelist } = pass.store.getState().contentData;
  const inlays = loadStateOf(pass, edition)?.inlayData;
  return !inlays?.every(({ pages }) => pages.every(({ id }) => pagelist[id]?.pdfLoaded));
}

/** Gets the editions that lie inside this one and downloads their pages beside its own. */
export async function loadInlays(pass: LoadingPass): Promise<void> {
  const { store, moment } = pass;
  const { edition, isRunning, network } = moment;
  const state = store.getState();
  const terms = termsOf(pass);
  const { controller } = terms;
  const loadInlay = selectBackend(state)?.loadInlay;
  if (!edition || !isRunning || !controller || !loadInlay) return;
  if (pass.inlaysLoading === controller) return;
  const { name, uuid, publicationDay } = edition;
  const records: EditionRecord[] = [];
  pass.inlaysLoading = controller;
  try {
    for (const inlay of readingDataOf(pass, edition)?.inlays ?? []) {
      if (controller.signal.aborted) break;
      const record = await store.dispatch(loadInlay(inlay, network?.isInternetReachable, controller.signal));
      if (record) {
        records.push(record);
        startDownload(pass, inlay, record.pages, terms);
        continue;
      }
      log.info(`inlay data not available ${name}/${publicationDay}: ${inlay.name}`);
      // Somebody may be reading it.
      const known = loadStateOf(pass, edition)?.inlayData?.find(({ uuid }) => uuid === inlay.uuid);
      if (known) records.push(known);
    }
  } catch (error) {
    log.error(`inlays of ${name}/${publicationDay}: `, error);
  } finally {
    if (pass.inlaysLoading === controller) pass.inlaysLoading = undefined;
    // Of an aborted pass it isn't known which inlays there are.
    if (!controller.signal.aborted) store.dispatch(setEditionInlayData(publicationDay, name, uuid, records));
  }
}

/** Downloads the files of the edition's pages. */
export async function loadContent(pass: LoadingPass): Promise<void> {
  const { store, moment } = pass;
  const { edition, isRunning } = moment;
  const pages = readingDataOf(pass, edition)?.pages;
  if (!edition || !isRunning) return;
  if (!pages) {
    log.error(`pages: ${pages}`);
    return;
  }
  const { name, uuid, publicationDay } = edition;
  const terms = termsOf(pass);
  store.dispatch(setEditionContentIsLoading(publicationDay, name, uuid, true));
  await loadInlays(pass);
  await pause(START_DELAY);
  // An aborted download ends at once, and resets the flags.
  startDownload(pass, edition, pages, terms);
}

/** The reader does without the download: nothing of it is left to do. */
export function dropContent({ store }: LoadingPass, { name, uuid, publicationDay }: IssuedEdition): void {
  batch(() => {
    store.dispatch(setEditionHasToLoad(publicationDay, name, uuid, false));
    store.dispatch(setEditionLoadContent(publicationDay, name, uuid, false));
    store.dispatch(setEditionDataIsLoading(publicationDay, name, uuid, false));
  });
}

/** Some files of a loaded edition could not be had, or its download broke off after its pages. */
async function isIncomplete({ name, uuid, publicationDay }: Issue & { uuid: string }): Promise<boolean> {
  const download = findDownload(uuid);
  if (download && !download.isAborted()) return false;
  await download?.done;
  const [isNoted, hasFailures] = await Promise.all([
    exists(getEditionExistsFile(publicationDay, name)),
    exists(getEditionFailuresFile(publicationDay, name)),
  ]);
  return !isNoted || hasFailures;
}

/** Whether files of a loaded edition, or of the magazines bound into it, are still missing when all downloads are over. */
export async function lacksFiles(pass: LoadingPass, edition: IssuedEdition): Promise<boolean> {
  // What else lies in an edition is not loaded page by page.
  const hasMagazines = selectBackend(pass.store.getState())?.loadInlay !== undefined;
  const inlays = (hasMagazines && loadStateOf(pass, edition)?.inlayData) || [];
  const magazines = inlays.map(({ edition: name, pubday, uuid }) => ({ name, publicationDay: pubday, uuid }));
  const issues = [edition, ...magazines];
  await Promise.all(issues.map(({ uuid }) => findDownload(uuid)?.done));
  return (await Promise.all(issues.map(isIncomplete))).some(Boolean);
}

/** Ends the check of an edition that is loaded, or gets what it still lacks. */
export async function completeContent(pass: LoadingPass): Promise<void> {
  const { edition, network } = pass.moment;
  if (!edition) return;
  const { signal } = pass.abortRef.current ?? {};
  const isMended = mayDownload(network, permissionsOf(pass)) && (await isIncomplete(edition));
  if (signal?.aborted || loadStateOf(pass, edition)?.contentIsLoading) return;
  if (isMended) return loadContent(pass);
  log.info(`Content already loaded: ${edition.name}/${edition.publicationDay}`);
  dropContent(pass, edition);
  const isUnderWay = loadStateOf(pass, edition)?.inlayData?.some(({ uuid }) => findDownload(uuid));
  // They may have changed as well.
  if (!isUnderWay) await loadInlays(pass);
}
