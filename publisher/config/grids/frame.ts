import { color } from '../look';

/** Size classes by the sides of the screen as it is held upright, without the app's bars. */
const from = (width: number, height = 0) => ({ width, height, valueOrientation: 'portrait' });
export const breakpoints = {
  smallSmartphone: from(0),
  largeSmartphone: from(340, 560),
  smallTablet: from(480, 560),
  largeTablet: from(900, 560),
};
export const phones = ['smallSmartphone', 'largeSmartphone'];
export const tablets = ['smallTablet', 'largeTablet'];

export type Cell = { x: number; y: number; columns: number; rows: number; contentType: string; [key: string]: unknown };

type PageOptions = { name?: string; columns?: number; rows: number; maxWidth?: number };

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
export const everywhere = (content: ReturnType<typeof page>, size = [...phones, ...tablets]) =>
  ['portrait', 'landscape'].map((orientation) => ({
    orientation,
    size,
    description: `Alle Seiten für ${size.join(', ')}`,
    pages: [content],
  }));
