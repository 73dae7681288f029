/*
 * Loads an edition's record from a JSON file, dispatches the action made from it and also returns
 * it.
 */
import { documents } from '@/platform/documents';
import { applog } from './log/applog';
import type { EditionRecord } from './records/page';

const logger = applog.extend('Utils');

/** Reads a stored edition file and hands its record to the store. */
export async function getLocalContent<Action>(
  fileUri: string,
  edition: string,
  paper: string | undefined,
  actionCreator: (record: EditionRecord) => Action,
  dispatch: (action: Action) => unknown,
): Promise<EditionRecord> {
  try {
    const text = await documents.readText(fileUri);
    logger.info('Load pagelist from file');
    // Just these members are taken over; `edition` and `paper` come from the caller, whatever the
    // file says.
    const { pubday, uuid, pages, modified, inlays, usePdf } = JSON.parse(text) as EditionRecord;
    const record: EditionRecord = { edition, pubday, uuid, pages, modified, paper, inlays, usePdf };
    dispatch(actionCreator(record));
    return record;
  } catch (error) {
    logger.warn(`error getLocalContent(): ${error}: ${fileUri}`);
    // The caller must handle the failure too, including one thrown by the dispatch.
    throw error;
  }
}
