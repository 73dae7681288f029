import { loadPageTitles } from '@/download/pages/loadPageTitles';
import { buildEditionUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import type { EditionRecord } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { createQueue } from '@/platform/downloads/createQueue';
import { addCalendarData } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';
import { type ArrivedIssue, forgetArrivedIssue, readArrivedIssues } from './arrivedIssues';
import { showArrivedEdition } from './showArrivedEdition';

const log = applog.extend('newsstandzip');

const takeUp =
  (issue: ArrivedIssue): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { pubday, name, edition } = issue;
    // One that no screen knows yet is looked up on the device as soon as it is in the list.
    const isKnown = getState().editionlist.data[edition.uuid] !== undefined;
    dispatch(addCalendarData({ pubday, edition }));
    const file = await buildEditionUriByPubdayAndUuid(pubday, name, edition.uuid, '.json');
    if (await documents.exists(file)) {
      const record: EditionRecord = JSON.parse(await documents.readText(file));
      if (isKnown) await dispatch(showArrivedEdition(record));
      await dispatch(loadPageTitles(pubday, name, record.pages));
    }
    await forgetArrivedIssue(issue);
  };

/** A second one may arrive while the first is taken up. */
const inTurn = createQueue(1);

/** Puts the issues that push messages have brought into the list, and on show where they are looked at. Never rejects. */
export const takeUpArrivedIssues = (): AppThunk<Promise<void>> => (dispatch) =>
  inTurn(async () => {
    try {
      for (const issue of await readArrivedIssues()) await dispatch(takeUp(issue));
    } catch (error) {
      log.warn('arrived issues: ', error);
    }
  });
