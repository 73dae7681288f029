/*
 * Composes pictures of people, from a single face to stage, cinema and sport, as lists of marks on
 * a page 100 units high and as wide as the caller asks. Colours and positions come from the random
 * source, and marks are listed from back to front, so their place in the list decides what covers
 * what. The order of the random calls matters too: moving one hands different numbers to the steps
 * after it. The ball games and the track share the same spectators, and two indoor scenes come
 * from one factory that takes their colours.
 */
import { circle, line, type Mark, polygon, rect } from '../marks';
import { along, bar, fade, person, pickLight, pickPerson, ridge, type Scene, shape, sky, stroke } from './parts';

/**
 * The back row has its feet at 92, the front row at 108. The second lies below the page's edge at
 * 100, so those figures are cut off and look nearer.
 */
export const people: Scene = (random, width) => {
  const light = pickLight(random);
  return [
    fade(rect(0, 0, width, 100), [light.sky[1], light.pale], 0, 90),
    shape(circle(width * 0.5, 50, 44), light.land[0], 0.4),
    ridge(random, width, 82, 2, light.land[1]),
    ...along(random, width, 22, (x) => person(random, x, 92, 56 + random.next() * 12)),
    ...along(random, width, 27, (x) => person(random, x, 108, 66 + random.next() * 10)),
  ];
};

export const portrait: Scene = (random, width) => {
  const light = pickLight(random);
  const { skin, hair, coat } = pickPerson(random);
  const x = width * 0.5;
  // Hair ends at 44 + length + 8. A draw of 0.5 gives a length of 23 and hair down to 75, where it
  // tucks behind the coat that begins at 73.
  const length = 12 + random.next() * 22;
  const marks: Mark[] = [
    fade(rect(0, 0, width, 100), [light.land[0], light.pale], 0, 100),
    shape(circle(x + 14, 42, 40), light.sky[0], 0.45),
  ];
  // Goes in before coat, neck and face, which hide its middle and leave a rim at the sides. The
  // bottom steps of 10, 18 and 10 add up to the arc's width of 38, so the outline closes straight.
  marks.push(shape(`M${x - 19} 44a19 21 0 0 1 38 0v${length}q-4 8 -10 8h-18q-6 0 -10 -8z`, hair));
  marks.push(
    shape(`M${x - 36} 102q1 -26 26 -29h20q25 3 26 29z`, coat),
    shape(`M${x - 6} 60h12v13q-6 7 -12 0z`, skin),
    shape(rect(x - 6, 64, 12, 4), '#000000', 0.1),
    shape(circle(x, 47, 14.5, 18), skin),
    shape(`M${x - 16} 46q-2 -22 16 -23q18 1 16 23q-4 -4 -5 -11q-9 4 -17 1q-8 2 -10 10z`, hair),
    shape(circle(x - 5.5, 47, 1.3) + circle(x + 5.5, 47, 1.3), '#2a2420'),
    stroke(`M${x - 8} 43q2.5 -1.6 5 0M${x + 3} 43q2.5 -1.6 5 0`, hair, 0.9),
    stroke(`M${x} 48l-1.6 5h2.4`, '#000000', 0.6, 0.35),
    stroke(`M${x - 4.5} 57q4.5 4 9 0`, '#9c4a3c', 1.1),
  );
  // The glasses share the eyes' centres. A radius of 4.2 around x - 5.5 and x + 5.5 puts the inner
  // rims at x - 1.3 and x + 1.3, which is where the bridge line runs.
  if (random.next() < 0.45) {
    marks.push(
      stroke(
        circle(x - 5.5, 47, 4.2) + circle(x + 5.5, 47, 4.2) + line([x - 1.3, 46.6], [x + 1.3, 46.6]),
        '#2a2a33',
        0.8,
      ),
    );
  }
  marks.push(shape(polygon([x - 7, 73], [x, 84], [x + 7, 73], [x + 10, 76], [x, 92], [x - 10, 76]), '#ffffff', 0.85));
  return marks;
};

export const stage: Scene = (random, width) => {
  const color = random.pick(['#8f2f3f', '#2f4f7a', '#3f6b55']);
  const folds = (from: number, to: number) => {
    const marks: Mark[] = [];
    for (let x = from; x < to; x += 5) marks.push(shape(rect(x, 0, 2.4, 88), '#000000', 0.18));
    return marks;
  };
  const side = width * 0.15;
  // The heads take their random numbers here, before the players, yet stand last in the list so
  // that the audience covers the curtain and the stage.
  const heads = along(random, width, 8, (x) => shape(circle(x, 92.5, 2.9) + bar(x - 5, 95.5, 10, 12), '#14121f'));
  // The shares 0.34, 0.5 and 0.66 come back for the light cones and the bright patches on the
  // floor. Change them together, or a player leaves the light.
  const players = [0.34, 0.5, 0.66].flatMap((at) => person(random, width * at, 84, 38 + random.next() * 5));
  return [
    fade(rect(0, 0, width, 100), ['#231c3a', '#5b3b5f'], 0, 84),
    ...[0.34, 0.5, 0.66].map((at) =>
      shape(polygon([width * 0.5, -6], [width * at - 15, 84], [width * at + 15, 84]), '#ffeebb', 0.2),
    ),
    shape(rect(0, 82, width, 18), '#8a5a3a'),
    ...[0.34, 0.5, 0.66].map((at) => shape(circle(width * at, 84.5, 14, 2.4), '#ffeebb', 0.5)),
    ...players,
    shape(rect(0, 0, side, 88) + rect(width - side, 0, side, 88), color),
    ...folds(0, side),
    ...folds(width - side, width),
    shape(`M0 0H${width}V9Q${width * 0.75} 18 ${width * 0.5} 9Q${width * 0.25} 18 0 9z`, color),
    ...heads,
  ];
};

export const cinema: Scene = (random, width) => [
  fade(rect(0, 0, width, 100), ['#1b1830', '#3d2d4c'], 0, 100),
  shape(polygon([width * 0.5, 110], [width * 0.16, 12], [width * 0.84, 12]), '#fff3cf', 0.12),
  {
    kind: 'group',
    box: { x: width * 0.16, y: 12, width: width * 0.68, height: 50 },
    scale: 0.5,
    // Works at half scale, so the box of width * 0.68 by 50 measures width * 1.36 by 100 in here.
    // Being a function, it hands random to the ridges when it is called, after the seats and heads
    // below have taken their numbers.
    draw: () => [
      fade(rect(0, 0, width * 1.36, 100), ['#d9d3c2', '#fbf6e8'], 0, 80),
      shape(circle(width * 0.9, 34, 13), '#ffffff'),
      ridge(random, width * 1.36, 72, 7, '#8b8678'),
      ridge(random, width * 1.36, 86, 4, '#4d4a44'),
    ],
  },
  ...along(random, width, 13, (x) => shape(bar(x - 5, 74, 10, 14), '#8f2f3f')),
  ...along(random, width, 15, (x) => [shape(circle(x, 82, 4), '#0f0d1b'), shape(bar(x - 7, 86, 14, 20), '#0f0d1b')]),
];

/** Spectators as coloured dots. */
const crowd = (random: Parameters<Scene>[0], width: number, from: number, to: number): Mark[] => {
  const marks: Mark[] = [];
  for (let y = from; y < to; y += 4) {
    // One path per colour and row keeps the number of marks independent of the width: from 23 to
    // 38 there are rows at 23, 27, 31 and 35, hence 16 shapes.
    for (const fill of ['#dd5f36', '#f2e3c9', '#2d7f8f', '#e9b44c']) {
      let d = '';
      for (let x = random.next() * 6; x < width; x += 5 + random.next() * 9) d += circle(x, y + random.next(), 1.5);
      marks.push(shape(d, fill));
    }
  }
  return marks;
};

export const pitch: Scene = (random, width) => {
  const light = pickLight(random);
  const [home, away] = random.pick<[string, string]>([
    ['#dd5f36', '#ffffff'],
    ['#f2c14e', '#39335f'],
    ['#ffffff', '#b5495b'],
  ]);
  const stripes: Mark[] = [];
  for (let x = -20; x < width; x += 34)
    stripes.push(shape(polygon([x + 8, 42], [x + 22, 42], [x + 17, 100], [x, 100]), '#ffffff', 0.08));
  // Posts, net and pitch lines hang on this x. The net's threads, 5.6 apart, end at goal + 19.6,
  // just inside the right post at goal + 20.
  const goal = width * 0.78;
  return [
    ...sky(random, width, light, 40),
    shape(rect(0, 20, width, 22), '#3b4654'),
    ...crowd(random, width, 23, 38),
    shape(rect(0, 38, width, 4), '#f7f2e8'),
    fade(rect(0, 42, width, 58), ['#6fae5c', '#3c7f49'], 42, 100),
    ...stripes,
    stroke(`${line([0, 48], [width, 48])}M${goal - 30} 48l-8 26h${width}`, '#ffffff', 0.9),
    stroke(line([goal - 14, 49], [goal - 14, 30], [goal + 20, 30], [goal + 20, 49]), '#ffffff', 1.5),
    ...[0, 1, 2, 3, 4, 5, 6].map((i) =>
      stroke(line([goal - 14 + i * 5.6, 30], [goal - 14 + i * 5.6, 49]), '#ffffff', 0.25),
    ),
    ...along(random, width * 0.9, 27, (x) => {
      // Lower on the page means nearer, so the size grows with ground: 62 gives 15.9 and 92 gives
      // 29.4. Shadow and player share the value, which keeps the feet in the shadow.
      const ground = 62 + random.next() * 30;
      return [
        shape(circle(x, ground, 7, 1.2), '#1d4428', 0.5),
        ...person(random, x, ground, 15 + (ground - 60) * 0.45, random.pick([home, away])),
      ];
    }),
    shape(circle(width * 0.45, 88, 2.8), '#ffffff'),
    stroke(circle(width * 0.45, 88, 2.8), '#333333', 0.4),
  ];
};

/** An indoor game, on wood or on ice. */
const indoors =
  (floor: [string, string], lines: string, ball: string): Scene =>
  (random, width) => {
    const home = random.pick(['#dd5f36', '#2d7f8f', '#f2c14e']);
    return [
      shape(rect(0, 0, width, 100), '#2b3446'),
      ...along(random, width, 30, (x) => [
        shape(rect(x, 4, 14, 2), '#fff6d8'),
        shape(polygon([x, 6], [x + 14, 6], [x + 30, 60], [x - 16, 60]), '#fff6d8', 0.07),
      ]),
      ...crowd(random, width, 22, 52),
      shape(rect(0, 52, width, 6), home),
      fade(rect(0, 58, width, 42), floor, 58, 100),
      stroke(`M0 66H${width}M${width * 0.5} 66L${width * 0.46} 100`, lines, 0.9),
      stroke(circle(width * 0.48, 84, 22, 8), lines, 0.9),
      ...along(random, width, 25, (x) =>
        person(random, x, 78 + random.next() * 18, 28, random.pick([home, '#ffffff'])),
      ),
      shape(circle(width * (0.3 + random.next() * 0.4), 92, 2.4), ball),
    ];
  };

/**
 * The call just fixes the colours; random numbers are taken when the resulting scene runs.
 */
export const hall = indoors(['#e2b57b', '#c08a4e'], '#ffffff', '#f28c28');
export const rink = indoors(['#f4fafc', '#c9e2ec'], '#d8432f', '#1c1c1c');

export const track: Scene = (random, width) => {
  const light = pickLight(random);
  // The gaps of 6, 7.5, 9.5 and 12 widen towards the viewer. The runners' grounds, 66, 73, 82 and
  // 94, fall one into each gap, so both lists belong together.
  const lanes = [62, 68, 75.5, 85, 97].map((y) => stroke(line([0, y], [width, y]), '#ffffff', 0.7));
  return [
    ...sky(random, width, light, 40),
    ridge(random, width, 34, 4, light.land[0]),
    ...crowd(random, width, 42, 54),
    shape(rect(0, 54, width, 5), light.cool),
    shape(rect(0, 59, width, 41), '#c9553a'),
    ...lanes,
    ...[66, 73, 82, 94].flatMap((ground, i) => {
      const x = width * (0.2 + i * 0.19 + random.next() * 0.06);
      const size = 22 + i * 4;
      const { skin, hair, coat } = pickPerson(random);
      // Turns body measures into page points: shares of the size, with negative dy going up. The
      // first runner has size 22 and ground 66, so the head at (0.09, -0.9) lands at x + 1.98 and
      // 46.2.
      const at = (dx: number, dy: number): [number, number] => [x + dx * size, ground + dy * size];
      return [
        shape(circle(x, ground, size * 0.22, 1.2), '#6b2a1e', 0.5),
        stroke(
          line(at(0, -0.45), at(0.16, -0.25), at(0.04, -0.02)) + line(at(0, -0.45), at(-0.12, -0.22), at(-0.3, -0.2)),
          skin,
          size * 0.07,
        ),
        stroke(line(at(0.05, -0.75), at(0, -0.45)), coat, size * 0.15),
        stroke(
          line(at(0.05, -0.74), at(0.18, -0.6), at(0.28, -0.7)) +
            line(at(0.05, -0.74), at(-0.12, -0.62), at(-0.14, -0.46)),
          skin,
          size * 0.05,
        ),
        shape(circle(...at(0.09, -0.9), size * 0.08), skin),
        shape(circle(...at(0.06, -0.93), size * 0.07), hair),
      ];
    }),
  ];
};

export const pool: Scene = (random, width) => {
  const light = pickLight(random);
  return [
    ...sky(random, width, light, 40),
    ridge(random, width, 32, 4, light.land[1]),
    shape(rect(0, 38, width, 10), '#f0e4cc'),
    ...along(random, width, 30, (x) => [
      stroke(line([x, 46], [x, 32]), '#ffffff', 0.8),
      shape(`M${x - 9} 33a9 7 0 0 1 18 0z`, random.pick([light.warm, '#f2c14e', '#ffffff'])),
    ]),
    fade(rect(0, 48, width, 52), ['#7fd0d8', '#2583a3'], 48, 100),
    ...[58, 71, 87].flatMap((y) => {
      // Collects a rope's floats in one path, 4 long with gaps of 2, which makes 17 of them at
      // width 100. The ropes at 58, 71 and 87 leave the swimmers at 64, 79 and 94 their own lanes.
      let d = '';
      for (let x = 0; x < width; x += 6) d += bar(x, y, 4, 1.4);
      return [shape(d, '#dd5f36')];
    }),
    ...along(random, width * 3, 10, (x) =>
      stroke(`M${x % width} ${52 + random.next() * 44}q3 -2 6 0t6 0`, '#ffffff', 0.5, 0.6),
    ),
    ...[64, 79, 94].flatMap((y) => {
      const x = width * (0.2 + random.next() * 0.6);
      return [
        stroke(`M${x - 20} ${y}h14`, '#ffffff', 1.4, 0.7),
        shape(circle(x, y, 3.4), '#e0a884'),
        shape(`M${x - 3.5} ${y}a3.5 3.6 0 0 1 7 0z`, random.pick(['#dd5f36', '#ffffff', '#f2c14e'])),
        stroke(`M${x + 2} ${y + 1}q5 -9 11 -1`, '#e0a884', 1.7),
      ];
    }),
  ];
};
