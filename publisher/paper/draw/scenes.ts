/*
 * Builds one landscape from a random source: a fading sky, a sun and three hill layers, painted
 * from far to near.
 */
import type { Random } from '../random';
import { circle, type Mark, polygon, rect } from './marks';

/** A scene is 100 high and as wide as asked for. */
export type Scene = (random: Random, width: number) => Mark[];

const hills: Scene = (random, width) => {
  const marks: Mark[] = [
    { kind: 'path', d: rect(0, 0, width, 100), fill: { from: '#f6c48e', to: '#fdf0d8', y1: 0, y2: 70 } },
  ];
  marks.push({ kind: 'path', d: circle(width * (0.2 + 0.6 * random.next()), 35, 9), fill: '#fff8e6' });
  ['#8fb3a5', '#5d8f85', '#2f6468'].forEach((fill, i) => {
    // The layers start at 50, 64 and 78. Each point then drops by up to 12, so a nearer layer
    // cannot rise above the one behind.
    const y = 50 + i * 14;
    const points: [number, number][] = [[0, 100]];
    for (let x = 0; x <= 8; x++) points.push([(x / 8) * width, y + random.next() * 12]);
    marks.push({ kind: 'path', d: polygon(...points, [width, 100]), fill });
  });
  return marks;
};

export const scenes = { hills };
export type SceneName = keyof typeof scenes;
