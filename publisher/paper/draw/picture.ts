import { createRandom } from '../random';
import type { Box } from '../types';
import type { GroupMark } from './marks';
import { type SceneName, scenes } from './scenes/allScenes';

const isScene = (name: string): name is SceneName => Object.hasOwn(scenes, name);

/** A picture's id says all that is needed to draw it: scene, seed, width per 100 of height. */
export const pictureId = (scene: SceneName, seed: number, ratio: number): string =>
  `${scene}-${seed}-${Math.round(ratio * 100)}`;

export function readPictureId(id: string): { scene: SceneName; seed: string; ratio: number } | undefined {
  const [, scene = '', seed = '', ratio = ''] = /^([a-z]+)-(\d{1,9})-(\d{2,3})$/.exec(id) ?? [];
  return isScene(scene) ? { scene, seed, ratio: Number(ratio) / 100 } : undefined;
}

/** The scene fills the box whatever its shape: it is drawn anew, not cropped. */
export function pictureMark(id: string, box: Box): GroupMark {
  const picture = readPictureId(id);
  if (!picture) throw new Error(`No such picture: ${id}`);
  const { scene, seed } = picture;
  return {
    kind: 'group',
    box,
    scale: box.height / 100,
    draw: () => scenes[scene](createRandom(`${scene}${seed}`), (100 * box.width) / box.height),
  };
}
