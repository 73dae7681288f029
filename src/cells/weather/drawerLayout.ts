export type DayPlace = { x: number; y: number; width: number; height: number };

/** Places of so many days side by side below the drawer's tab. */
export function placeDays(
  count: number,
  room: { width: number; height: number },
  distance: number,
  tabHeight: number,
): DayPlace[] {
  const width = (room.width - distance * (count + 1)) / count;
  const height = room.height - 2 * distance - tabHeight - 8;
  return Array.from({ length: count }, (_, index) => ({
    x: distance * index + 1 + index * width,
    y: 10,
    width,
    height,
  }));
}

/** On narrow places the date stands below the picture. */
export const isCompact = (isPhone: boolean, width: number): boolean => isPhone && width < 150;
