/*
 * Reads the purchases, the edition definitions and the free editions from the store and leaves the
 * decision to checkAccessForEdition. A component that uses the hook renders again when one of the
 * three changes.
 */
import { useEffect } from 'react';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import { useAppSelector } from '@/store/hooks';
import { checkAccessForEdition } from './checkAccessForEdition';

const log = applog.extend('useCheckAccess');

/** Whether the reader may open the edition on that day; undefined while that can't be known yet. */
export function useCheckAccess(
  edition: string | Pick<EditionDefinition, 'name'> | undefined,
  pubday: string | undefined,
): boolean | undefined {
  const grants = useAppSelector((state) => state.loginReducer.purchaselist);
  const editions = useAppSelector((state) => state.paperConfig.editions);
  const freeeditions = useAppSelector((state) => state.paperConfig.freeeditions);
  const id = typeof edition === 'string' ? edition : edition?.name;
  const definition = id ? getConfigEdition(editions, id) : undefined;
  // An unknown definition or a missing day gives undefined, not false. The difference matters to
  // isPreviewMode, which shows an edition in part only when access is strictly false.
  const hasAccess = definition && pubday ? checkAccessForEdition(grants, definition, pubday, freeeditions) : undefined;

  useEffect(() => log.debug(`hasAccess: ${hasAccess}`), [hasAccess]);
  return hasAccess;
}
