/** The items without those whose name an earlier one has, or that have none. */
export function firstOfEach<Item>(items: readonly Item[], nameOf: (item: Item) => string | undefined): Item[] {
  const known = new Set<string>();
  return items.filter((item) => {
    const name = nameOf(item);
    if (!name || known.has(name)) return false;
    known.add(name);
    return true;
  });
}
