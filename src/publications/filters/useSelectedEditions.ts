import type { EditionDefinition } from '@/foundation/records/edition';
import { useAppSelector } from '@/store/hooks';

/** Name of a grid's own choice of editions among its screen data. */
export const SELECTED_EDITIONS = 'selectedEditions';

/** The editions that a grid shows: the favourites until the reader chooses others for it. */
export function useSelectedEditions(gridname: string): EditionDefinition[] | undefined {
  const stored = useAppSelector(({ screenData }) => screenData.data[gridname]?.[SELECTED_EDITIONS]);
  const favourites = useAppSelector(({ favEditionListReducer }) => favEditionListReducer.favoriteEditionList);
  return Array.isArray(stored) ? (stored as EditionDefinition[]) : favourites;
}
