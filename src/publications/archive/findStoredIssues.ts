/*
 * Narrows a list of issues to those that are stored, in two stages. The first drops an issue whose
 * day has no folder or fails the check against its edition's definition; the second asks for each
 * one left. One snapshot of the state serves both.
 */
import { checkEditionDay } from '@/foundation/days';
import { getPubdayBaseFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import type { AppThunk } from '@/store/types';
import { isOnDevice } from '../isOnDevice';
import type { PoolIssue } from './editionPool';

/** Those that are on the device. Few days have a folder there, so that the others need no look. */
export const findStoredIssues =
  (issues: readonly PoolIssue[]): AppThunk<Promise<PoolIssue[]>> =>
  async (_dispatch, getState) => {
    const days = new Set(await documents.list(getPubdayBaseFolder()));
    const state = getState();
    const definitions = new Map(state.paperConfig.editions.map((definition) => [definition.name, definition]));
    const candidates = issues.filter(
      ({ pubday, edition }) => days.has(pubday) && checkEditionDay(definitions.get(edition.id), pubday),
    );
    // The checks run side by side, yet the answers keep the candidates' order, so the index pairs
    // them below.
    const answers = await Promise.all(
      candidates.map(({ pubday, edition: { id, uuid } }) => isOnDevice(state, uuid, pubday, id)),
    );
    return candidates.filter((_, index) => answers[index]);
  };
