/**
 * One numeric id scheme for all backends: day, edition number, then page or article number.
 * A server can so find the issue behind any address without an index of ten years.
 */
export type ItemId = { day: string; edition: number; item: number };

const compact = (day: string) => day.replaceAll('-', '');

export const issueId = (day: string, edition: number) => `${compact(day)}${edition}`;

export const itemId = (day: string, edition: number, item: number) =>
  `${issueId(day, edition)}${String(item).padStart(3, '0')}`;

export function readItemId(id: string): ItemId | undefined {
  const parts = /^(\d{4})(\d\d)(\d\d)(\d{3})(\d{3})?$/.exec(id);
  if (!parts) return undefined;
  return { day: `${parts[1]}-${parts[2]}-${parts[3]}`, edition: Number(parts[4]), item: Number(parts[5] ?? 0) };
}
