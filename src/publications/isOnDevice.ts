import { exists } from '@/foundation/folders/makeFolder';
import { getEditionExistsFile } from '@/foundation/paths';
import type { RootState } from '@/store/types';

/** Whether an issue can be read without a network. Its last articles may still be on their way. */
export async function isOnDevice({ editionlist }: RootState, uuid: string, pubday: string, edition: string) {
  return editionlist.data[uuid]?.infilesystem === true || exists(getEditionExistsFile(pubday, edition));
}
