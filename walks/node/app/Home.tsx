/*
 * Runs the hooks behind the edition of the day without drawing it, and lays the outcome into
 * `shown.home`. `Home` takes the current issue and the session's day from the store, and `Tile`
 * passes them through access, preview, storage and file checks to the press handler. Whoever holds
 * `shown` can then read the edition's state and open or remove it.
 */
import { useEffect } from 'react';
import { useEditionPreviewModeWithAccess } from '@/account/previewMode';
import { useConfigEdition } from '@/config/accessors/configEdition';
import { useEditionFileCheck } from '@/download/covers/useEditionFileCheck';
import { usePreviewInfo } from '@/download/covers/usePreviewInfo';
import type { IssuedEdition } from '@/foundation/records/edition';
import { useCurrentIssue } from '@/publications/current/useCurrentIssue';
import { useTilePress } from '@/publications/press/useTilePress';
import { removeStoredEdition } from '@/publications/removal/removeStoredEdition';
import { useEditionInfilesystem } from '@/publications/tile/editionFlags';
import { useEditionAccess } from '@/publications/tile/useEditionAccess';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { shown } from './shown';

/** What the cell of the home screen decides about the edition of the day. */
function Tile({ issue, day }: { issue: IssuedEdition; day: string }) {
  const definition = useConfigEdition(issue.name);
  const access = useEditionAccess(issue);
  const isPreviewMode = useEditionPreviewModeWithAccess(issue, access);
  const isStored = useEditionInfilesystem(issue.uuid);
  const fileCheck = useEditionFileCheck(issue, isStored);
  const gridname = 'heute';
  const tile = { edition: issue, definition, pubday: day, access, isPreviewMode, isStored, fileCheck, gridname };
  const { onTilePress } = useTilePress({ ...tile, mainTitle: undefined });
  usePreviewInfo(issue);
  const dispatch = useAppDispatch();
  // Without a dependency list this runs after every render, so `open` and `remove` belong to the
  // latest issue and access rather than to those of the first render.
  useEffect(() => {
    shown.home = {
      edition: definition?.title ?? issue.name,
      day,
      isStored: isStored === true,
      open: () => onTilePress(true),
      remove: () => void dispatch(removeStoredEdition(issue.publicationDay, issue.name)),
    };
    // Also runs before each renewal, but the gap closes at once; only after unmounting does
    // `shown.home` stay undefined.
    return () => {
      shown.home = undefined;
    };
  });
  return null;
}

export function Home() {
  const issue = useCurrentIssue();
  const day = useAppSelector(({ session }) => session.publicationDay);
  // Before both are known there is no tile, and so no `shown.home`.
  return issue && day ? <Tile issue={issue} day={day} /> : null;
}
