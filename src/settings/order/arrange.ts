type Entry = { visible: boolean };

/** The list with one entry shown or hidden. */
export const toggled = <Item extends Entry>(list: readonly Item[], index: number): Item[] =>
  list.map((entry, place) => (place === index ? { ...entry, visible: !entry.visible } : entry));

/** The list with one entry in another place, and every `key` telling its entry's place. */
export function moved<Item extends Entry>(list: readonly Item[], from: number, to: number): (Item & { key: number })[] {
  const result = [...list];
  result.splice(to, 0, ...result.splice(from, 1));
  return result.map((entry, key) => ({ ...entry, key }));
}
