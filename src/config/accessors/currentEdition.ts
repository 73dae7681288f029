/*
 * Works out the edition on show from the publication list, the main edition's name and the
 * publication day, which lie in three slices of the store. Its uuid then leads to its load state.
 * The selectors can go straight into `useAppSelector` because `getEditionInfo` repeats the same
 * object for an unchanged entry and day.
 */
import { useEffect, useRef } from 'react';
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import { useAppSelector } from '@/store/hooks';
import type { EditionLoadState } from '@/store/slices/editionlist';
import type { RootState } from '@/store/types';
import { getEditionInfo } from './editionInfo';

const log = applog.extend('useCurrentEdition');

/** The main edition on the issue day that is on show. */
export const selectCurrentEdition = ({ paperData, settingsReducer, session }: RootState): IssuedEdition | undefined =>
  getEditionInfo(paperData.editions.publicationList, settingsReducer.mainEdition?.name, session.publicationDay);

export const selectCurrentEditionState = (state: RootState): EditionLoadState | undefined => {
  // No current edition means no load state; an edition that has no entry under its uuid gives
  // undefined too.
  const uuid = selectCurrentEdition(state)?.uuid;
  return uuid === undefined ? undefined : state.editionlist.data[uuid];
};

export const useCurrentEdition = (): IssuedEdition | undefined => useAppSelector(selectCurrentEdition);

export const useCurrentEditionState = (): EditionLoadState | undefined => useAppSelector(selectCurrentEditionState);

/** Follows the current edition in the log, for the cell that shows it. */
export function useCurrentEditionLog(caller: string): void {
  // The parts are selected one by one, so that each effect below logs only when its own part or
  // the caller changes.
  const pubday = useAppSelector((state) => state.session.publicationDay);
  const mainEdition = useAppSelector((state) => state.settingsReducer.mainEdition);
  const publicationList = useAppSelector((state) => state.paperData.editions.publicationList);
  const edition = useCurrentEdition();
  // A ref, because clearing the flag must not cause another render.
  const isFirst = useRef(true);
  useEffect(() => log.info(`${caller} currentPublicationDay changed: ${pubday}`), [caller, pubday]);
  useEffect(() => log.info(`${caller} mainEdition changed: ${JSON.stringify(mainEdition)}`), [caller, mainEdition]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the line tells that the list changed, not what it holds
  useEffect(() => log.info(`${caller} publicationList changed`), [caller, publicationList]);
  useEffect(() => {
    log.info(`${caller}${isFirst.current ? ' initial' : ''} editionInfo: ${JSON.stringify(edition)}`);
    isFirst.current = false;
  }, [caller, edition]);
}
