import type { EditionDefinition } from '@/foundation/records/edition';
import { batch } from './batch';
import { setMainName } from './sharedActions';
import { setFavoriteEditionList } from './slices/favEditionListReducer';
import type { AppThunk } from './types';

/** Makes an edition the one that the home screens show, and the only favourite. */
export const chooseMainEdition =
  (edition: EditionDefinition): AppThunk =>
  (dispatch) =>
    batch(() => {
      dispatch(setMainName(edition));
      dispatch(setFavoriteEditionList([edition]));
    });
