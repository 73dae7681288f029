const units = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

/** 1536 is "1.5 KB"; an unknown size, which is negative, shows as "?". */
export function formatBytes(bytes: number, decimals = 2): string {
  if (bytes < 0) return '?';
  if (bytes === 0) return '0 Bytes';
  const index = Math.min(Math.max(Math.floor(Math.log(bytes) / Math.log(1024)), 0), units.length - 1);
  return `${Number((bytes / 1024 ** index).toFixed(Math.max(decimals, 0)))} ${units[index]}`;
}
