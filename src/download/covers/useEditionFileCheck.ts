import { useRef } from 'react';
import { checkEditionIsRead } from '@/files/markers';
import { exists } from '@/foundation/folders/makeFolder';
import { getEditionExistsFile, getEditionHideProgressBarFile } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setEditionIsInFilesystem } from '@/store/slices/editionlist';
import { useReaction } from '@/ui/useReaction';

/** How much of an edition is on the device: everything, its page files, or at most its cover. */
export type FileCheck = 'all' | 'pdf' | 'preview';

/** Looks an edition's markers up. To be read when it is needed: the answer changes without a new render. */
export function useEditionFileCheck(
  edition: IssuedEdition | undefined,
  inFilesystem: boolean | undefined,
): { readonly current: FileCheck } {
  const dispatch = useAppDispatch();
  const isRead = useAppSelector(({ editionlist }) => edition && editionlist.data[edition.uuid]?.isread);
  const check = useRef<FileCheck>(inFilesystem ? 'all' : 'preview');

  useReaction('look the markers up', [edition?.uuid, inFilesystem], () => {
    check.current = inFilesystem ? 'all' : 'preview';
    if (!edition?.uuid || inFilesystem) return undefined;
    const { publicationDay, name, uuid } = edition;
    let isOver = false;
    const lookUp = async () => {
      if (inFilesystem === undefined) {
        const isStored = await exists(getEditionExistsFile(publicationDay, name));
        // Its answer brings the next look-up.
        if (!isOver) dispatch(setEditionIsInFilesystem(publicationDay, name, uuid, isStored));
      } else if (await exists(getEditionHideProgressBarFile(publicationDay, name))) {
        if (!isOver) check.current = 'pdf';
      }
    };
    void lookUp();
    return () => {
      isOver = true;
    };
  });

  useReaction('look up whether it was read', [edition?.uuid, isRead], () => {
    if (!edition?.uuid || isRead !== undefined) return;
    void dispatch(checkEditionIsRead(edition.publicationDay, edition.name, edition.uuid));
  });
  return check;
}
