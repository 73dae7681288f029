/*
 * Turns an edition into a cover request, logs why it was made and puts it into the store's queue,
 * from which PublicationPreviewLoader takes it.
 */
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import { addPublicationPreviewRequest } from '@/store/slices/publicationPreview';
import type { AppDispatch } from '@/store/types';

const log = applog.extend('usePreviewInfo');

/**
 * The names are what callers pass; the numbers appear only in the log.
 */
export const coverRequestReasons = { changed: 1, noCover: 2, missingFile: 3, unreadable: 4 } as const;

/** Has an edition's cover fetched. `force` replaces the stored one whatever the server says of its age. */
export function addPreviewRequest(
  edition: IssuedEdition,
  previewUrl: string,
  dispatch: AppDispatch,
  reason: keyof typeof coverRequestReasons,
  force?: true,
): void {
  // The empty default matches the one used where the cover is looked up, so both mean the same
  // file.
  const { publicationDay: publDate, name, uuid: editionUuid, previewUuid = '' } = edition;
  log.info(`add cover request (${coverRequestReasons[reason]}): ${name}/${publDate}`);
  dispatch(addPublicationPreviewRequest({ previewUrl, publDate, edition: name, editionUuid, previewUuid, force }));
}
