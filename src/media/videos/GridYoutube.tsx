/*
 * Turns a YouTube address into a player in a grid cell, with an error message in its place if the
 * address is missing or unsuitable.
 */
import { GridError } from '@/grid/components/GridError';
import { youtubePlayer } from './embedPage';
import { VideoCell, type VideoConfig } from './VideoCell';

const FAULT = "Fehlerhafte Zellenkonfiguration: Parameter 'url'";

type Props = {
  config: VideoConfig;
  /** In place of the configured address. */
  url?: string;
};

export function GridYoutube({ config, ...props }: Props) {
  // With `??` a `url` that is given but empty still wins over the configured one.
  const url = props.url ?? config.url;
  if (!url) return <GridError message={`${FAULT} fehlt.`} />;
  const player = youtubePlayer(url);
  if (!player) return <GridError message={`${FAULT} enthält keine gültige YouTube URL. (${url})`} />;
  return <VideoCell player={player} config={config} />;
}
