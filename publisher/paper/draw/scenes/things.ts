/*
 * Builds pictures of objects and animals, among them a bar chart, bookshelves, a laid table and a
 * chessboard. The scenes choose their colours, work out positions on a page 100 units high, and
 * return the marks from back to front, so shadows and bodies come before the details that lie on
 * them. Parts that touch, such as glass and liquid or bird and wire, repeat the same geometry in
 * separate numbers and have to be changed together.
 */
import { circle, line, type Mark, polygon, rect } from '../marks';
import { along, bar, fade, pickLight, ridge, type Scene, shape, sky, stroke } from './parts';

export const chart: Scene = (random, width) => {
  const light = pickLight(random);
  const left = 12;
  // Aims at one bar per 16 units but not fewer than five. Width 100 gives 6 bars, with (100 - 12 -
  // 6) / 6 = 13.67 for each.
  const bars = Math.max(5, Math.round(width / 16));
  const step = (width - left - 6) / bars;
  const marks: Mark[] = [shape(rect(0, 0, width, 100), '#f4efe4')];
  // The scale rises 18 units for 10 on the labels, from 84 for 0 up to 12 for 40.
  for (let i = 0; i <= 4; i++) {
    const y = 84 - i * 18;
    marks.push(stroke(line([left, y], [width - 6, y]), '#b9b2a3', 0.4));
    marks.push({
      kind: 'text',
      text: String(i * 10),
      x: left - 2,
      y: y + 1.6,
      font: 'Helvetica',
      size: 4.6,
      color: '#6b655a',
      align: 'right',
    });
  }
  let value = 18 + random.next() * 16;
  const trend: [number, number][] = [];
  for (let i = 0; i < bars; i++) {
    // Subtracting 0.36 rather than 0.5 makes the walk lean upwards: a draw of 0.5 adds 2.24. The
    // limit of 66 keeps the highest bar's top at 18 and its trend point, 8 above, at 10, both on
    // the page.
    value = Math.min(66, Math.max(10, value + (random.next() - 0.36) * 16));
    const x = left + i * step + step * 0.18;
    marks.push(shape(rect(x, 84 - value, step * 0.64, value), i === bars - 1 ? light.warm : light.cool));
    trend.push([x + step * 0.32, 76 - value]);
    marks.push({
      kind: 'text',
      text: String(i + 1),
      x: x + step * 0.32,
      y: 91,
      font: 'Helvetica',
      size: 4.6,
      color: '#6b655a',
      align: 'center',
    });
  }
  // The trend goes in after the bars, otherwise a taller neighbour could hide part of the line.
  return [
    ...marks,
    stroke(line(...trend), light.dark, 1.1),
    ...trend.map(([x, y]) => shape(circle(x, y, 1.4), light.dark)),
  ];
};

export const books: Scene = (random, width) => {
  const colors = ['#dd5f36', '#2d7f8f', '#e9b44c', '#39335f', '#6aa37d', '#f2e3c9', '#b5495b', '#8fb3a5'];
  const marks: Mark[] = [fade(rect(0, 0, width, 100), ['#5b3a2a', '#7a4f38'], 0, 100)];
  // These are the top edges of the boards. They lie 32 apart, and a book is less than 27 high, so
  // it stays below the board above and that board's shadow, 4.4 deep together.
  for (const shelf of [31, 63, 95]) {
    // The loop has no step of its own: both the gap and the book must move x on, or it would not
    // end.
    for (let x = 2; x < width - 4; ) {
      const thick = 2.6 + random.next() * 4;
      const height = 18 + random.next() * 9;
      if (random.next() < 0.08) {
        x += 7;
        continue;
      }
      marks.push(shape(rect(x, shelf - height, thick, height), random.pick(colors)));
      marks.push(shape(rect(x + 0.5, shelf - height + 4, thick - 1, 1.2), '#ffffff', 0.6));
      x += thick + 0.3;
    }
    marks.push(shape(rect(0, shelf, width, 2.4), '#a8744e'), shape(rect(0, shelf + 2.4, width, 2), '#000000', 0.2));
  }
  return marks;
};

export const plate: Scene = (random, width) => {
  const x = width * 0.5;
  const food = random.pick([
    ['#e39a3b', '#f0c05a'],
    ['#c9553a', '#e58a5a'],
    ['#8fae54', '#c5d37e'],
  ]);
  // Stripes 6 wide and 12 apart run both ways. Where two cross, a white of 0.35 over another
  // covers about 0.58, which gives the checked pattern its brightest squares.
  const cloth: Mark[] = [];
  for (let at = 0; at < width; at += 12) cloth.push(shape(rect(at, 0, 6, 100), '#ffffff', 0.35));
  for (let at = 0; at < 100; at += 12) cloth.push(shape(rect(0, at, width, 6), '#ffffff', 0.35));
  return [
    shape(rect(0, 0, width, 100), random.pick(['#d98a6a', '#8fb3b5', '#c9b273'])),
    ...cloth,
    shape(circle(x + 1.5, 53, 39), '#000000', 0.15),
    shape(circle(x, 50, 39), '#fdfaf2'),
    shape(circle(x, 50, 29), '#ebe3d3'),
    shape(circle(x, 50, 27), food[0] ?? '#e39a3b'),
    ...Array.from({ length: 16 }, () => {
      // Angle and distance keep the pieces round the centre. At most 21 out with a radius of up to
      // 4.6, they reach 25.6 and stay inside the food's circle of 27.
      const angle = random.next() * 6.28;
      const r = random.next() * 21;
      return shape(
        circle(x + Math.cos(angle) * r, 50 + Math.sin(angle) * r, 2 + random.next() * 2.6),
        random.pick([food[1] ?? '#f0c05a', '#f7ead0', '#d8432f']),
      );
    }),
    ...Array.from({ length: 9 }, () => {
      const at = x + (random.next() - 0.5) * 36;
      const y = 50 + (random.next() - 0.5) * 36;
      return shape(`M${at} ${y}q4 -5 8 0q-4 5 -8 0z`, '#3f7d4b');
    }),
    stroke(line([x - 52, 26], [x - 52, 82]), '#f4f1ea', 2.6),
    ...[-3, 0, 3].map((dx) => stroke(line([x - 52 + dx, 16], [x - 52 + dx, 32]), '#f4f1ea', 1.3)),
    stroke(line([x + 52, 46], [x + 52, 82]), '#f4f1ea', 2.6),
    shape(circle(x + 52, 30, 5.5, 10), '#f4f1ea'),
  ];
};

export const lab: Scene = (random, width) => {
  const light = pickLight(random);
  const colors = [light.warm, light.cool, '#e9b44c', '#6aa37d', '#b5495b'];
  return [
    fade(rect(0, 0, width, 100), [light.land[0], light.pale], 0, 90),
    shape(rect(0, 26, width, 1.6), '#ffffff'),
    ...along(random, width, 14, (x) => shape(bar(x, 12, 6, 14.5), random.pick(colors), 0.55)),
    shape(rect(0, 84, width, 16), '#f7f2e8'),
    shape(rect(0, 84, width, 2), light.land[2]),
    ...along(random, width - 16, 30, (x) => {
      const color = random.pick(colors);
      // The outline stands on the table at 84. Halfway down the slope, at 69, its left side is
      // near x + 3.5, which is why the liquid starts at x + 3.4 and then follows the same slope
      // and base.
      const body = `M${x + 8} 44v14l-9 22q-1 4 3 4h22q4 0 3 -4l-9 -22v-14z`;
      return random.next() < 0.6
        ? [
            shape(body, '#ffffff', 0.65),
            shape(`M${x + 3.4} 69h19.2l4.4 11q1 4 -3 4h-22q-4 0 -3 -4z`, color),
            shape(rect(x + 6, 42, 14, 2.6), '#ffffff'),
            shape(circle(x + 11, 76, 1.5) + circle(x + 16, 72, 1.1), '#ffffff', 0.8),
          ]
        : [
            shape(bar(x + 2, 50, 7, 34), '#ffffff', 0.7),
            shape(bar(x + 2, 62, 7, 22), color),
            shape(bar(x + 14, 50, 7, 34), '#ffffff', 0.7),
            shape(bar(x + 14, 70, 7, 14), random.pick(colors)),
          ];
    }),
  ];
};

export const birds: Scene = (random, width) => {
  const light = pickLight(random);
  // The pole's crossbars lie at 43 and 61 and are 2 thick, so the wires run through their middle.
  const wires = [44, 62];
  return [
    ...sky(random, width, light, 90),
    ridge(random, width, 84, 5, light.land[0]),
    ridge(random, width, 93, 3, light.land[2]),
    shape(
      rect(width * 0.12, 34, 2.6, 66) + rect(width * 0.12 - 8, 43, 19, 2) + rect(width * 0.12 - 8, 61, 19, 2),
      light.dark,
    ),
    ...wires.flatMap((y) => [
      stroke(`M0 ${y}Q${width * 0.5} ${y + 7} ${width} ${y}`, light.dark, 0.6),
      ...along(random, width, 19, (x) => {
        // Gives the wire's height at x, so that the bird sits on it. The control point hangs 7
        // lower, which makes the factor 14 and the lowest point y + 3.5, halfway across.
        const sag = y + 14 * (x / width) * (1 - x / width);
        return [
          shape(
            `M${x - 7} ${sag + 1}q3 -10 9 -9a3.4 3.4 0 0 1 6 1l3 1.4l-3 .8q-1 7 -7 7z`,
            random.pick([light.dark, light.dark, light.warm]),
          ),
          shape(circle(x + 5, sag - 7.4, 0.6), '#ffffff'),
        ];
      }),
    ]),
    ...along(random, width, 26, (x) => {
      const y = 8 + random.next() * 22;
      return stroke(`M${x} ${y}q3 -4 6 0q3 -4 6 0`, light.dark, 0.9);
    }),
  ];
};

export const dog: Scene = (random, width) => {
  const light = pickLight(random);
  const [fur, ear] = random.pick<[string, string]>([
    ['#c98f5a', '#7d4f2e'],
    ['#efe2cc', '#a8744e'],
    ['#5b5048', '#2e2824'],
  ]);
  const x = width * 0.5;
  // Body, head, ears and muzzle go in before the face. The two ears mirror each other around x,
  // but the glints in the eyes are both shifted 0.8 to the right, as if lit from one side.
  return [
    fade(rect(0, 0, width, 100), [light.sky[1], light.pale], 0, 100),
    shape(circle(x, 50, 46), light.land[0], 0.55),
    shape(`M${x - 26} 102q-2 -34 26 -34t26 34z`, fur),
    shape(circle(x, 46, 23, 25), fur),
    shape(`M${x - 18} 28q-16 4 -13 30q3 10 11 3q1 -20 8 -30z`, ear),
    shape(`M${x + 18} 28q16 4 13 30q-3 10 -11 3q-1 -20 -8 -30z`, ear),
    shape(circle(x, 58, 12, 10), '#f7ecd9'),
    stroke(circle(x - 9, 43, 4) + circle(x + 9, 43, 4), '#ffffff', 1.4, 0.8),
    shape(circle(x - 9, 43, 2.6) + circle(x + 9, 43, 2.6), '#221c18'),
    shape(circle(x - 8.2, 42.2, 0.8) + circle(x + 9.8, 42.2, 0.8), '#ffffff'),
    shape(circle(x, 53, 4, 3), '#221c18'),
    stroke(`M${x} 56v4q-4 4 -7 1M${x} 60q4 4 7 1`, '#221c18', 1),
    shape(rect(x - 17, 74, 34, 4.5), light.warm),
    shape(circle(x, 80, 3), '#f2c14e'),
  ];
};

export const cat: Scene = (random, width) => {
  const light = pickLight(random);
  const fur = random.pick(['#e39a54', '#6f6a72', '#f1e6d6', '#2f2b33']);
  const x = width * 0.5;
  // The ears come before the head, whose circle hides their lower corners. A fourth number makes a
  // circle an ellipse: the pupils, 1 by 3.4, become slits in eyes of 3.4 by 4.
  return [
    fade(rect(0, 0, width, 100), [light.land[0], light.pale], 0, 100),
    shape(rect(0, 84, width, 16), '#a8744e'),
    shape(`M${x - 20} 86q-4 -36 20 -38t20 38z`, fur),
    shape(polygon([x - 18, 42], [x - 17, 14], [x - 3, 27]) + polygon([x + 18, 42], [x + 17, 14], [x + 3, 27]), fur),
    shape(circle(x, 40, 19, 17), fur),
    shape(circle(x - 7.5, 38, 3.4, 4) + circle(x + 7.5, 38, 3.4, 4), '#d9e27a'),
    shape(circle(x - 7.5, 38, 1, 3.4) + circle(x + 7.5, 38, 1, 3.4), '#1c1a18'),
    shape(polygon([x - 2.4, 45], [x + 2.4, 45], [x, 48]), '#e58a8a'),
    stroke(
      `M${x - 8} 47l-16 -2M${x - 8} 49l-16 3M${x + 8} 47l16 -2M${x + 8} 49l16 3M${x} 48q-2 4 -5 2M${x} 48q2 4 5 2`,
      '#ffffff',
      0.6,
    ),
    stroke(`M${x + 17} 82q22 2 18 -18`, fur, 6),
    shape(`M${x - 46} 66h14l-2 18h-10z`, light.warm),
    stroke(`M${x - 46} 70q-7 1 -5 7q2 3 6 2`, light.warm, 1.8),
  ];
};

export const chess: Scene = (random, width) => {
  const light = pickLight(random);
  const marks: Mark[] = [fade(rect(0, 0, width, 100), [light.dark, light.land[2]], 0, 70)];
  const vanish = width * 0.5;
  // Column lines meet at the vanishing point, at height 20. A column is 20 * 40 / 60 = 13.3 wide
  // at y 60 and 26.7 at y 100, so squares grow towards the viewer.
  const at = (column: number, y: number): [number, number] => [vanish + (column * 20 * (y - 20)) / 60, y];
  [60, 66, 74, 85, 100].forEach((y, row, rows) => {
    const next = rows[row + 1];
    // Five edges make four rows of squares; the last edge has nothing below it.
    if (next === undefined) return;
    for (let column = -8; column < 8; column++) {
      marks.push(
        shape(
          polygon(at(column, y), at(column + 1, y), at(column + 1, next), at(column, next)),
          (column + row) % 2 ? '#f2e3c9' : '#8d5a3c',
        ),
      );
    }
  });
  // The measures are shares of size, counted up from ground. The head reaches 0.84 of it, so size
  // 40 on ground 72 has its top at 38.4.
  const piece = (x: number, ground: number, size: number, fill: string): Mark[] => [
    shape(circle(x, ground, size * 0.2, size * 0.05), '#000000', 0.25),
    shape(
      `M${x - size * 0.18} ${ground}q${size * 0.12} -${size * 0.2} ${size * 0.1} -${size * 0.6}h${size * 0.16}q-${size * 0.02} ${size * 0.4} ${size * 0.1} ${size * 0.6}z`,
      fill,
    ),
    shape(circle(x, ground - size * 0.7, size * 0.14), fill),
    shape(rect(x - size * 0.13, ground - size * 0.58, size * 0.26, size * 0.05), fill),
  ];
  return [
    ...marks,
    ...along(random, width, 26, (x) => piece(x, 72, 40, '#2b2320')),
    ...along(random, width, 34, (x) => piece(x, 94, 58, '#fbf3e2')),
  ];
};
