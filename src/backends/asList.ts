/** Documents hold a lone child by itself, several as a list, and none not at all. */
export type OneOrMany<Item> = Item | Item[] | null;

export function asList<Item>(value: OneOrMany<Item> | undefined): Item[] {
  if (value === undefined || value === null || value === '') return [];
  return Array.isArray(value) ? value : [value];
}
