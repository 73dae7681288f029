/** The last three parts of the configuration's address; nothing when it has fewer. */
export function configTail(address: string): string {
  const last = address.lastIndexOf('/');
  const second = address.slice(0, Math.max(last - 1, 0)).lastIndexOf('/');
  const third = address.slice(0, Math.max(second - 1, 0)).lastIndexOf('/');
  return last > 0 && second > 0 && third > 0 ? address.slice(third + 1) : '';
}
