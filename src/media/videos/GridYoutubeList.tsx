/*
 * Fills a grid cell with a list of YouTube videos: the cell's settings go to the shared
 * `MediaList`, which gets `YoutubeListItem` as its tile.
 */
import { applog } from '@/foundation/log/applog';
import type { GridCellProps } from '@/grid/gridParts';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { NoConnection } from '@/ui/kit/NoConnection';
import { MediaList } from '../lists/MediaList';
import { YoutubeListItem } from './YoutubeListItem';

const log = applog.extend('GridYoutubeList');

/** The publisher's videos. */
export function GridYoutubeList({ config }: GridCellProps) {
  const isConnected = useNetInfo()?.isConnected === true;
  // Asks for a connection only where a `listUrl` is set; an unknown state counts as offline.
  if (config.youtubeListConfig?.listUrl && !isConnected) return <NoConnection />;
  return (
    <MediaList
      config={config.youtubeListConfig}
      title={config.containerTitle}
      kind="youtube"
      log={log}
      Tile={YoutubeListItem}
    />
  );
}
