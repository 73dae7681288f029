import type { PageBox } from '@/foundation/records/page';

type Length = string | number | undefined;

export const wholeNumber = (value: Length): number => Number.parseInt(String(value), 10) || 0;

const area = ({ width, height }: PageBox): number => wholeNumber(width) * wholeNumber(height);

/** Small boxes first, so that a tap finds the one that lies on top of a bigger one. */
export const sortByArea = (boxes: PageBox[]): PageBox[] => [...boxes].sort((a, b) => area(a) - area(b));

/** Height divided by width. */
export const sizeRelation = (width: Length, height: Length): number =>
  Number(width) ? Number(height ?? 0) / Number(width) : 1;
