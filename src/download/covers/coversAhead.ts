import { isObject } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import { getEditionPreviewFile } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { keyValueStore } from '@/platform/keyValueStore';
import { preloadPicture } from '@/platform/picture';
import type { AppThunk } from '@/store/types';
import { addPreviewRequest } from './addPreviewRequest';
import { findCoverAddress, type MeasuredCover, measureCover } from './measureCover';

const log = applog.extend('usePreviewInfo');

type CoverAhead = { address: string; cover: MeasuredCover };

const ahead = new Map<string, CoverAhead>();
const underWay = new Map<string, Promise<void>>();

/** A cover that was looked up before anything is drawn of it, by its file. */
export const findCoverAhead = (file: string | undefined): CoverAhead | undefined =>
  file === undefined ? undefined : ahead.get(file);

/** Opening the files takes long at a start, so what is known of the front page's cover lies beside them. */
const FIRST_COVER = 'firstCover';

async function findFirstCover(file: string): Promise<CoverAhead | undefined> {
  const stored: unknown = JSON.parse((await keyValueStore.get(FIRST_COVER)) ?? 'null');
  return isObject(stored) && stored.file === file ? (stored.known as CoverAhead) : undefined;
}

const coverFile = ({ publicationDay, name, previewUuid = '' }: IssuedEdition) =>
  getEditionPreviewFile(publicationDay, name, previewUuid);

/** Keeps what is known of an edition's cover for the next start. */
export async function keepFirstCover(edition: IssuedEdition): Promise<void> {
  const file = coverFile(edition);
  const address = await findCoverAddress(file);
  const known = address && { address, cover: await measureCover(address) };
  await keyValueStore.set(FIRST_COVER, JSON.stringify({ file, known }));
}

const readCover =
  (edition: IssuedEdition, file: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const first = await findFirstCover(file);
      if (first) {
        ahead.set(file, first);
        return preloadPicture(first.address);
      }
      const address = await findCoverAddress(file);
      if (address) ahead.set(file, { address, cover: await measureCover(address) });
      else if (edition.previewMedium && !getState().editionlist.data[edition.uuid]?.newpreviewLoaded) {
        addPreviewRequest(edition, edition.previewMedium, dispatch, 'noCover');
      }
    } catch (error) {
      log.warn(`cover can't be read ahead: ${file}: `, error);
    }
  };

/** Has an edition's cover at hand for the first render of its tile, and fetched where the device lacks it. */
export const getCoverAhead =
  (edition: IssuedEdition): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const file = coverFile(edition);
    if (ahead.has(file)) return;
    const reading = underWay.get(file) ?? dispatch(readCover(edition, file)).finally(() => underWay.delete(file));
    underWay.set(file, reading);
    await reading;
  };
