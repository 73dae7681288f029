/** Pictures without an ending are stored as ".jpg". */
export function imageUrlWithExtension(path: string): string;
export function imageUrlWithExtension(path: string | undefined): string | undefined;
export function imageUrlWithExtension(path: string | undefined): string | undefined {
  if (path === undefined) return undefined;
  return path.lastIndexOf('.') > path.lastIndexOf('/') ? path : `${path}.jpg`;
}
