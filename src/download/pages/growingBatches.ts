const LARGEST = 4;

/**
 * Hands over what is added in batches of 1, 2, 4, 4 ...: the first page shows at once, and a long edition makes few
 * changes to the store.
 */
export function inGrowingBatches<Item>(handOver: (items: Item[]) => void) {
  let items: Item[] = [];
  let size = 1;
  const flush = () => {
    if (items.length > 0) handOver(items);
    items = [];
  };
  return {
    add(item: Item) {
      items.push(item);
      if (items.length < size) return;
      flush();
      if (size < LARGEST) size *= 2;
    },
    flush,
  };
}
