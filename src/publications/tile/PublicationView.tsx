/*
 * Gathers what a tile needs to know of its edition and passes it to `TileContent` for drawing.
 * Cover, access, preview mode and the stored flags come from hooks; most of them also feed
 * `useTilePress`, which returns the press handlers. As `arePropsEqual` guards the memo, a changed
 * prop reaches the tile only if that function reports a difference, whereas changes inside the
 * hooks still render it.
 */
import { memo } from 'react';
import { useEditionPreviewModeWithAccess } from '@/account/previewMode';
import { useConfigEdition } from '@/config/accessors/configEdition';
import { useEditionFileCheck } from '@/download/covers/useEditionFileCheck';
import { usePreviewInfo } from '@/download/covers/usePreviewInfo';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useTilePress } from '../press/useTilePress';
import { arePropsEqual } from './arePropsEqual';
import { useEditionInfilesystem, useEditionLoaded } from './editionFlags';
import { TileContent } from './TileContent';
import type { PublicationViewProps } from './tileProps';
import { useEditionAccess } from './useEditionAccess';

/** An edition with its cover and what there is to say of it. Opens it, but never has it loaded. */
export const PublicationView = memo(function PublicationView(props: PublicationViewProps) {
  const { editionInfo, curPublDate } = props;
  const definition = useConfigEdition(editionInfo.name);
  const [cover, isMissing] = usePreviewInfo(editionInfo);
  const access = useEditionAccess(editionInfo);
  const isPreviewMode = useEditionPreviewModeWithAccess(editionInfo, access);
  const isLoaded = useEditionLoaded(editionInfo.uuid);
  const isStored = useEditionInfilesystem(editionInfo.uuid);
  const fileCheck = useEditionFileCheck(editionInfo, isStored);
  const { onTilePress, onTileLongPress } = useTilePress({
    edition: editionInfo,
    definition,
    pubday: curPublDate,
    access,
    isPreviewMode,
    isStored,
    fileCheck,
    gridname: props.gridname,
    mainTitle: props.mainTitle,
  });

  // Waits while the search for a cover is undecided. Once it is known to be missing, the tile is
  // drawn without one. The return has to follow the last hook.
  if (!cover && !isMissing) return <ViewWait />;
  const state = {
    accessAllowed: access,
    previewMode: isPreviewMode,
    isOnDevice: isLoaded === true || isStored === true,
  };
  // The tile's own props are spread first, so the values worked out here win over any of the same
  // name.
  return <TileContent {...props} {...{ cover, definition, state, onTilePress, onTileLongPress }} />;
}, arePropsEqual);
