import { useEffect, useRef } from 'react';
import { useConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import type { EditionInfo } from '@/foundation/records/edition';
import { useCheckAccess } from './useCheckAccess';

const log = applog.extend('useEditionPreviewMode');

type Edition = Pick<EditionInfo, 'type'> | undefined;

/** Supplements are open to everybody, so there is no preview of them. */
const isSupplement = (edition: Edition) => edition?.type === 'S' || edition?.type === 'B';

/** Whether an edition that the reader has no access to is shown in part. While access is unknown it is not. */
export const isPreviewMode = (
  edition: Edition,
  access: boolean | undefined,
  previewOptions: { pageCount?: number } | undefined,
): boolean => (previewOptions?.pageCount ?? 0) > 0 && !isSupplement(edition) && access === false;

export function useEditionPreviewModeWithAccess(edition: Edition, access: boolean | undefined): boolean {
  const flag = isPreviewMode(edition, access, useConfig('previewOptions'));
  const known = useRef(flag);
  useEffect(() => {
    if (known.current !== flag) log.warn(`set new flag: ${flag}`);
    known.current = flag;
  }, [flag]);
  return flag;
}

export const useEditionPreviewMode = (
  edition: Pick<EditionInfo, 'id' | 'type' | 'publicationDay'> | undefined,
): boolean => useEditionPreviewModeWithAccess(edition, useCheckAccess(edition?.id, edition?.publicationDay));
