import { documents } from '@/platform/documents';
import { applog } from '../log/applog';
import { pathSegment } from '../pathSegment';
import {
  _buildBookmarkUri,
  _getBookmarkImageFolder,
  _getBookmarksFolder,
  _getPubdayFolder,
  articleFileName,
  type FileId,
  getArticleFolder,
  getFilenameByUrl,
  getPubdayEditionFolder,
  getPubdayPageFolder,
} from '../paths';
import { makeFolder } from './makeFolder';

// The `build…` functions of this file make the folder that their path leads into.

const logger = applog.extend('FileSystem');

async function made(folder: string): Promise<string> {
  await makeFolder(folder);
  return folder;
}

/** Rejects when the folder can't be made. */
async function madeOrFailed(folder: string): Promise<string> {
  await documents.makeFolder(folder);
  return folder;
}

export const getImageFolder = (pubday: string, edition: FileId) =>
  made(`${getPubdayEditionFolder(pubday, edition)}image/`);

export const buildImageUriByFolderAndUrl = (folder: string, url: string) => folder + pathSegment(getFilenameByUrl(url));

/** @public */
export const buildImageUriByPubdayAndUrl = async (pubday: string, edition: FileId, url: string) =>
  buildImageUriByFolderAndUrl(await getImageFolder(pubday, edition), url);

export async function buildEditionUriByPubdayAndUuid(pubday: string, edition: FileId, uuid: FileId, ending = '') {
  const name = pathSegment(`${uuid}${ending}`);
  return (await made(`${getPubdayEditionFolder(pubday, edition)}edition/`)) + name;
}

/** @public */
export async function buildPageUriByPubdayAndUuid(pubday: string, edition: FileId, uuid: FileId, ending = '') {
  const name = pathSegment(`${uuid}${ending}`);
  return (await made(getPubdayPageFolder(pubday, edition))) + name;
}

/** Where the article lies if it is on the device. */
export const getArticleFile = (pubday: FileId, edition: FileId, uuid: FileId) =>
  getArticleFolder(pubday, edition) + pathSegment(`${articleFileName(uuid)}.json`);

export async function buildArticleUriByPubdayAndUuid(pubday: FileId, edition: FileId, uuid: FileId) {
  if (edition === undefined) logger.error(`buildArticleUriByPubdayAndUuid(): no edition for article ${uuid}`);
  const file = getArticleFile(pubday, edition, uuid);
  await made(getArticleFolder(pubday, edition));
  return file;
}

export const getAdsFolder = async (pubday: string, edition: FileId) =>
  madeOrFailed(`${getPubdayEditionFolder(pubday, edition)}ads/`);

/** The name is that of the motif's folder on the server and may end in "/". */
export async function getInterstitialsFolder(pubday: string, name: string) {
  pathSegment(name.replace(/\/$/, ''));
  return madeOrFailed(`${_getPubdayFolder(pubday)}interstitials/${name}`);
}

export const getHtmlAdsFolder = () => madeOrFailed(`${documents.root}htmlAds/`);

export const getBookmarksFolder = () => made(_getBookmarksFolder());

export async function getBookmarkImageFolder() {
  await getBookmarksFolder();
  return made(_getBookmarkImageFolder());
}

export async function buildBookmarkUri(name: string) {
  const uri = _buildBookmarkUri(name);
  await getBookmarksFolder();
  return uri;
}
