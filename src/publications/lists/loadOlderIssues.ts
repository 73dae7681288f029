import { selectServer } from '@/backends/backends';
import { loadIssueDays } from '@/backends/loadIssueDays';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { AppThunk } from '@/store/types';
import { hasMoreIssues } from './findIssues';

const DEFAULT_DAYS = 50;
/** The last page starts so many page lengths back. */
const LAST_START = 4;

/** Publishers may write the number in quotes of its own. */
const readPageLength = ({ properties }: EditionDefinition): number =>
  Number.parseInt(String(properties?.days ?? '').replaceAll('"', ''), 10) || DEFAULT_DAYS;

/**
 * Asks the maker's server for older days, page by page, until an edition has more issues than wanted. The further back
 * a page begins, the longer it is.
 */
export const loadOlderIssues =
  (edition: EditionDefinition, wanted: number, signal: AbortSignal): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!selectServer(getState()).listsBackFromToday) return;
    const days = readPageLength(edition);
    const hasEnough = () => hasMoreIssues(getState().paperData.editions.publicationList, edition.name, wanted);

    for (let start = 0; start <= LAST_START * days && !hasEnough() && !signal.aborted; ) {
      const end = 2 * start + days;
      const isAnswered = await dispatch(loadIssueDays([edition], start, end));
      start = isAnswered ? end : start + days;
    }
  };
