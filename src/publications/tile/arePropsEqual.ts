import { deepEqual } from '@/foundation/deepEqual';
import type { PublicationViewProps } from './tileProps';

const plain = [
  'curPublDate',
  'fullWidth',
  'isHorizontal',
  'isSingle',
  'showImage',
  'showProgress',
  'gridname',
  'mainTitle',
] as const;

/** Cells are rendered often; a tile only when something that it shows has changed. */
export const arePropsEqual = (before: PublicationViewProps, next: PublicationViewProps): boolean =>
  plain.every((name) => before[name] === next[name]) &&
  deepEqual(before.editionInfo, next.editionInfo) &&
  deepEqual(before.defedition, next.defedition) &&
  deepEqual(before.config, next.config);
