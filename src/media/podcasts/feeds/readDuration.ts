/** Seconds in "1:02:03", "62:03" or "3723"; undefined for anything else. */
export function readDuration(text: string | undefined): number | undefined {
  if (!text) return undefined;
  const seconds = text
    .trim()
    .split(':')
    .reduce((sum, part) => sum * 60 + Number(part.trim() || Number.NaN), 0);
  return Number.isFinite(seconds) ? seconds : undefined;
}
