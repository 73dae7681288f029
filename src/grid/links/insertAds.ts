/** Spreads ads evenly over a list. */
export function insertAds<Item, Ad>(items: readonly Item[], ads: readonly Ad[]): (Item | Ad)[] {
  const list: (Item | Ad)[] = [...items];
  for (const [index, ad] of ads.entries()) {
    list.splice(Math.round(list.length / (ads.length + 1)) * (index + 1), 0, ad);
  }
  return list;
}
