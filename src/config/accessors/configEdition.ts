/*
 * Finds an edition's definition in a given list, or through the hook in the list that the store
 * holds.
 */
import type { EditionDefinition } from '@/foundation/records/edition';
import { useAppSelector } from '@/store/hooks';

/** The definition with this `name`, else the one with this `shortname`. */
export function getConfigEdition(
  editions: readonly EditionDefinition[] | undefined,
  id: string | number | undefined,
): EditionDefinition | undefined {
  // Otherwise `String` would turn it into the text "undefined" and search for that.
  if (id === undefined) return undefined;
  const text = String(id);
  return editions?.find(({ name }) => name === text) ?? editions?.find(({ shortname }) => shortname === text);
}

export const useConfigEdition = (id: string | number | undefined): EditionDefinition | undefined =>
  useAppSelector((state) => getConfigEdition(state.paperConfig.editions, id));
