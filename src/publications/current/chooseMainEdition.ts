import type { EditionDefinition } from '@/foundation/records/edition';
import { batch } from '@/store/batch';
import { setMainName } from '@/store/sharedActions';
import { setFavoriteEditionList } from '@/store/slices/favEditionListReducer';
import type { AppThunk } from '@/store/types';

/** Makes an edition the one that the home screens show, and the only favourite. */
export const chooseMainEdition =
  (edition: EditionDefinition): AppThunk =>
  (dispatch) =>
    batch(() => {
      dispatch(setMainName(edition));
      dispatch(setFavoriteEditionList([edition]));
    });
