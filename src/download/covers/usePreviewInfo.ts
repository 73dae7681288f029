/*
 * Follows one edition's cover from its file to a measured picture that can be drawn. One reaction
 * looks for the file and yields an address that contains its age, and a second measures the
 * picture at that address. Where either finds a fault, or the store tells of a change, a request
 * goes into the queue; the stamp that loadCover leaves in the edition list then starts the look-up
 * again.
 */
import { useState } from 'react';
import { applog } from '@/foundation/log/applog';
import { getEditionPreviewFile } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useAppState } from '@/ui/device/AppStateProvider';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';
import { addPreviewRequest, type coverRequestReasons } from './addPreviewRequest';
import { findCoverAhead } from './coversAhead';
import { findCoverAddress, type MeasuredCover, measureCover } from './measureCover';

const log = applog.extend('usePreviewInfo');

type Found = {
  /** The cover file that the rest is about. */
  file: string | undefined;
  /** With the file's age, so that a rewritten file is drawn anew. */
  address?: string;
  cover?: MeasuredCover;
  isMissing?: boolean;
};

/**
 * An edition's cover on the device, once it is there and its size is known, and whether there is none to wait for. Has
 * it fetched when it is missing, unreadable or changed on the server.
 */
export function usePreviewInfo(edition: IssuedEdition | undefined): [MeasuredCover | undefined, boolean] {
  const dispatch = useAppDispatch();
  const appState = useAppState();
  const network = useNetInfo();
  const stamp = useAppSelector(({ editionlist }) => edition && editionlist.data[edition.uuid]?.newpreviewLoaded);
  const checkPreview = useAppSelector(({ editionlist }) => edition && editionlist.data[edition.uuid]?.checkPreview);
  const file = edition && getEditionPreviewFile(edition.publicationDay, edition.name, edition.previewUuid ?? '');
  // Starts with what was read ahead, so that the first render can already show the cover.
  const [latest, setLatest] = useState<Found>(() => ({ file, ...findCoverAhead(file) }));
  // When the hook is given another edition, the state still speaks of the former file for a
  // moment. It is passed over here, so a wrong cover is never returned.
  const found = latest.file === file ? latest : { file, ...findCoverAhead(file) };
  const previewMedium = edition?.previewMedium;

  // Merges into the state only when that is about this render's file; otherwise it begins afresh
  // with what was read ahead.
  const update = (change: Partial<Found>) =>
    setLatest((known) =>
      known.file === file ? { ...known, ...change } : { file, ...findCoverAhead(file), ...change },
    );
  const request = (reason: keyof typeof coverRequestReasons, force?: true) => {
    if (edition && previewMedium) addPreviewRequest(edition, previewMedium, dispatch, reason, force);
  };

  useReaction('ask for a changed cover', [checkPreview], () => {
    if (checkPreview) request('changed');
  });

  useReaction('ask for a first cover', [previewMedium, appState, network?.isInternetReachable, stamp], () => {
    // A finished attempt leaves a stamp even when there is no cover, which keeps this from asking
    // over and over.
    if (appState === 'active' && !stamp) request('noCover');
  });

  useReaction('look the cover up', [file, found.address, stamp, appState, network], () => {
    if (!file || appState !== 'active') return undefined;
    let isOver = false;
    void findCoverAddress(file).then((address) => {
      if (isOver) return;
      // The former cover stays in the state, and so on the screen, until the new address has been
      // measured.
      if (address && address !== found.address) update({ address, isMissing: false });
      // The last start knew it, and it has been removed since.
      if (!address && found.cover) update({ address, cover: undefined });
      // Without a stamp no attempt has finished yet, so a missing file is nothing unusual and the
      // first request deals with it.
      if (address || !stamp) return;
      log.warn(`cover is missing: ${file}`);
      update({ isMissing: true });
      request('missingFile');
    });
    return () => {
      isOver = true;
    };
  });

  useReaction('measure the cover', [found.address], () => {
    const { address } = found;
    // A cover that was read ahead for this very address needs no second measuring.
    if (!address || !file || found.cover?.uri === address) return undefined;
    let isOver = false;
    measureCover(address).then(
      (cover) => {
        if (!isOver) update({ cover, isMissing: false });
      },
      async (error) => {
        log.error(`cover can't be measured: ${file}: `, error);
        if (isOver) return;
        update({ isMissing: true });
        // The file is there but can't be read, so it has to be replaced by force; loadCover limits
        // how often that happens.
        if (await documents.exists(file)) request('unreadable', true);
        else log.error(`cover does not exist: ${file}`);
      },
    );
    return () => {
      isOver = true;
    };
  });

  // No cover together with false means that one may still come. An edition without an address for
  // its cover has nothing to wait for, and without an edition nothing is settled yet.
  return [found.cover, found.isMissing === true || (edition !== undefined && !previewMedium)];
}
