import { replaceFileUri } from '@/files/cachedFetch/fetchToFile';
import type { Logger } from '@/foundation/log/applog';
import {
  buildLocalStaticFile,
  buildPageUriByPageFolder,
  getPdfPathWithId,
  getPreviewMediumFolder,
  getPreviewMediumFromPathWithId,
  getPubdayPageFolder,
  getPubdayPdfFolder,
} from '@/foundation/paths';
import type { PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { isDeviceFull } from '@/platform/documents/isDeviceFull';
import { HttpError } from '@/platform/http/httpError';
import { network } from '@/platform/network';
import { tellFileKind } from '../tellFileKind';
import { type FailureNote, openFailureNote } from './failureNote';
import { createPageStamps, isOutdated, type PageStamps } from './pageStamps';

export type PageFilesOptions = {
  pubday: string;
  edition: string;
  appName: string;
  /** Else nothing is fetched, and what is missing stays so. */
  isOnline: boolean;
  log: Logger;
};

/** What is in place after a page's turn. */
export type PageResult = {
  hasView: boolean;
  hasPreview: boolean;
  hasTitles: boolean;
  /** The page lies where its placeholder was. */
  isReplaced: boolean;
};

export type PageFiles = PageFilesOptions & {
  /** Files that were there when the download began, and that it hasn't spoilt. */
  present: Set<string>;
  failures: FailureNote;
  stamps: PageStamps;
  /** Pages whose articles and titles are in place. */
  titled: Set<PageEntry['id']>;
  /** The device has lost its network: nothing more is fetched. */
  isCutOff: boolean;
  /** Nothing more fits onto the device, and nothing more is fetched. */
  isFull: boolean;
};

export async function openPageFiles(options: PageFilesOptions): Promise<PageFiles> {
  const { pubday, edition } = options;
  const folders = [getPubdayPdfFolder, getPreviewMediumFolder, getPubdayPageFolder].map((of) => of(pubday, edition));
  const list = async (folder: string) => {
    await documents.makeFolder(folder);
    return (await documents.list(folder)).map((name) => folder + name);
  };
  const [failures, ...present] = await Promise.all([openFailureNote(pubday, edition), ...folders.map(list)]);
  return {
    ...options,
    present: new Set(present.flat()),
    failures,
    stamps: createPageStamps(pubday),
    titled: new Set(),
    isCutOff: false,
    isFull: false,
  };
}

export const titleFileOf = ({ pubday, edition }: PageFilesOptions, { id }: PageEntry): string =>
  buildPageUriByPageFolder(getPubdayPageFolder(pubday, edition), id, '.json');

/** Some articles of the page could not be had. */
export function lacksArticles(page: PageEntry, files: PageFiles): boolean {
  try {
    return files.failures.has(titleFileOf(files, page));
  } catch {
    return false; // an id that names no file
  }
}

async function hasLostNetwork(): Promise<boolean> {
  const { isConnected, isInternetReachable } = await network.fetch();
  return isConnected === false || isInternetReachable === false;
}

/** Tells whether the network is gone, and remembers it. */
export async function isCutOff(files: PageFiles): Promise<boolean> {
  if (await hasLostNetwork()) files.isCutOff = true;
  return files.isCutOff;
}

/** Has a file fetched again next time. False when not even the note fits onto the device. */
export async function noteFailure(file: string, files: PageFiles): Promise<boolean> {
  const isNoted = await files.failures.add(file);
  files.isFull ||= !isNoted;
  return isNoted;
}

async function copyPlaceholder(file: string, files: PageFiles): Promise<boolean> {
  const ending = file.endsWith('.pdf') ? 'pdf' : 'png';
  try {
    const placeholder = buildLocalStaticFile(`pageNotFound.${ending}`);
    if (placeholder) await documents.copy(placeholder, file);
    return placeholder !== undefined;
  } catch (error) {
    files.log.warn(`no pageNotFound ${ending} file found as default: `, error);
    files.isFull ||= isDeviceFull(error);
    return false;
  }
}

/** How a server wants to be asked for page files. */
export type PageAccess = {
  /** The address that is good now for one of the page list. */
  toUrl: (address: string) => string;
  /** Called when the server refuses it; afterwards there may be another. */
  renew: () => Promise<void>;
};

async function fetchWithAccess(address: string, file: string, { appName }: PageFiles, access?: PageAccess) {
  const url = access?.toUrl(address) ?? address;
  const result = await replaceFileUri(url, file, appName);
  const isRefused = result.cause instanceof HttpError && result.cause.status === 401;
  if (!access || !isRefused) return result;
  await access.renew();
  const renewed = access.toUrl(address);
  return renewed === url ? result : replaceFileUri(renewed, file, appName);
}

/** Fetches a file of a page into its place. What is neither PDF nor picture doesn't stay there. */
async function fetchPageFile(address: string, file: string, files: PageFiles, access?: PageAccess): Promise<boolean> {
  const result = await fetchWithAccess(address, file, files, access);
  if (result.status !== 'downloaded') {
    files.log.error(`error during download: ${result.message}`);
    files.isFull ||= result.isDeviceFull === true;
    return false;
  }
  if (tellFileKind(result.beginning)) return true;
  files.log.error(`neither PDF nor picture: ${address}`);
  await documents.remove(file);
  files.present.delete(file);
  return false;
}

/** Fetches a file of a page into its place, or puts a placeholder there. False when neither could be done. */
async function provide(
  address: string | undefined,
  file: string,
  files: PageFiles,
  access?: PageAccess,
): Promise<boolean> {
  const isPresent = () => files.present.has(file);
  if (!files.isOnline || files.isCutOff || files.isFull) return isPresent();
  if (address) {
    if (await fetchPageFile(address, file, files, access)) {
      await files.failures.remove(file);
      return true;
    }
    if (files.isFull || (await isCutOff(files))) return isPresent();
    if (!(await noteFailure(file, files))) return false;
  }
  return isPresent() || copyPlaceholder(file, files);
}

/** The same page in the other format would be taken for a current one as soon as the reader goes back to it. */
async function removeOtherFormats(view: string, files: PageFiles): Promise<void> {
  const stem = view.slice(0, view.lastIndexOf('.') + 1);
  const others = [...files.present].filter((file) => file.startsWith(stem) && file !== view);
  await Promise.all(others.map((file) => documents.remove(file)));
}

type Options = {
  /** Where the addresses of the page list are not enough. */
  access?: PageAccess;
  /** Told of each of the two files, unless the page was complete. */
  onFile?: (name: 'PDF/large' | 'preview') => void;
};

/** Sees to it that view file and preview of a page are on the device. Rejects when its id names no file. */
export async function loadPage(
  page: PageEntry,
  files: PageFiles,
  { access, onFile }: Options = {},
): Promise<PageResult> {
  const { pubday, edition, present, failures, log } = files;
  const { id, typeUrl, typePreview = 'jpg', url, preview } = page;
  const viewFile = getPdfPathWithId(pubday, edition, id, typeUrl);
  const previewFile = getPreviewMediumFromPathWithId(getPreviewMediumFolder(pubday, edition), id, typePreview);
  const titleFile = titleFileOf(files, page);
  const isOld = (present.has(viewFile) || present.has(previewFile)) && (await isOutdated(pubday, page));
  const isThere = (file: string) => !isOld && present.has(file) && !failures.has(file);
  const hasTitles = isThere(titleFile);
  if (hasTitles) files.titled.add(id);
  if (hasTitles && isThere(viewFile) && isThere(previewFile)) {
    log.info(`page ${page.page}: already loaded!`);
    return { hasView: true, hasPreview: true, hasTitles, isReplaced: false };
  }
  const hadPlaceholder = failures.has(viewFile);
  const provideAndTell = async (address: string | undefined, file: string, name: 'PDF/large' | 'preview') => {
    const isInPlace = isThere(file) || (await provide(address, file, files, access));
    onFile?.(name);
    return isInPlace;
  };
  const [hasView, hasPreview] = await Promise.all([
    provideAndTell(url, viewFile, 'PDF/large'),
    provideAndTell(preview, previewFile, 'preview'),
  ]);
  if (hasView && hasPreview && !failures.has(viewFile) && !failures.has(previewFile)) {
    files.stamps.add(page);
    await removeOtherFormats(viewFile, files);
  }
  return { hasView, hasPreview, hasTitles, isReplaced: hadPlaceholder && !failures.has(viewFile) };
}
