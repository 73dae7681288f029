import { useSyncExternalStore } from 'react';
import { setEditionIsReadFile } from '@/files/markers';
import type { IssuedEdition } from '@/foundation/records/edition';
import { createListeners } from '@/platform/listeners';
import type { RootState } from '@/store/types';

type Issue = Pick<IssuedEdition, 'uuid' | 'name' | 'publicationDay'>;

/** Those on a reader's screen, or below it. */
const open = new Set<Issue>();
const changes = createListeners<void>();

/** Answers with what to do when the edition is closed. */
export function holdOpen(edition: Issue): () => void {
  open.add(edition);
  changes.tell();
  return () => {
    open.delete(edition);
    changes.tell();
  };
}

export const isEditionOpen = (): boolean => open.size > 0;
export const useIsEditionOpen = (): boolean => useSyncExternalStore(changes.add, isEditionOpen);

/** Editions that are being read weren't opened long ago, whenever that was. */
export const renewOpenEditions = () =>
  Promise.all([...open].map(({ publicationDay, name }) => setEditionIsReadFile(publicationDay, name)));

/** The days under which open editions lie, with what is bound into them. */
export const selectOpenDays = ({ editionlist }: RootState): Set<string> =>
  new Set(
    [...open].flatMap(({ uuid, publicationDay }) => [
      publicationDay,
      ...(editionlist.data[uuid]?.inlayData ?? []).map(({ pubday }) => pubday),
    ]),
  );
