/*
 * Draws the outdoor scenes, from hills to space, each as a list of marks 100 units high. Most pick
 * a light first, then list their layers from back to front, so that a nearer ridge can hide the
 * feet of what stands behind it. Sky, ridges and rows of things all take their numbers from the
 * one random source passed in. The number and order of those draws therefore decide the picture:
 * one more or one fewer shifts everything drawn after it.
 */
import { circle, line, type Mark, polygon, rect } from '../marks';
import { along, bar, conifer, fade, house, leafTree, pickLight, ridge, type Scene, shape, sky, stroke } from './parts';

export const hills: Scene = (random, width) => {
  const light = pickLight(random);
  const [far, mid, near] = light.land;
  // Left edge of the first house. The row ends at x + 26 and the tower begins at x - 7. All stand
  // on 72, inside the mid ridge, whose edge lies no lower than 66 + 5 = 71.
  const x = width * (0.25 + random.next() * 0.45);
  return [
    ...sky(random, width, light),
    ridge(random, width, 56, 6, far),
    ridge(random, width, 66, 5, mid),
    ...[0, 9, 19].flatMap((offset, i) =>
      house(
        { x: x + offset, ground: 72, width: 7, height: 6 + i, wall: light.pale, roof: light.warm, window: mid },
        i % 2 > 0,
      ),
    ),
    shape(rect(x - 7, 54, 5, 18), light.pale),
    shape(polygon([x - 8, 54], [x - 4.5, 40], [x - 1, 54]), light.warm),
    ...along(random, width, 14, (at) => leafTree(at, 74, 9 + random.next() * 5, near, light.dark)),
    ridge(random, width, 76, 4, near),
    ...along(random, width, 9, (at) => conifer(at, 98, 10 + random.next() * 8, light.dark)),
    ridge(random, width, 95, 2, light.dark),
  ];
};

/**
 * Peaks overlap at the foot: they stand 30 to 44 apart and reach at least 34 to either side. Their
 * base at 82 is hidden by the ridge that `mountains` paints next, whose edge lies no lower than
 * 77.
 */
function peaks(light: ReturnType<typeof pickLight>, width: number, next: () => number): Mark[] {
  const marks: Mark[] = [];
  for (let x = -20; x < width + 20; x += 30 + next() * 14) {
    const top = 16 + next() * 22;
    const half = 34 + next() * 10;
    // Sideways run per unit of height, which puts the outer corners of the snow cap on the flanks.
    // A top of 22 and a half of 36 give 36 / 60 = 0.6, so the corners lie 7.8 to either side, 13
    // below the top.
    const slope = half / (82 - top);
    marks.push(
      shape(polygon([x - half, 82], [x, top], [x + half, 82]), light.land[0]),
      shape(polygon([x, top], [x + half, 82], [x + half * 0.1, 82], [x - 3, top + 26]), light.land[1], 0.55),
      shape(
        polygon(
          [x, top],
          [x + 13 * slope, top + 13],
          [x + 5, top + 10],
          [x + 1, top + 16],
          [x - 4, top + 10],
          [x - 13 * slope, top + 13],
        ),
        '#ffffff',
        0.92,
      ),
    );
  }
  return marks;
}

/**
 * `random.next` is handed over without its object, so it must work without `this`.
 */
export const mountains: Scene = (random, width) => {
  const light = pickLight(random);
  return [
    ...sky(random, width, light, 60),
    ...peaks(light, width, random.next),
    ridge(random, width, 72, 5, light.land[1]),
    ridge(random, width, 84, 4, light.land[2]),
    ...along(random, width, 7, (x) => conifer(x, 99, 12 + random.next() * 12, light.dark)),
    ridge(random, width, 97, 1, light.dark),
  ];
};

/**
 * The light colours only the sky and the conifers. The white ridge at 86 comes after the conifers
 * and covers their feet at 90; the flakes come last so that they fall in front of everything.
 */
export const snow: Scene = (random, width) => {
  const light = pickLight(random);
  const x = width * (0.2 + random.next() * 0.5);
  return [
    ...sky(random, width, light),
    ridge(random, width, 55, 7, '#c6d6dc'),
    ridge(random, width, 68, 5, '#dfe9ec'),
    ...house({ x, ground: 80, width: 22, height: 11, wall: '#8b5a3c', roof: '#ffffff', window: '#ffd98a' }, false),
    ...along(random, width, 12, (at) => [
      conifer(at, 90, 18 + random.next() * 14, light.land[2]),
      shape(circle(at, 90, 3, 1), '#ffffff'),
    ]),
    ridge(random, width, 86, 3, '#ffffff'),
    ...along(random, width, 6, (at) => shape(circle(at, random.next() * 80, 0.7), '#ffffff')),
  ];
};

export const forest: Scene = (random, width) => {
  const light = pickLight(random);
  const [far, mid, near] = light.land;
  // One layer of trees running the full height. A trunk widens from `thick` at the top to 1.8
  // times that at the bottom, so 5.5 becomes 9.9, and its branch starts between 30 and 50 and
  // rises to 16.
  const trunks = (gap: number, thick: number, fill: string) =>
    along(random, width, gap, (x) => [
      shape(polygon([x, 0], [x + thick, 0], [x + thick * 1.4, 100], [x - thick * 0.4, 100]), fill),
      stroke(line([x + thick / 2, 30 + random.next() * 20], [x + thick * 4, 16]), fill, thick * 0.3),
    ]);
  return [
    fade(rect(0, 0, width, 100), [light.sky[1], light.sun], 0, 80),
    shape(circle(width * 0.6, 34, 20), light.sun, 0.7),
    ...trunks(9, 1.6, far),
    ridge(random, width, 78, 3, far),
    ...trunks(17, 3, mid),
    ridge(random, width, 86, 3, mid),
    ...trunks(34, 5.5, near),
    ridge(random, width, 94, 2, near),
    ...along(random, width, 8, (x) => shape(circle(x, 97, 4, 5), light.dark)),
  ];
};

export const field: Scene = (random, width) => {
  const light = pickLight(random);
  const vanish = width * (0.3 + random.next() * 0.4);
  const rows: Mark[] = [];
  // The rows run far past both edges because they close up towards the horizon: at width 100 and a
  // `vanish` of 50, the row with its foot at -100 still starts at x 38.
  for (let x = -width; x < width * 2; x += 16) {
    rows.push(shape(polygon([vanish + (x - vanish) * 0.08, 60], [x, 100], [x + 7, 100]), '#c98a2b', 0.75));
  }
  return [
    ...sky(random, width, light, 60),
    ridge(random, width, 52, 4, light.land[0]),
    ...along(random, width, 20, (x) => leafTree(x, 61, 8 + random.next() * 6, light.land[1], light.dark)),
    shape(rect(0, 60, width, 40), '#ecb84f'),
    ...rows,
    ...(random.next() < 0.6
      ? [
          shape(rect(vanish + 14, 64, 14, 7), light.warm),
          shape(rect(vanish + 24, 58, 6, 8), light.warm),
          shape(circle(vanish + 18, 72, 3), light.dark),
          shape(circle(vanish + 27, 71.5, 4), light.dark),
        ]
      : []),
  ];
};

export const river: Scene = (random, width) => {
  const light = pickLight(random);
  // Trees closer than 34 and reeds closer than 44 to this are left out to keep the water open. A
  // skipped one takes no random height, so these limits affect later draws too.
  const bend = width * (0.35 + random.next() * 0.3);
  return [
    ...sky(random, width, light, 60),
    ridge(random, width, 50, 5, light.land[0]),
    ridge(random, width, 58, 3, light.land[1]),
    shape(rect(0, 62, width, 38), light.land[2]),
    {
      kind: 'path',
      d: `M${bend} 62C${bend + 30} 70 ${bend - 60} 74 ${bend - 30} 84S${bend - 40} 96 ${bend - 50} 100H${bend + 60}C${bend + 50} 88 ${bend + 20} 84 ${bend + 30} 76S${bend + 24} 66 ${bend + 6} 62z`,
      fill: { from: light.sky[1], to: light.sky[0], y1: 60, y2: 100 },
    },
    ...along(random, width, 16, (x) =>
      Math.abs(x - bend) < 34 ? [] : leafTree(x, 70, 12 + random.next() * 8, light.land[1], light.dark),
    ),
    ...along(random, width, 3.4, (x) =>
      Math.abs(x - bend) < 44 ? [] : stroke(line([x, 100], [x + 1.5, 84 + random.next() * 8]), light.dark, 0.8),
    ),
  ];
};

export const sea: Scene = (random, width) => {
  const light = pickLight(random);
  const x = width * (0.2 + random.next() * 0.6);
  // Keeps the lighthouse away from the boat: at width 150, a boat at 90 puts it at 21, a boat at
  // 60 at 129.
  const tower = width * (x > width / 2 ? 0.14 : 0.86);
  // The glints are spread over four widths and folded back with `%`, so they lie about four times
  // as dense and without even spacing: at width 100, 230 lands on 30.
  return [
    ...sky(random, width, light, 56),
    fade(rect(0, 56, width, 44), [light.cool, light.dark], 56, 110),
    ...along(random, width * 4, 13, (at) =>
      shape(bar(at % width, 60 + random.next() * 34, 5 + random.next() * 12, 0.8), light.pale, 0.35),
    ),
    shape(`M${x - 10} 67h22l-4 6h-14z`, light.dark),
    shape(polygon([x, 34], [x, 65], [x + 13, 65]), '#ffffff'),
    shape(polygon([x - 1.5, 40], [x - 1.5, 65], [x - 10, 65]), light.warm),
    ridge(random, width, 97, 2, light.land[2]),
    shape(polygon([tower - 3, 40], [tower + 3, 40], [tower + 5, 96], [tower - 5, 96]), '#ffffff'),
    shape(polygon([tower - 3.8, 54], [tower + 3.8, 54], [tower + 4.5, 68], [tower - 4.5, 68]), light.warm),
    shape(rect(tower - 2.5, 34, 5, 6), '#ffe49a'),
    shape(polygon([tower - 4, 34], [tower, 29], [tower + 4, 34]), light.warm),
  ];
};

/**
 * Only the sun and the clouds follow the picked light, as the sky colours are replaced.
 */
export const desert: Scene = (random, width) => [
  ...sky(random, width, { ...pickLight(random), sky: ['#e79a63', '#fbe3bd'] }),
  ridge(random, width, 56, 4, '#e3b07c'),
  ...along(random, width, 46, (x) => [
    shape(rect(x, 56, 16, 12), '#f0d2a4'),
    shape(rect(x + 10, 48, 7, 20), '#e8c08b'),
    shape(`M${x + 1} 56a6 6 0 0 1 12 0z`, '#d98a52'),
  ]),
  ridge(random, width, 68, 5, '#d68f56'),
  ridge(random, width, 82, 6, '#b9693f'),
  ridge(random, width, 94, 3, '#7f4332'),
];

export const garden: Scene = (random, width) => {
  const light = pickLight(random);
  const colors = [light.warm, '#f2c14e', '#b5495b', '#ffffff', light.cool];
  return [
    ...sky(random, width, light, 70),
    ridge(random, width, 60, 4, light.land[0]),
    ridge(random, width, 74, 3, light.land[1]),
    ...along(random, width, 9, (x) => {
      const top = 36 + random.next() * 34;
      const color = random.pick(colors);
      // 1.047 is 60 degrees in radians, so six petals close the ring. Their centres are 3.4 apart
      // and their radius is 2.3, so neighbours overlap, and the disc of radius 2 painted later
      // fills the hole in the middle.
      const petals = [0, 1, 2, 3, 4, 5].map((i) =>
        circle(x + Math.cos(i * 1.047) * 3.4, top + Math.sin(i * 1.047) * 3.4, 2.3),
      );
      return [
        stroke(`M${x} ${top}Q${x + 3} 80 ${x} 100`, light.land[2], 1.1),
        shape(`M${x} 86q6 -10 11 -9q-3 9 -11 9z`, light.land[2]),
        shape(petals.join(''), color),
        shape(circle(x, top, 2), '#7a4a1e'),
      ];
    }),
    ridge(random, width, 97, 2, light.dark),
  ];
};

export const windmills: Scene = (random, width) => {
  const light = pickLight(random);
  return [
    ...sky(random, width, light),
    ridge(random, width, 62, 5, light.land[0]),
    ...along(random, width, 34, (x) => {
      const hub = 20 + random.next() * 16;
      const turn = random.next() * 2;
      const blades = [0, 1, 2].map((i) => {
        // 2.094 is 120 degrees. At angle 0 the blade runs from the hub over a shoulder 6 out and
        // 1.3 aside to a tip 19 out.
        const angle = turn + i * 2.094;
        const [c, s] = [Math.cos(angle), Math.sin(angle)];
        return polygon([x, hub], [x + c * 6 - s * 1.3, hub + s * 6 + c * 1.3], [x + c * 19, hub + s * 19]);
      });
      return [
        shape(polygon([x - 0.7, hub], [x + 0.7, hub], [x + 1.4, 84], [x - 1.4, 84]), '#ffffff'),
        shape(blades.join(''), '#ffffff'),
        shape(circle(x, hub, 1.3), light.warm),
      ];
    }),
    ridge(random, width, 78, 4, light.land[1]),
    ridge(random, width, 90, 4, light.land[2]),
  ];
};

export const space: Scene = (random, width) => {
  // Centre of the planet. The shade and the ring follow it with offsets made for its radius of 21,
  // so another radius needs both paths changed.
  const x = width * (0.35 + random.next() * 0.4);
  const [planet, shade] = random.pick<[string, string]>([
    ['#e9a15c', '#b9603f'],
    ['#6fb1bd', '#2f6f86'],
    ['#c98fb0', '#7d4f86'],
  ]);
  return [
    fade(rect(0, 0, width, 100), ['#0d1330', '#3b2f63'], 0, 100),
    ...along(random, width * 3, 4, (at) =>
      shape(circle(at % width, random.next() * 86, 0.25 + random.next() * 0.6), '#ffffff', 0.9),
    ),
    shape(circle(x, 44, 21), planet),
    shape(`M${x + 6} 23.9a21 21 0 0 1 -12 40.2a27 27 0 0 0 12 -40.2z`, shade, 0.6),
    stroke(`M${x - 20} 52C${x - 60} 68 ${x + 10} 62 ${x + 34} 40S${x + 26} 28 ${x + 19} 35`, '#f7dfb3', 2.2),
    shape(circle(x - 40, 22, 4), '#e8e2d0'),
    ridge(random, width, 92, 3, '#0a0e22'),
    ...along(random, width, 12, (at) => conifer(at, 96, 8 + random.next() * 8, '#0a0e22')),
  ];
};
