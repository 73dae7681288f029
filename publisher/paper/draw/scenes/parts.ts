/*
 * Holds what the scenes share: palettes, small builders for marks, and ready figures such as sky,
 * ridge, trees, houses and people. The helpers keep no state; whatever varies comes from the
 * arguments and the random source the caller passes in. Coordinates are scene units with y growing
 * downwards, so a figure's top is its ground minus its height. Since the source is shared, the
 * number and order of draws in a helper also affect whatever the scene draws next.
 */
import type { Random } from '../../random';
import { circle, type Mark, polygon, rect } from '../marks';

/** A scene is 100 high and as wide as asked for. */
export type Scene = (random: Random, width: number) => Mark[];

/** The colours of a time of day. All scenes use these, so that the pictures of a page belong together. */
export type Light = {
  /**
   * Top colour first, then the colour at the horizon.
   */
  sky: [string, string];
  sun: string;
  /** From the horizon to the foreground. */
  land: [string, string, string];
  dark: string;
  warm: string;
  cool: string;
  pale: string;
};

const morning: Light = {
  sky: ['#f2a97e', '#fdebcd'],
  sun: '#fff6de',
  land: ['#a3c0b2', '#5f9186', '#2f6165'],
  dark: '#1c3d47',
  warm: '#dd5f36',
  cool: '#2d7f8f',
  pale: '#fdf3df',
};
const noon: Light = {
  sky: ['#7fbdd3', '#e6f3ea'],
  sun: '#fffbe8',
  land: ['#a9cdb0', '#6aa37d', '#3a7558'],
  dark: '#1e4746',
  warm: '#e7823a',
  cool: '#2f7fa0',
  pale: '#fbf7ea',
};
const dusk: Light = {
  sky: ['#4a4278', '#f3a27c'],
  sun: '#ffdfae',
  land: ['#8f6f98', '#5c4d82', '#39335f'],
  dark: '#221e40',
  warm: '#f58a54',
  cool: '#6f74b5',
  pale: '#fde9d3',
};
const haze: Light = {
  sky: ['#b9cfd0', '#f5efdf'],
  sun: '#fffaf0',
  land: ['#b4c4bd', '#7f9d99', '#4b7074'],
  dark: '#28464d',
  warm: '#cf6a45',
  cool: '#4c8a93',
  pale: '#faf5e9',
};

/**
 * Morning and noon are listed twice, so each holds two of the six places.
 */
export const pickLight = (random: Random): Light => random.pick([morning, noon, dusk, haze, morning, noon]);

export const shape = (d: string, fill: string, opacity?: number): Mark => ({ kind: 'path', d, fill, opacity });

export const stroke = (d: string, color: string, lineWidth: number, opacity?: number): Mark => ({
  kind: 'path',
  d,
  stroke: color,
  lineWidth,
  opacity,
});

export const fade = (d: string, [from, to]: [string, string], y1: number, y2: number): Mark => ({
  kind: 'path',
  d,
  fill: { from, to, y1, y2 },
});

/** Sky with a sun and a few clouds. */
export function sky(random: Random, width: number, light: Light, horizon = 70): Mark[] {
  const sunX = width * (0.15 + 0.7 * random.next());
  const sunY = horizon * (0.3 + 0.4 * random.next());
  // The sky fills all 100 units, not just those above the horizon; below it the last colour goes
  // on, which leaves no gap under a low ridge.
  const marks = [
    fade(rect(0, 0, width, 100), light.sky, 0, horizon),
    shape(circle(sunX, sunY, 15), light.sun, 0.25),
    shape(circle(sunX, sunY, 8.5), light.sun),
  ];
  for (let i = random.int(1, 3); i > 0; i--) {
    const x = random.next() * width;
    const y = 8 + random.next() * horizon * 0.4;
    const length = 12 + random.next() * 22;
    marks.push(
      shape(bar(x, y, length, 2.6), light.sun, 0.5),
      shape(bar(x + 6, y - 3, length * 0.6, 2.6), light.sun, 0.5),
    );
  }
  return marks;
}

/**
 * `r` may be at most half the shorter side, or a straight part turns negative. `bar` goes right to
 * that limit: 12 by 2.6 gives r 1.3, a straight part of 9.4 across and none down.
 */
const rounded = (x: number, y: number, width: number, height: number, r: number): string => {
  const h = width - 2 * r;
  const v = height - 2 * r;
  return `M${x + r} ${y}h${h}a${r} ${r} 0 0 1 ${r} ${r}v${v}a${r} ${r} 0 0 1 ${-r} ${r}h${-h}a${r} ${r} 0 0 1 ${-r} ${-r}v${-v}a${r} ${r} 0 0 1 ${r} ${-r}z`;
};

/** A rectangle with round ends. */
export const bar = (x: number, y: number, width: number, height: number): string =>
  rounded(x, y, width, height, Math.min(width, height) / 2);

/** A rolling line of hills, filled down to the bottom. */
export function ridge(random: Random, width: number, y: number, swing: number, fill: string) {
  const step = 28 + random.next() * 14;
  const points: [number, number][] = [];
  // Starts a step before the left edge and ends beyond the right one, so the ends of the curve
  // stay out of sight. Heights lie within `swing` of `y`.
  for (let x = -step; x <= width + step * 2; x += step) points.push([x, y + (random.next() - 0.5) * 2 * swing]);
  let d = `M-60 100L${points[0]?.join(' ')}`;
  // Each point only pulls the curve, which passes through the midpoints between points and so has
  // no corners. With (0, 60) followed by (30, 50), the piece bends towards the first and ends at
  // (15, 55).
  for (let i = 1; i < points.length - 1; i++) {
    const [x, top] = points[i] ?? [0, 0];
    const [nextX, nextTop] = points[i + 1] ?? [0, 0];
    d += `Q${x.toFixed(1)} ${top.toFixed(1)} ${((x + nextX) / 2).toFixed(1)} ${((top + nextTop) / 2).toFixed(1)}`;
  }
  return shape(`${d}L${width + 60} 100z`, fill);
}

/**
 * The outline runs down the right side and back up the left, in two tiers. `w` is half the full
 * width: a height of 10 gives 2.4.
 */
export function conifer(x: number, ground: number, height: number, fill: string): Mark {
  const w = height * 0.24;
  const top = ground - height;
  return shape(
    polygon(
      [x, top],
      [x + w * 0.6, top + height * 0.4],
      [x + w * 0.35, top + height * 0.4],
      [x + w, top + height * 0.88],
      [x + w * 0.15, top + height * 0.88],
      [x + w * 0.15, ground],
      [x - w * 0.15, ground],
      [x - w * 0.15, top + height * 0.88],
      [x - w, top + height * 0.88],
      [x - w * 0.35, top + height * 0.4],
      [x - w * 0.6, top + height * 0.4],
    ),
    fill,
  );
}

/**
 * The main crown ends exactly at `height`, as 0.68 + 0.32 = 1. The trunk comes first so that the
 * crown covers its top.
 */
export const leafTree = (x: number, ground: number, height: number, fill: string, trunk: string): Mark[] => [
  shape(rect(x - height * 0.04, ground - height * 0.5, height * 0.08, height * 0.5), trunk),
  shape(circle(x, ground - height * 0.68, height * 0.27, height * 0.32), fill),
  shape(circle(x - height * 0.15, ground - height * 0.5, height * 0.17), fill),
  shape(circle(x + height * 0.17, ground - height * 0.52, height * 0.18), fill),
];

type House = { x: number; ground: number; width: number; height: number; wall: string; roof: string; window: string };

/** A house seen from its gable or its long side, with a grid of windows. */
export function house({ x, ground, width, height, wall, roof, window }: House, gable: boolean): Mark[] {
  const top = ground - height;
  // The roof comes on top of `height`: a gable 7 wide adds 3.85, a long side 11 high adds 3.08.
  const rise = gable ? width * 0.55 : height * 0.28;
  const marks = [
    shape(rect(x, top, width, height), wall),
    shape(
      gable
        ? polygon([x - 1, top + 0.2], [x + width / 2, top - rise], [x + width + 1, top + 0.2])
        : polygon([x - 1, top + 0.2], [x + 2, top - rise], [x + width - 2, top - rise], [x + width + 1, top + 0.2]),
      roof,
    ),
  ];
  // At least one window each way, however small the house; 22 by 11 gives three across and one
  // down.
  const across = Math.max(1, Math.floor(width / 6.5));
  const down = Math.max(1, Math.floor(height / 10));
  for (let i = 0; i < across; i++) {
    for (let j = 0; j < down; j++) {
      const cell = width / across;
      marks.push(shape(rect(x + i * cell + cell * 0.3, top + 3 + (j * height) / down, cell * 0.4, 4.6), window));
    }
  }
  return marks;
}

const skins = ['#f0c7a4', '#d99f78', '#a86f4c', '#7a4c33', '#f4d5b8'];
const hairs = ['#2b2320', '#5b3a26', '#a8682f', '#c9b79c', '#8d8d8d', '#3c2a4d'];
const clothes = ['#dd5f36', '#2d7f8f', '#e9b44c', '#39335f', '#6aa37d', '#f2e3c9', '#b5495b'];

/** A standing person; `size` is the height. */
export function person(random: Random, x: number, ground: number, size: number, shirt?: string): Mark[] {
  const skin = random.pick(skins);
  const top = ground - size;
  const w = size * 0.15;
  // A given shirt saves a draw, so the hair picked below then comes from an earlier number.
  const coat = shirt ?? random.pick(clothes);
  return [
    shape(rect(x - w * 0.62, ground - size * 0.45, w * 0.52, size * 0.45), '#2a3440'),
    shape(rect(x + w * 0.1, ground - size * 0.45, w * 0.52, size * 0.45), '#2a3440'),
    shape(rounded(x - w, top + size * 0.2, w * 2, size * 0.38, w * 0.45), coat),
    shape(bar(x - w * 1.4, top + size * 0.21, w * 0.62, size * 0.34), coat),
    shape(bar(x + w * 0.78, top + size * 0.21, w * 0.62, size * 0.34), coat),
    shape(circle(x, top + size * 0.1, size * 0.075), skin),
    shape(
      `M${x - size * 0.08} ${top + size * 0.1}a${size * 0.08} ${size * 0.085} 0 0 1 ${size * 0.16} 0z`,
      random.pick(hairs),
    ),
  ];
}

export const pickPerson = (random: Random) => ({
  skin: random.pick(skins),
  hair: random.pick(hairs),
  coat: random.pick(clothes),
});

/** Calls once for each place along the width, `gap` apart on average. */
export function along(random: Random, width: number, gap: number, draw: (x: number) => Mark | Mark[]): Mark[] {
  const marks: Mark[] = [];
  // `gap` must be above 0, or the loop does not end. Steps are 0.7 to 1.3 gaps, so a gap of 10
  // gives 7 to 13. `draw` may return an empty list to leave a place out.
  for (let x = gap * random.next(); x < width; x += gap * (0.7 + random.next() * 0.6)) marks.push(...[draw(x)].flat());
  return marks;
}
