import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { createDownloadRow, db } from '@/files/downloadDatabase';
import { buildLocalStaticFileUri, getStaticFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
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
    ...fileUrls.filter((url) => !stored.has(buildLocalStaticFileUri(url) ?? '')),
  ];
}

/** The row of the download database that holds what the publisher's server didn't have at the last start. */
const noteUrl = (state: RootState) => `${state.config.loadConfigUrl}#missing`;

/** What the last load has looked through, where a start finds it before the download database is open. */
const LOOKED_THROUGH = 'lookedThrough';
const describeFiles = (state: RootState) =>
  JSON.stringify([state.config.loadConfigUrl, selectConfig(state, 'messagesConfig'), selectNamedFiles(state)]);

/** Remembers what is missing after a load, so that later starts don't wait for it. */
export async function noteMissingFiles(state: RootState): Promise<void> {
  const [missing, note] = await Promise.all([findMissing(state), db.fileInfo(noteUrl(state))]);
  const content = JSON.stringify(missing);
  if (content !== (note?.content ?? '[]'))
    await db.modifyFileInDatabase(createDownloadRow(noteUrl(state), '', content));
  await keyValueStore.set(LOOKED_THROUGH, describeFiles(state));
}

/** Whether a start can do without the publisher's server: everything has a copy that could be had the last time. */
export async function isEverythingStored(state: RootState): Promise<boolean> {
  if ((await keyValueStore.get(LOOKED_THROUGH)) === describeFiles(state)) return true;
  const [missing, note] = await Promise.all([findMissing(state), db.fileInfo(noteUrl(state))]);
  if (missing.length === 0) return true;
  const known: unknown = note && JSON.parse(note.content);
  return Array.isArray(known) && missing.every((url) => known.includes(url));
}
