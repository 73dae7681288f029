/*
 * Decides what becomes of a page list by comparing the server's stamp with the stored one and
 * checking both the list's file and the list held in the store. An unchanged list ends early,
 * while a changed edition first loses its marks, its cover and its pages. After that the order is
 * file, store, stamp, so when the write fails, neither the new list nor its stamp is taken over.
 */
import { db } from '@/files/downloadDatabase';
import { findStamp } from '@/files/findStamp';
import { deepEqual } from '@/foundation/deepEqual';
import { exists } from '@/foundation/folders/makeFolder';
import { getEditionExistsFile, getEditionHideProgressBarFile, getEditionPreviewFile } from '@/foundation/paths';
import type { EditionRecord } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { batch } from '@/store/batch';
import {
  setCheckEditionPreview,
  setEditionDataIsLoading,
  setEditionIsInFilesystem,
  setEditionIsLoaded,
  setEditionLoadContent,
  setEditionPageno,
} from '@/store/slices/editionlist';
import { fitsPageFormat } from './pageFormat';
import type { PageListStep } from './runPageListStep';

export type UnchangedPageList = { modified: false };

type Options = {
  record: EditionRecord;
  /** The server's change stamp of the edition. */
  stamp: string | undefined;
  clearPages: () => Promise<void>;
  /** Told of a changed edition before anything of it goes. */
  onChanged?: () => void;
  /** Stores the record also when nothing changed. */
  always?: boolean;
};

const removeMarkers = (pubday: string, name: string) =>
  Promise.all([
    documents.remove(getEditionExistsFile(pubday, name)),
    documents.remove(getEditionHideProgressBarFile(pubday, name)),
  ]);

/** The marks of a complete edition, its last page and its cover no longer hold. */
async function forgetEdition({ log, dispatch, pubday, edition }: PageListStep): Promise<void> {
  const { name, uuid, previewUuid, publicationDay } = edition;
  // A failed removal is only logged, so the caller still goes on to clear the pages and store the
  // new list.
  try {
    await Promise.all([
      removeMarkers(pubday, name),
      documents.remove(getEditionPreviewFile(pubday, name, previewUuid)),
    ]);
    dispatch(setEditionPageno(publicationDay, name, uuid));
  } catch (error) {
    log.warn(`clean-up of ${name}/${pubday}: `, error);
  }
}

/** Stores a page list that came from the server, after removing what has changed since the last one. */
export async function storePageList(
  step: PageListStep,
  { record: list, stamp, clearPages, onChanged, always = false }: Options,
): Promise<EditionRecord | UnchangedPageList | undefined> {
  const { log, dispatch, getState, pubday, fileUri, usePdf, isAborted } = step;
  const { name, uuid } = step.edition;
  // The format goes along with the list, because the check of the held list compares it.
  const record = { ...list, usePdf };
  const storedStamp = stamp ? await findStamp(pubday, uuid) : undefined;
  // It takes two stamps to speak of a change: stored "a" and sent "b" do, but a first load or an
  // answer without a stamp doesn't, and then nothing is cleared.
  const isChanged = Boolean(stamp && storedStamp && storedStamp !== stamp);
  const hasFile = await exists(fileUri);
  const held = getState().readingData.data[uuid];
  // An archive tells nothing of what is bound into its issue.
  const isHeld = Boolean(held?.pages?.length) && held?.usePdf === usePdf && deepEqual(held.inlays, list.inlays);

  if (!always && stamp && storedStamp === stamp && hasFile && isHeld) {
    log.info(`Edition not changed: (${name}/${pubday}), modified: ${stamp}`);
    dispatch(setEditionLoadContent(pubday, name, uuid, true));
    return { modified: false };
  }
  if (isChanged) {
    log.info(`edition was changed: (${name}/${pubday}), ${uuid}, ${storedStamp}/${stamp}`);
    onChanged?.();
    await forgetEdition(step);
    await clearPages();
    batch(() => {
      dispatch(setEditionIsLoaded(pubday, name, uuid, false));
      dispatch(setEditionIsInFilesystem(pubday, name, uuid, false));
      dispatch(setCheckEditionPreview(pubday, name, uuid, true));
    });
  }
  // The clean-up of a changed edition is done by now, but the new stamp isn't noted yet. The
  // caller can tell this undefined from the answer for an unchanged list.
  if (isAborted()) return undefined;

  // With a stamp sent but none stored, a file in place and a fitting list in the store, this is
  // false: the file stays, and only the flags and the stamp are set.
  const isNews = always || isChanged || !stamp || !hasFile || !isHeld;
  if (isNews) {
    // This looks at the list as it was held before any clearing. Pages of the other format make
    // the markers wrong even when the stamp is the same.
    if (held && !fitsPageFormat(held, usePdf)) await removeMarkers(pubday, name);
    await documents.write(fileUri, JSON.stringify(record));
    log.info(`Edition file written: ${fileUri}`);
  }
  batch(() => {
    if (isNews) dispatch(step.setReadingEditionData(record));
    dispatch(setEditionLoadContent(pubday, name, uuid, true));
    dispatch(setEditionDataIsLoading(pubday, name, uuid, false));
  });
  // A failure here is swallowed, as the list itself is already stored and can be used.
  await db.setModified(pubday, uuid, stamp).catch(() => {});
  log.info(`stored ${record.pages.length} page structures.`);
  return record;
}
