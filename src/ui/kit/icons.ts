/** An entry of the configuration's `icons`. */
export type IconEntry = { name: string; filename?: string; size?: number };
export type Icons = readonly IconEntry[] | null | undefined;

const findIcon = (icons: Icons, name: string | undefined) => icons?.find((icon) => icon.name === name);

/** The file of the first icon with that name. */
export function buildIconData(icons: Icons, name: string | undefined): { filename?: string } | undefined {
  const icon = findIcon(icons, name);
  return icon && { filename: icon.filename };
}

export const getIconDefaultSize = (icons: Icons, name: string | undefined, fallback: number): number =>
  findIcon(icons, name)?.size || fallback;
