const SIGNS = { png: [0x89, 0x50, 0x4e, 0x47], jpeg: [0xff, 0xd8, 0xff] };

/** Whether a picture is what PDF writers can take as it is, whatever its address calls it. */
export function isPrintable(dataUrl: string): boolean {
  const start = dataUrl.indexOf(';base64,');
  if (start < 0) return false;
  const bytes = atob(dataUrl.slice(start + 8, start + 16));
  return Object.values(SIGNS).some((sign) => sign.every((byte, index) => bytes.charCodeAt(index) === byte));
}
