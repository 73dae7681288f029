/*
 * Shows the Vimeo video that a grid cell's `url` names, or an error message in the cell if the
 * address is missing or has a form that `vimeoPlayer` doesn't take.
 */
import { GridError } from '@/grid/components/GridError';
import { vimeoPlayer } from './embedPage';
import { VideoCell, type VideoConfig } from './VideoCell';

const FAULT = "Fehlerhafte Zellenkonfiguration: Parameter 'url'";

export function GridVimeo({ config }: { config: VideoConfig }) {
  if (!config.url) return <GridError message={`${FAULT} fehlt.`} />;
  const player = vimeoPlayer(config.url);
  if (!player) return <GridError message={`${FAULT} enthält keine gültige Vimeo URL.`} />;
  return <VideoCell player={player} config={config} />;
}
