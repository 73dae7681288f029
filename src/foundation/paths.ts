/*
 * Builds the paths under which the app files editions, articles, bookmarks and static files.
 * Folders grow from the documents root through day and edition, and names that come from outside
 * pass `pathSegment`, which throws on empty names, dots that lead elsewhere and slashes. Nothing
 * is created or read here. Stored files are found again by the same functions, so a changed rule
 * loses what is already on the device.
 */
import { documents } from '@/platform/documents';
import { applog } from './log/applog';
import { pathSegment } from './pathSegment';
import { replaceUmlautsAndSpaces } from './umlauts';

const logger = applog.extend('FileSystem');

/** What names a file; an absent edition is filed under "undefined". */
export type FileId = string | number | undefined;

/**
 * The folder must end in a slash, as the name is simply appended.
 */
const inFolder = (folder: string, name: string) => folder + pathSegment(name);
const inDocuments = (name: string) => `${documents.root}${name}/`;

/**
 * "x:y:z" becomes "x_y_z"; the slash is left in, so that `pathSegment` can refuse it.
 */
export const articleFileName = (uuid: FileId) => String(uuid).replace(/:/g, '_');

export const getPubdayBaseFolder = () => inDocuments('pubdays');
/** Bookmarked articles and, in a folder of their own, their pictures. */
export const _getBookmarksFolder = () => inDocuments('bookmarks');
export const _getBookmarkImageFolder = () => inDocuments('bookmarks/image');
/**
 * Adds no ending: the file is named by the uuid alone.
 */
export const _buildBookmarkUri = (uuid: string) => inFolder(_getBookmarksFolder(), articleFileName(uuid));

export const getTempFolder = () => inDocuments('tmp');
export const getStaticFolder = () => inDocuments('static');

/**
 * The day must be a single name, so ".." or an empty one throws.
 */
export const _getPubdayFolder = (pubday: string) => `${inFolder(getPubdayBaseFolder(), String(pubday))}/`;

/** Articles of no printed edition are filed under this name. */
export const NO_EDITION = 'dyn';

/**
 * The name is checked after rewriting, in the form that reaches the path: "Süd Ausgabe" is filed
 * in "Sued_Ausgabe/".
 */
export const getPubdayEditionFolder = (pubday: string, edition: FileId) =>
  `${inFolder(_getPubdayFolder(pubday), replaceUmlautsAndSpaces(String(edition)))}/`;

export const getPubdayPdfFolder = (pubday: string, edition: FileId) => `${getPubdayEditionFolder(pubday, edition)}pdf/`;
export const getPreviewMediumFolder = (pubday: string, edition: FileId) =>
  `${getPubdayEditionFolder(pubday, edition)}medium/`;
export const getPubdayPageFolder = (pubday: string, edition: FileId) =>
  `${getPubdayEditionFolder(pubday, edition)}page/`;
export const getEditionPreviewFolder = (pubday: string, edition: FileId) =>
  `${getPubdayEditionFolder(pubday, edition)}editionPreviews/`;
/** The article folder takes a day with a time behind it, as articles carry it. */
export const getArticleFolder = (pubday: FileId, edition: FileId) =>
  `${getPubdayEditionFolder(String(pubday).slice(0, 10), edition)}article/`;

/** A media type that the app doesn't know, such as "image/png", stands in for an ending. */
const fileEnding = (type: string) => type.replaceAll('/', '_');

/**
 * Slashes of the type are replaced before the check, so "image/png" gives "7.image_png" instead of
 * an error; a slash in the id still throws.
 */
export const getPdfPathFromPathWithId = (folder: string, id: FileId, type: string) =>
  inFolder(folder, `${id}.${fileEnding(type)}`);
/**
 * The default covers only an absent type; `||` covers an empty one as well.
 */
export const getPdfPathWithId = (pubday: string, edition: FileId, id: FileId, type = 'pdf') =>
  getPdfPathFromPathWithId(getPubdayPdfFolder(pubday, edition), id, type || 'pdf');
export const getPreviewMediumFromPathWithId = (folder: string, id: FileId, type: string) =>
  inFolder(folder, `${id}_medium.${fileEnding(type)}`);
/**
 * Without an ending the file is named by the id alone.
 */
export const buildPageUriByPageFolder = (folder: string, id: FileId, ending = '') => inFolder(folder, `${id}${ending}`);

/**
 * The file name carries the edition as given; only the folder has the rewritten form.
 */
export const getEditionPreviewFile = (pubday: string, edition: FileId, previewUuid: FileId) =>
  inFolder(getEditionPreviewFolder(pubday, edition), `${pubday}_${edition}_${previewUuid}.jpg`);
export const getEditionPdfFile = (pubday: string, edition: FileId) =>
  inFolder(getEditionPreviewFolder(pubday, edition), `${pubday}_${edition}.pdf`);

/**
 * The markers of an edition lie side by side in its folder and differ only in their ending, which
 * must therefore stay unique.
 */
const editionMarker = (pubday: string, edition: FileId, ending: string) =>
  inFolder(getPubdayEditionFolder(pubday, edition), `${pubday}_${edition}.${ending}`);
export const getEditionExistsFile = (pubday: string, edition: FileId) => editionMarker(pubday, edition, 'exists');
export const getEditionHideProgressBarFile = (pubday: string, edition: FileId) =>
  editionMarker(pubday, edition, 'hideprogress');
export const getEditionIsReadFile = (pubday: string, edition: FileId) => editionMarker(pubday, edition, 'read');
/** Lists the page files that could not be fetched. */
export const getEditionFailuresFile = (pubday: string, edition: FileId) => editionMarker(pubday, edition, 'failed');

/**
 * An absent edition is logged but doesn't stop the call; the path then leads through the folder
 * "undefined".
 */
export function buildArticleMP3(pubday: FileId, edition: FileId, uuid: FileId): string {
  if (edition === undefined) logger.error(`buildArticleMP3(): no edition for article ${uuid}`);
  return inFolder(getArticleFolder(pubday, edition), `${articleFileName(uuid)}.mp3`);
}

/**
 * Without a slash `lastIndexOf` gives -1, so the slice starts at 0 and keeps the whole text.
 */
const afterLastSlash = (url: string) => url.slice(url.lastIndexOf('/') + 1);

export function getFilenameByUrl(url: string): string;
export function getFilenameByUrl(url: string | undefined): string | undefined;
export function getFilenameByUrl(url: string | undefined): string | undefined {
  return url === undefined ? undefined : afterLastSlash(url).split('?')[0];
}

/** Views build these while they render, so an address that names no file counts as absent. */
function staticFile(folder: string, name: string | undefined): string | undefined {
  // An absent or empty name is answered silently; only a name that `pathSegment` refuses, such as
  // "..", is logged.
  try {
    return name ? inFolder(folder, name) : undefined;
  } catch (error) {
    logger.warn(error);
    return undefined;
  }
}

export const buildLocalStaticFile = (fileName?: string) => staticFile(getStaticFolder(), fileName);
/**
 * The query stays in the name, so "logo.png?v=1" and "logo.png?v=2" are separate files.
 */
export const buildLocalStaticFileUri = (url?: string) => staticFile(getStaticFolder(), url && afterLastSlash(url));
/**
 * Starts at "/static/" and not at the documents root, so the result is no path for reading from
 * the device's documents.
 */
export const buildLocalStaticFileId = (url?: string) => staticFile('/static/', url && afterLastSlash(url));
