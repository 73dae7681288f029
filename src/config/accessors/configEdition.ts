import type { EditionDefinition } from '@/foundation/records/edition';
import { useAppSelector } from '@/store/hooks';

/** The definition with this `name`, else the one with this `shortname`. */
export function getConfigEdition(
  editions: readonly EditionDefinition[] | undefined,
  id: string | number | undefined,
): EditionDefinition | undefined {
  if (id === undefined) return undefined;
  const text = String(id);
  return editions?.find(({ name }) => name === text) ?? editions?.find(({ shortname }) => shortname === text);
}

/** The one that the papers start with. */
export const getFirstEdition = (editions: readonly EditionDefinition[]): EditionDefinition | undefined =>
  editions.find((edition) => edition.default === true) ?? editions[0];

export const useConfigEdition = (id: string | number | undefined): EditionDefinition | undefined =>
  useAppSelector((state) => getConfigEdition(state.paperConfig.editions, id));
