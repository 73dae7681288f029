/*
 * Fills a grid cell with the media list of kind "gallery", using GalleryListItem for each entry
 * and the cell's own list configuration.
 */
import { applog } from '@/foundation/log/applog';
import type { GridCellProps } from '@/grid/gridParts';
import { MediaList } from '../lists/MediaList';
import { GalleryListItem } from './GalleryListItem';

const log = applog.extend('GridGallaryList');

/** The picture galleries of the publisher's web site. */
export const GridGalleryList = ({ config }: GridCellProps) => (
  <MediaList
    config={config.galleryListConfig}
    title={config.containerTitle}
    kind="gallery"
    log={log}
    Tile={GalleryListItem}
  />
);
