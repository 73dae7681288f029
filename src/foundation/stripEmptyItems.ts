/** A copy without absent members, to any depth; a list keeps the positions of its items. */
export function stripEmptyItemsFromObject(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const members = Object.entries(value)
    .map(([name, member]) => [name, stripEmptyItemsFromObject(member)] as const)
    .filter(([, member]) => member !== undefined);
  return Array.isArray(value)
    ? Object.assign(new Array(value.length), Object.fromEntries(members))
    : Object.fromEntries(members);
}
