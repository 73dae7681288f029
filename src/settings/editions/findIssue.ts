import { loadPublicationListByPubday } from '@/backends/loadPublicationListByPubday';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { member } from '@/config/look/element';
import { applog } from '@/foundation/log/applog';
import { getPubdayEditionFolder } from '@/foundation/paths';
import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import { addCalendarData } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';

const log = applog.extend('DownloadedEditions');

/** The key of the issue whose pages lie on the device. */
async function readStoredUuid(pubday: string, edition: string): Promise<string | undefined> {
  const folder = `${getPubdayEditionFolder(pubday, edition)}edition/`;
  for (const name of await documents.list(folder)) {
    if (!name.endsWith('.json')) continue;
    const record: unknown = JSON.parse(await documents.readText(folder + name));
    const uuid = member(record, 'uuid');
    // The pages of an inlay may lie beside it.
    if (typeof uuid === 'string' && member(record, 'edition') === edition) return uuid;
  }
  return undefined;
}

/**
 * The stored issue as the issue list has it. Of older days that knows nothing after a restart: they are asked for, or,
 * without a network, taken from the device.
 */
export const findIssue =
  (edition: EditionDefinition, pubday: string, isOnline: boolean): AppThunk<Promise<IssuedEdition | undefined>> =>
  async (dispatch, getState) => {
    const find = () => getEditionInfo(getState().paperData.editions.publicationList, edition.name, pubday);
    if (find()) return find();
    if (isOnline) await dispatch(loadPublicationListByPubday({ isInternetReachable: true }, edition, pubday));
    if (find()) return find();
    try {
      const uuid = await readStoredUuid(pubday, edition.name);
      if (uuid) dispatch(addCalendarData({ pubday, edition: { id: edition.name, uuid, paper: edition.paper } }));
    } catch (error) {
      log.warn(`the file of ${edition.name}/${pubday} can't be read: ${error}`);
    }
    return find();
  };
