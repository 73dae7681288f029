/*
 * Composes views of built places, from rooftops and streets to a harbour, a building site and a
 * fair. A scene works on one palette of light that colours its sky, land and windows alike, and
 * stacks the layers from the sky forward, so that nearer things cover the feet of those behind.
 * Rows of houses and pointed towers are shared between scenes, and the rainy view is the street
 * scene with more laid over it. Random calls run in the order of the code, so inserting one shifts
 * the values that follow.
 */
import type { Random } from '../../random';
import { circle, line, type Mark, polygon, rect } from '../marks';
import {
  along,
  bar,
  conifer,
  fade,
  house,
  type Light,
  leafTree,
  person,
  pickLight,
  ridge,
  type Scene,
  shape,
  sky,
  stroke,
} from './parts';

const walls = ['#f3e2c3', '#e8b98a', '#d98f6a', '#c9d6c4', '#a9c3c9', '#f0cf8e', '#e7d9d0'];

/** Houses side by side, each a little different. */
function row(random: Random, width: number, ground: number, height: number, light: Light): Mark[] {
  const marks: Mark[] = [];
  // Starts up to 6 units left of the page, so the first house is usually cut by the edge instead
  // of standing flush with it. The step is at the end of the body, since it depends on the house
  // just drawn.
  for (let x = -6 * random.next(); x < width; ) {
    const size = 13 + random.next() * 9;
    const wall = random.pick(walls);
    const roof = random.pick([light.warm, light.land[2], '#8d4a3a']);
    // A draw below 0.3 lights the windows; otherwise they take the palette's dark colour, which a
    // caller can replace to change the mood of the row.
    const window = random.next() < 0.3 ? '#ffe2a0' : light.dark;
    marks.push(
      ...house(
        { x, ground, width: size, height: height * (0.75 + random.next() * 0.5), wall, roof, window },
        random.next() < 0.6,
      ),
    );
    x += size + 0.3;
  }
  return marks;
}

/**
 * The walls take 60 per cent of the height, the roof the rest, and the clock sits halfway up.
 * Height 62 on ground 80 puts the eaves at 42.8, the tip at 18 and the clock at 49.
 */
const spire = (x: number, ground: number, height: number, wall: string, roof: string): Mark[] => [
  shape(rect(x - 5, ground - height * 0.6, 10, height * 0.6), wall),
  shape(polygon([x - 6, ground - height * 0.6], [x, ground - height], [x + 6, ground - height * 0.6]), roof),
  shape(circle(x, ground - height * 0.5, 2.4), '#ffffff'),
  stroke(line([x, ground - height * 0.5], [x, ground - height * 0.5 - 1.7]), '#333333', 0.5),
];

export const town: Scene = (random, width) => {
  const light = pickLight(random);
  return [
    ...sky(random, width, light),
    ...along(random, width, 9, (x) => shape(rect(x, 46 + random.next() * 14, 9, 50), light.land[0])),
    ...spire(width * (0.25 + random.next() * 0.5), 80, 62, light.pale, light.land[2]),
    ...row(random, width, 82, 22, light),
    fade(rect(0, 82, width, 18), [light.cool, light.dark], 82, 104),
    ...along(random, width * 2, 9, (x) =>
      shape(bar(x % width, 85 + random.next() * 12, 4 + random.next() * 9, 0.9), light.pale, 0.5),
    ),
  ];
};

export const roofs: Scene = (random, width) => {
  const light = pickLight(random);
  // A roof spans twice the size, from -0.6 to +1.4, while the next starts after about 1.1, so
  // neighbours overlap and leave no gaps. Callers go from the far layer to the near one, whose
  // roofs cover the walls behind.
  const layer = (y: number, size: number, fills: string[]) =>
    along(random, width, size * 1.1, (x) => {
      const rise = size * (0.5 + random.next() * 0.3);
      return [
        shape(rect(x + size * 0.5, y - rise * 0.9, size * 0.13, rise * 0.8), light.dark),
        shape(
          polygon([x - size * 0.6, y + 4], [x, y - rise], [x + size * 0.9, y - rise], [x + size * 1.4, y + 4]),
          random.pick(fills),
        ),
        shape(rect(x - size * 0.5, y + 4, size * 1.8, 40), random.pick(walls)),
        shape(rect(x, y + 9, size * 0.16, size * 0.24), light.dark),
        shape(rect(x + size * 0.5, y + 9, size * 0.16, size * 0.24), '#ffe2a0'),
      ];
    });
  return [
    ...sky(random, width, light),
    ridge(random, width, 46, 4, light.land[0]),
    ...spire(width * (0.2 + random.next() * 0.6), 66, 50, light.pale, light.cool),
    ...layer(58, 18, [light.warm, '#a5523c']),
    ...layer(80, 26, ['#8d4a3a', light.warm, light.land[2]]),
  ];
};

/**
 * The ground is banded: houses end at 82, the pavement runs to 92 and the road to the bottom.
 * Trees at 86, people at 91 and wheels touching 98 are listed in that order, from far to near.
 */
export const street: Scene = (random, width) => {
  const light = pickLight(random);
  return [
    ...sky(random, width, light, 60),
    ...row(random, width, 82, 42, light),
    shape(rect(0, 82, width, 18), '#d9cdb8'),
    shape(rect(0, 92, width, 8), '#8f8a86'),
    ...along(random, width, 48, (x) => leafTree(x, 86, 26, light.land[1], light.dark)),
    ...along(random, width, 26, (x) => person(random, x, 91, 17)),
    ...along(random, width, 70, (x) => [
      stroke(circle(x, 94, 4) + circle(x + 12, 94, 4), light.dark, 0.9),
      stroke(
        line([x, 94], [x + 4, 87], [x + 10, 87], [x + 12, 94]) + line([x + 4, 87], [x + 6, 94], [x + 10, 87]),
        light.warm,
        0.9,
      ),
    ]),
  ];
};

/**
 * The blue sheet at 0.45 dims the street listed before it. Drops, the figure and the umbrella come
 * after the sheet and keep their full colour.
 */
export const rain: Scene = (random, width) => [
  ...street(random, width),
  shape(rect(0, 0, width, 100), '#34516a', 0.45),
  ...along(random, width * 5, 5, (x) => {
    // The drops are laid out over five widths and folded back with x % width, which makes the rain
    // five times as dense without lining it up in a grid. Both ends use the same folded x, so a
    // drop stays in one piece.
    const y = random.next() * 90;
    return stroke(line([x % width, y], [(x % width) - 2, y + 7]), '#ffffff', 0.4, 0.7);
  }),
  ...person(random, width * 0.5, 98, 34, '#dd5f36'),
  shape(`M${width * 0.5 - 15} 66a15 13 0 0 1 30 0z`, '#2f6f4f'),
  stroke(line([width * 0.5, 66], [width * 0.5, 80]), '#6b3f1f', 0.9),
];

export const townhall: Scene = (random, width) => {
  const light = pickLight(random);
  // The hall fills 82 per cent of the page but stops at 130: width 100 gives 82 with the left edge
  // at 9, width 200 gives 130 at 35.
  const size = Math.min(width * 0.82, 130);
  const x = (width - size) / 2;
  const middle = width / 2;
  const marks: Mark[] = [...sky(random, width, light), ridge(random, width, 66, 4, light.land[0])];
  marks.push(
    shape(rect(x, 46, size, 40), '#f1dfc0'),
    shape(polygon([x - 3, 46], [x + 8, 34], [x + size - 8, 34], [x + size + 3, 46]), light.warm),
  );
  // A window takes 10 units. Size 82 has 8 of them, the last ending at x + 79, so they stay inside
  // the front. The tower is pushed later and hides those in the middle.
  for (let i = 0; i < Math.floor(size / 10); i++) {
    const at = x + 4 + i * 10;
    marks.push(shape(`M${at} 62v-7a2.5 2.5 0 0 1 5 0v7z`, light.dark), shape(rect(at, 68, 5, 9), light.dark));
  }
  marks.push(
    shape(rect(middle - 9, 24, 18, 62), '#f8ecd6'),
    shape(polygon([middle - 11, 24], [middle, 6], [middle + 11, 24]), light.land[2]),
    shape(circle(middle, 34, 5), '#ffffff'),
    stroke(line([middle, 30.5], [middle, 34], [middle + 2.4, 35.5]), '#333333', 0.8),
    shape(`M${middle - 4} 86v-13a4 4 0 0 1 8 0v13z`, '#6b3f26'),
    stroke(line([middle, 6], [middle, -2]), light.dark, 0.6),
    shape(rect(0, 86, width, 14), '#cdbfa8'),
    shape(rect(middle - 14, 86, 28, 2), '#ede3d2'),
  );
  return [...marks, ...along(random, width, 22, (at) => person(random, at, 95, 13))];
};

export const church: Scene = (random, width) => {
  const light = pickLight(random);
  const x = width * 0.45;
  // The tower follows the nave and covers its left end. The windows' last offset of 38 plus 6
  // stays within the wall's 46, and trees and the low ridge at the end hide where the walls meet
  // the ground.
  return [
    ...sky(random, width, light),
    ridge(random, width, 64, 5, light.land[0]),
    shape(rect(x, 50, 46, 34), '#f1dfc0'),
    shape(polygon([x - 2, 50], [x + 6, 32], [x + 44, 32], [x + 50, 50]), light.warm),
    ...[8, 18, 28, 38].map((offset) => shape(`M${x + offset} 76v-14a3 3 0 0 1 6 0v14z`, light.cool)),
    ...spire(x - 2, 84, 78, '#f8ecd6', light.land[2]),
    ...along(random, width, 18, (at) => leafTree(at, 88, 16 + random.next() * 12, light.land[1], light.dark)),
    ridge(random, width, 88, 2, light.land[2]),
  ];
};

export const harbour: Scene = (random, width) => {
  const light = pickLight(random);
  return [
    ...sky(random, width, light, 56),
    ...row(random, width, 62, 16, light),
    shape(rect(0, 61, width, 4), '#8a7a68'),
    fade(rect(0, 65, width, 35), [light.cool, light.dark], 65, 108),
    ...along(random, width * 3, 12, (x) =>
      shape(bar(x % width, 68 + random.next() * 28, 5 + random.next() * 9, 0.8), light.pale, 0.4),
    ),
    ...along(random, width, 42, (x) => {
      // The waterline is shared by mast, cabin and hull, which makes the boat move as one. At 76
      // the mast reaches up to 42, in front of the houses.
      const y = 76 + random.next() * 14;
      const hull = random.pick([light.warm, '#ffffff', '#f2c14e', '#b5495b']);
      return [
        stroke(line([x + 10, y], [x + 10, y - 34]) + line([x + 10, y - 32], [x + 24, y - 1]), light.dark, 0.6),
        shape(rect(x + 4, y - 6, 9, 6), '#ffffff'),
        shape(rect(x + 6, y - 4.5, 2, 2), light.dark),
        shape(`M${x - 4} ${y}h30l-5 7h-20z`, hull),
      ];
    }),
  ];
};

export const bridge: Scene = (random, width) => {
  const light = pickLight(random);
  const arches: string[] = [];
  // The piece is 34 wide, the same as the step, so the arches join without a seam. Its opening is
  // 26 wide with 4 left on either side, which makes a pillar of 8 between two arches. The random
  // start, up to 34 to the left, is drawn once.
  for (let x = -34 * random.next(); x < width; x += 34) {
    arches.push(`M${x} 48h34v36h-4v-10a13 14 0 0 0 -26 0v10h-4z`);
  }
  return [
    ...sky(random, width, light, 60),
    ridge(random, width, 50, 6, light.land[0]),
    ridge(random, width, 62, 4, light.land[1]),
    fade(rect(0, 76, width, 24), [light.cool, light.dark], 76, 106),
    shape(arches.join(''), '#d8c3a0'),
    shape(rect(0, 45, width, 4), '#b99f78'),
    ...along(random, width, 40, (x) => person(random, x, 45.5, 10)),
    ...along(random, width * 2, 12, (x) =>
      shape(bar(x % width, 87 + random.next() * 10, 5 + random.next() * 9, 0.8), light.pale, 0.5),
    ),
  ];
};

export const train: Scene = (random, width) => {
  const light = pickLight(random);
  const color = random.pick([light.warm, light.cool, '#b5495b']);
  const start = width * 0.14;
  const cars: Mark[] = [];
  // Carriages are 40 long and 41 apart, which leaves a gap of 1, and they continue past the right
  // edge of the page.
  for (let x = start; x < width; x += 41) {
    // The first pass uses the very value of start, so the comparison is exact. That carriage gets
    // the rounded nose, and its stripe begins 1 further in.
    const front = x === start;
    cars.push(
      shape(front ? `M${x + 12} 52H${x + 40}V68H${x}q1 -13 12 -16z` : rect(x, 52, 40, 16), '#f7f2e8'),
      shape(rect(x + (front ? 1 : 0), 62, front ? 39 : 40, 4), color),
      ...[0, 1, 2, 3].map((i) => shape(rect(x + 9 + i * 7.6, 55, 5.4, 5), light.dark)),
    );
  }
  let piers = '';
  for (let x = 8; x < width; x += 30) piers += rect(x, 72, 5, 30);
  return [
    ...sky(random, width, light, 60),
    ridge(random, width, 48, 7, light.land[0]),
    ridge(random, width, 64, 5, light.land[1]),
    ridge(random, width, 86, 5, light.land[2]),
    shape(piers, '#cdb592'),
    shape(rect(0, 69, width, 5), '#e0caa6'),
    ...cars,
    ...along(random, width, 12, (x) => conifer(x, 101, 10 + random.next() * 8, light.dark)),
  ];
};

export const crane: Scene = (random, width) => {
  const light = pickLight(random);
  const x = width * (0.25 + random.next() * 0.3);
  const frame: Mark[] = [];
  // Floors rise by 12 from the ground, with slabs at 84, 72, 60 and 48.
  for (let floor = 0; floor < 4; floor++) {
    frame.push(shape(rect(x + 16, 84 - floor * 12, 52, 2), '#b8aa96'));
    for (let i = 0; i < 5; i++) frame.push(shape(rect(x + 17 + i * 12, 74 - floor * 12 + 2, 1.8, 10), '#cfc3b0'));
  }
  // The crane stands after the frame and therefore in front of it. Its load hangs at x + 44,
  // between the building's sides at x + 16 and x + 68. The helmets at 82.2 are fitted to figures
  // 15 high on ground 96, so these numbers move together.
  return [
    ...sky(random, width, light),
    ...along(random, width, 12, (at) => shape(rect(at, 56 + random.next() * 12, 11, 34), light.land[0])),
    ...frame,
    shape(rect(x, 14, 3, 74), '#f0b43c'),
    shape(rect(x - 16, 14, 80, 2.4), '#f0b43c'),
    stroke(line([x - 14, 14], [x + 1.5, 5], [x + 58, 14]), light.dark, 0.6),
    shape(rect(x - 16, 16, 8, 6), light.dark),
    stroke(line([x + 44, 16], [x + 44, 32]), light.dark, 0.5),
    shape(rect(x + 38, 32, 12, 3), light.warm),
    shape(rect(0, 86, width, 14), '#b98d62'),
    ...along(random, width, 30, (at) => [
      ...person(random, at, 96, 15, '#f28c28'),
      shape(`M${at - 1.6} 82.2a1.6 1.6 0 0 1 3.2 0z`, '#ffdd3c'),
    ]),
  ];
};

export const factory: Scene = (random, width) => {
  const light = pickLight(random);
  const roof: Mark[] = [];
  // Lays a tooth with an upright left edge over the hall every 18 units and puts a lit window
  // beneath it. Width 100 gives teeth at 12, 30, 48 and 66.
  for (let x = width * 0.12; x < width * 0.82; x += 18) {
    roof.push(shape(polygon([x, 56], [x, 44], [x + 18, 56]), light.warm), shape(rect(x + 3, 64, 11, 7), '#ffe2a0'));
  }
  // The chimneys end at 58, and the hall, listed after them, starts at 56 and hides their feet.
  return [
    ...sky(random, width, light),
    ridge(random, width, 62, 4, light.land[0]),
    shape(rect(width * 0.2, 18, 5, 40), '#a5523c'),
    shape(rect(width * 0.2 + 10, 26, 5, 32), '#a5523c'),
    shape(circle(width * 0.2 + 5, 13, 5) + circle(width * 0.2 + 13, 9, 7), '#ffffff', 0.6),
    shape(rect(width * 0.12, 56, width * 0.7, 28), '#d9a583'),
    ...roof,
    shape(rect(0, 84, width, 16), light.land[2]),
    ...along(random, width, 20, (x) => leafTree(x, 92, 12 + random.next() * 6, light.land[1], light.dark)),
  ];
};

export const market: Scene = (random, width) => {
  const light = pickLight(random);
  return [
    ...sky(random, width, light, 50),
    ...row(random, width, 72, 34, light),
    shape(rect(0, 72, width, 28), '#dccfb9'),
    ...along(random, width, 24, (x) => person(random, x, 84, 22)),
    ...along(random, width, 42, (x) => {
      const color = random.pick([light.warm, light.cool, '#6aa37d']);
      // Five panels of 7 make up the 35 of the counter, with the colour at both ends. The lower
      // edge is 1 wider on either side, so neighbouring panels overlap there and the awning
      // flares.
      const stripes = [0, 1, 2, 3, 4].map((i) =>
        shape(
          polygon([x + i * 7, 58], [x + i * 7 + 7, 58], [x + i * 7 + 8, 67], [x + i * 7 - 1, 67]),
          i % 2 ? '#ffffff' : color,
        ),
      );
      const fruit = [0, 1, 2, 3, 4, 5, 6].map((i) =>
        shape(circle(x + 4 + i * 4.4, 85, 2.4), random.pick(['#d8432f', '#f2a33c', '#7fae4c', '#f5d34f'])),
      );
      // The fruit has its centre at 85 and the counter, which comes last, its top at 86. It covers
      // the lower part, so the fruit looks as if it lay in a box.
      return [
        stroke(line([x + 1, 66], [x + 1, 96]) + line([x + 34, 66], [x + 34, 96]), '#7a5a3a', 1),
        ...stripes,
        ...fruit,
        shape(rect(x, 86, 35, 9), '#9c6b3f'),
      ];
    }),
  ];
};

export const festival: Scene = (random, width) => {
  const light = pickLight(random);
  // The three corners use the sine of the same x, so a flag moves up or down by at most 3 without
  // being bent, and the whole string swings in a wave about 88 units long.
  const flags = (y: number) =>
    along(random, width, 8, (x) =>
      shape(
        polygon(
          [x, y + Math.sin(x / 14) * 3],
          [x + 5, y + Math.sin(x / 14) * 3],
          [x + 2.5, y + 7 + Math.sin(x / 14) * 3],
        ),
        random.pick([light.warm, '#f2c14e', '#ffffff', light.cool, '#b5495b']),
      ),
    );
  // The houses get a copy of the palette in which dark is a warm yellow. The row paints its unlit
  // windows with that colour, so they glow as well, while the light used by the rest of the scene
  // stays as it was.
  return [
    fade(rect(0, 0, width, 100), ['#2c2a5a', '#f08f6a'], 0, 76),
    ...row(random, width, 76, 30, { ...light, dark: '#ffd98a' }),
    ...flags(14),
    ...flags(28),
    ...along(random, width, 17, (x) => [
      shape(circle(x, 42, 4.5), '#ffe7a8', 0.3),
      shape(circle(x, 42, 1.8), '#fff1c9'),
    ]),
    shape(rect(0, 76, width, 24), '#6b4a5e'),
    ...along(random, width, 8, (x) => person(random, x, 92 + random.next() * 8, 20)),
  ];
};
