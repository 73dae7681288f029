/*
 * Puts a small YouTube player into a list's tile. Its cell settings hold a size but no `html`, so
 * `VideoCell` marks the page as a player.
 */
import { applog } from '@/foundation/log/applog';
import { MediaTile, type TileProps } from '../lists/MediaTile';
import { GridYoutube } from './GridYoutube';

const log = applog.extend('YoutubeListItem');

/** A video in a list, which opens its player. */
export const YoutubeListItem = (props: TileProps) => (
  <MediaTile {...props} iconName={props.config.icon?.name || 'play-circle'} log={log}>
    <GridYoutube config={{ size: { width: 300, height: 168 } }} url={props.item.link ?? ''} />
  </MediaTile>
);
