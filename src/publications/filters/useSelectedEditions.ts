import { shallowEqual } from 'react-redux';
import type { EditionDefinition } from '@/foundation/records/edition';
import { useAppSelector } from '@/store/hooks';

/** Name of a grid's own choice of editions among its screen data. */
export const SELECTED_EDITIONS = 'selectedEditions';

/**
 * The editions that a grid shows: the favourites until the reader chooses others for it. Of these only the ones go that are
 * published no longer.
 */
export const useSelectedEditions = (gridname: string, key = SELECTED_EDITIONS): EditionDefinition[] | undefined =>
  useAppSelector(({ screenData, favEditionListReducer, paperConfig: { editions } }) => {
    const { favoriteEditionList: favourites } = favEditionListReducer;
    const stored = screenData.data[gridname]?.[key];
    if (!Array.isArray(stored)) return favourites;
    const left = (stored as EditionDefinition[]).filter(
      ({ name }) => editions.length === 0 || editions.some((edition) => edition.name === name),
    );
    return left.length > 0 || stored.length === 0 ? left : favourites;
  }, shallowEqual);
