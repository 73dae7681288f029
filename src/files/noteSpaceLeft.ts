import { getFreeMegabytes } from '@/foundation/folders/diskSpace';
import type { IssuedEdition } from '@/foundation/records/edition';
import { setEditionSpaceLeft } from '@/store/slices/editionlist';
import type { AppThunk } from '@/store/types';

type Issue = Pick<IssuedEdition, 'publicationDay' | 'name' | 'uuid'>;

/** Tells the reader that the device has no room for the edition. */
export const noteSpaceLeft =
  ({ publicationDay, name, uuid }: Issue): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setEditionSpaceLeft(publicationDay, name, uuid, await getFreeMegabytes()));
  };
