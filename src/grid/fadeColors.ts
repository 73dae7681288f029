const digits: Record<number, string> = { 4: '0', 7: '00' };

/** From a colour to the same fully transparent; a list of colours is used as it is. */
export function fadeColors(color: string | string[]): string[] {
  if (Array.isArray(color)) return color;
  const alpha = color.startsWith('#') ? digits[color.length] : undefined;
  return [color, alpha ? color + alpha : 'transparent'];
}
