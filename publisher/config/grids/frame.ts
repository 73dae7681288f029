import { color } from '../look';

/** Size classes by the shorter side of the screen, whichever way it is held. */
const from = (width: number) => ({ width, height: 0, valueOrientation: 'portrait' });
export const breakpoints = {
  smallSmartphone: from(0),
  largeSmartphone: from(380),
  smallTablet: from(480),
  largeTablet: from(900),
};
export const phones = ['smallSmartphone', 'largeSmartphone'];
export const tablets = ['smallTablet', 'largeTablet'];

export type Cell = { x: number; y: number; columns: number; rows: number; contentType: string; [key: string]: unknown };

export type PageOptions = { name?: string; columns?: number; rows: number; maxWidth?: number };

export const page = ({ name = '', columns = 12, ...more }: PageOptions, cells: Cell[]) => ({
  name,
  columns,
  ...more,
  gridSpacing: { rows: 0, columns: 12 },
  padding: { horizontal: 16, vertical: 8 },
  backgroundColor: color('page'),
  cells,
});

/** One layout for phones and tablets alike, upright and across. */
export const everywhere = (content: ReturnType<typeof page>) =>
  ['portrait', 'landscape'].map((orientation) => ({
    orientation,
    size: [...phones, ...tablets],
    description: 'Alle Geräte',
    pages: [content],
  }));
