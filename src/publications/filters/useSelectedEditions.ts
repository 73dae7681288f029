import { useEffect } from 'react';
import type { EditionDefinition } from '@/foundation/records/edition';
import { fillIn } from '@/store/fillIn';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setScreenData } from '@/store/slices/screenData';

/** Name of a grid's own choice of editions among its screen data. */
export const SELECTED_EDITIONS = 'selectedEditions';

/** The editions that a grid shows. It begins with the favourites; what the reader chooses later stays. */
export function useSelectedEditions(gridname: string): EditionDefinition[] | undefined {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ screenData }) => screenData.data[gridname]?.[SELECTED_EDITIONS]);
  const favourites = useAppSelector(({ favEditionListReducer }) => favEditionListReducer.favoriteEditionList);
  const selected = Array.isArray(stored) ? (stored as EditionDefinition[]) : undefined;
  const isMissing = selected === undefined;

  useEffect(() => {
    if (isMissing && favourites) fillIn(() => dispatch(setScreenData(gridname, SELECTED_EDITIONS, favourites)));
  }, [dispatch, gridname, isMissing, favourites]);
  return selected;
}
