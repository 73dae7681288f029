/** The names below the documents folder that an address leads through. Throws for an address outside of it. */
export function pathParts(root: string, address: string): string[] {
  const inside = `${address}/`.startsWith(root) ? address.slice(root.length).split('/').filter(Boolean) : null;
  if (!inside || inside.includes('..') || inside.includes('.')) {
    throw new Error(`Not in the documents folder: ${address}`);
  }
  return inside;
}
