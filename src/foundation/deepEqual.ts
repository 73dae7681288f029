/** Compares JSON-like values by content. A member that is undefined counts as absent. */
export function deepEqual(left: unknown, right: unknown): boolean {
  if (Object.is(left, right)) return true;
  if (typeof left !== 'object' || typeof right !== 'object' || !left || !right) return false;
  if (Array.isArray(left) || Array.isArray(right)) {
    return (
      Array.isArray(left) &&
      Array.isArray(right) &&
      left.length === right.length &&
      left.every((item, index) => deepEqual(item, right[index]))
    );
  }
  const leftMembers: Record<string, unknown> = { ...left };
  const rightMembers: Record<string, unknown> = { ...right };
  return (
    Object.keys(leftMembers).every((name) => deepEqual(leftMembers[name], rightMembers[name])) &&
    Object.keys(rightMembers).every((name) => name in leftMembers || rightMembers[name] === undefined)
  );
}
