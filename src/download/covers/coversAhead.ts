import { applog } from '@/foundation/log/applog';
import { getEditionPreviewFile } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { AppThunk } from '@/store/types';
import { addPreviewRequest } from './addPreviewRequest';
import { findCoverAddress, type MeasuredCover, measureCover } from './measureCover';

const log = applog.extend('usePreviewInfo');

type CoverAhead = { address: string; cover: MeasuredCover };

const ahead = new Map<string, CoverAhead>();

/** A cover that was looked up before anything is drawn of it, by its file. */
export const findCoverAhead = (file: string | undefined): CoverAhead | undefined =>
  file === undefined ? undefined : ahead.get(file);

/** Has an edition's cover at hand for the first render of its tile, and fetched where the device lacks it. */
export const getCoverAhead =
  (edition: IssuedEdition): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const file = getEditionPreviewFile(edition.publicationDay, edition.name, edition.previewUuid ?? '');
    if (ahead.has(file)) return;
    try {
      const address = await findCoverAddress(file);
      if (address) ahead.set(file, { address, cover: await measureCover(address) });
      else if (edition.previewMedium && !getState().editionlist.data[edition.uuid]?.newpreviewLoaded) {
        addPreviewRequest(edition, edition.previewMedium, dispatch, 'noCover');
      }
    } catch (error) {
      log.warn(`cover can't be read ahead: ${file}: `, error);
    }
  };
