import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { createDownloadRow, db } from '@/files/downloadDatabase';
import { buildLocalStaticFileUri, getStaticFolder } from '@/foundation/paths';
import type { FetchResult } from '@/foundation/records/fetchResult';
import { documents } from '@/platform/documents';
import { HttpError } from '@/platform/http/httpError';
import { keyValueStore } from '@/platform/keyValueStore';
import type { RootState } from '@/store/types';
import { selectNamedFiles } from './namedFiles';

/** Of the files and documents that the configuration names, and of the messages, those without a copy on the device. */
async function findMissing(state: RootState): Promise<string[]> {
  const blocks = selectNamedFiles(state);
  const messages = selectGlobalUrl(state, selectConfig(state, 'messagesConfig'));
  const named = blocks.filter(({ kind }) => kind === 'document').flatMap(({ files }) => files.map(({ url }) => url));
  const documentUrls = messages ? [...named, messages] : named;
  const fileUrls = blocks.filter(({ kind }) => kind !== 'document').flatMap(({ files }) => files.map(({ url }) => url));
  const folder = getStaticFolder();
  const [rows, names] = await Promise.all([db.storedOf(documentUrls), documents.list(folder)]);
  const stored = new Set(names.map((name) => folder + name));
  return [
    ...documentUrls.filter((url) => !rows.has(url)),
    ...fileUrls.filter((url) => {
      const file = buildLocalStaticFileUri(url);
      return file !== undefined && !stored.has(file);
    }),
  ];
}

/** What the publisher's server doesn't have. One that fails, or can't be reached, may have it all the same. */
const notFound = new Set<string>();

export function noteAnswer(url: string, { cause }: FetchResult): void {
  if (cause instanceof HttpError && cause.status === 404) notFound.add(url);
  else notFound.delete(url);
}

/** The row of the download database that holds what the publisher's server didn't have at the last start. */
const noteUrl = (state: RootState) => `${state.config.loadConfigUrl}#missing`;

/** What the last load has looked through, where a start finds it before the download database is open. */
const LOOKED_THROUGH = 'lookedThrough';
const describeFiles = (state: RootState) =>
  JSON.stringify([state.config.loadConfigUrl, selectConfig(state, 'messagesConfig'), selectNamedFiles(state)]);

/** Remembers after a load what can't be had, so that later starts don't wait for it. */
export async function noteMissingFiles(state: RootState): Promise<void> {
  const [missing, note] = await Promise.all([findMissing(state), db.fileInfo(noteUrl(state))]);
  const unavailable = missing.filter((url) => notFound.has(url));
  const content = JSON.stringify(unavailable);
  if (content !== (note?.content ?? '[]'))
    await db.modifyFileInDatabase(createDownloadRow(noteUrl(state), '', content));
  await keyValueStore.set(LOOKED_THROUGH, unavailable.length === missing.length ? describeFiles(state) : '');
}

/** Whether a start can do without the publisher's server: everything has a copy that could be had the last time. */
export async function isEverythingStored(state: RootState): Promise<boolean> {
  if ((await keyValueStore.get(LOOKED_THROUGH)) === describeFiles(state)) return true;
  const [missing, note] = await Promise.all([findMissing(state), db.fileInfo(noteUrl(state))]);
  if (missing.length === 0) return true;
  const known: unknown = note && JSON.parse(note.content);
  return Array.isArray(known) && missing.every((url) => known.includes(url));
}
