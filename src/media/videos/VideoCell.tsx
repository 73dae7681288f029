import type { GridCellConfig } from '@/config/formats/cells/cell';
import type { HtmlConfig } from '@/config/formats/cells/html';
import { GridHtml } from '@/grid/GridHtml';
import { embedPage } from './embedPage';

/** What a video cell and the HTML cell that shows it have in common. */
export type VideoConfig = Pick<GridCellConfig, 'url' | 'size' | 'html'>;

/** A video's player in the cell. A page that the publisher gives takes its place, with no rights of its own. */
export const VideoCell = ({ player, config }: { player: string; config: VideoConfig }) => (
  <GridHtml
    config={{ htmlConfig: { html: embedPage(player), ...config } as HtmlConfig }}
    isPlayer={config.html === undefined}
  />
);
