/*
 * Draws pictures made mainly of text: puzzles, a league table, weather forecasts and dated
 * pennants. The scenes begin with a background and push further marks in painting order, placing
 * text by computed columns and rows so that the layout adapts to the width while the height stays
 * at 100. Numbers are random but bound by rules that keep them believable, such as a valid grid or
 * falling points.
 */
import { circle, line, type Mark, polygon, rect } from '../marks';
import { bar, fade, type Scene, shape, stroke } from './parts';

/** Nine rows of a solved sudoku, shuffled in ways that keep it valid; about half of the digits are shown. */
export const sudoku: Scene = (random, width) => {
  // The grid is a square with a margin of 4, limited by the height on wide pages: width 140 gives
  // a size of 92 and a left edge at 24.
  const size = Math.min(width, 100) - 8;
  const cell = size / 9;
  const left = (width - size) / 2;
  // Draws one key per value before sorting, so the comparisons stay consistent and the number of
  // random calls is the length of the list.
  const shuffle = (list: number[]) =>
    list
      .map((value) => ({ value, key: random.next() }))
      .sort((a, b) => a.key - b.key)
      .map(({ value }) => value);
  const digits = shuffle([1, 2, 3, 4, 5, 6, 7, 8, 9]);
  const order = () => shuffle([0, 1, 2]).flatMap((band) => shuffle([0, 1, 2]).map((row) => band * 3 + row));
  const [rows, columns] = [order(), order()];
  const marks: Mark[] = [shape(rect(0, 0, width, 100), '#f6f1e6'), shape(rect(left, 4, size, size), '#ffffff')];
  rows.forEach((row, y) => {
    columns.forEach((column, x) => {
      if (random.next() > 0.42) return;
      // Lines of a band are shifted by 3 against one another and the next band by 1 more, so no
      // digit repeats in a row, column or box. Row 4 and column 5 give 12 + 1 + 5 = 18, and 18 % 9
      // picks digits[0].
      const digit = digits[(row * 3 + Math.floor(row / 3) + column) % 9];
      marks.push({
        kind: 'text',
        text: String(digit),
        x: left + (x + 0.5) * cell,
        y: 4 + (y + 0.72) * cell,
        font: 'Helvetica',
        size: cell * 0.62,
        color: '#1c1c1c',
        align: 'center',
      });
    });
  });
  for (let i = 0; i <= 9; i++) {
    const thick = i % 3 ? 0.25 : 0.9;
    marks.push(
      stroke(
        line([left + i * cell, 4], [left + i * cell, 4 + size]) +
          line([left, 4 + i * cell], [left + size, 4 + i * cell]),
        '#1c1c1c',
        thick,
      ),
    );
  }
  return marks;
};

/**
 * Ten rows, 9.2 apart from 10.5, end at 93.3, so another word would fall off the page. Words may
 * have at most 12 letters, the smallest number of columns.
 */
const hidden = ['LEUCHTTURM', 'STORCH', 'BAHNHOF', 'KUCHEN', 'REGEN', 'WINDRAD', 'FROSCH', 'MARKT', 'BRÜCKE', 'ANKER'];

/** Letters in which ten words lie hidden, one in each row. */
export const letters: Scene = (random, width) => {
  const columns = Math.max(12, Math.floor(width / 8.8));
  const cell = Math.min((width - 8) / columns, 9.2);
  const left = (width - columns * cell) / 2;
  const marks: Mark[] = [shape(rect(0, 0, width, 100), '#f6f1e6')];
  const alphabet = 'ABDEEFGHIKLMNOPRSTU';
  hidden.forEach((word, y) => {
    const start = random.int(0, columns - word.length);
    for (let x = 0; x < columns; x++) {
      // Outside the word the index is negative or too large and yields undefined, so a random
      // filler takes its place. The alphabet holds E twice, which makes it twice as likely.
      const letter = word[x - start] ?? alphabet[random.int(0, alphabet.length - 1)] ?? 'E';
      marks.push({
        kind: 'text',
        text: letter,
        x: left + (x + 0.5) * cell,
        y: 10.5 + y * 9.2,
        font: 'Helvetica',
        size: 5.6,
        color: '#1c1c1c',
        align: 'center',
      });
    }
  });
  return marks;
};

const clubs = [
  'SV Birkenfurt',
  'TuS Wellhafen',
  'FC Oberlauen',
  'Eintracht Moosrade',
  'SG Querndorf',
  'Blau-Weiß Sandvoort',
  'TSV Hochmoos',
  'VfR Steinlohe',
  'SC Tannwies',
  'Germania Felsenau',
];

export const league: Scene = (random, width) => {
  const marks: Mark[] = [shape(rect(0, 0, width, 100), '#f4efe4'), shape(rect(0, 0, width, 9), '#2f6165')];
  const cells = (y: number, values: string[], color: string, bold: boolean) => {
    // Rank and club are measured from the left edge and the numbers from the right, so extra width
    // opens up between them.
    const places: [number, 'left' | 'right'][] = [
      [7, 'right'],
      [11, 'left'],
      [width - 46, 'right'],
      [width - 25, 'right'],
      [width - 4, 'right'],
    ];
    values.forEach((text, i) => {
      const [x, align] = places[i] ?? [0, 'left'];
      marks.push({ kind: 'text', text, x, y, font: bold ? 'Helvetica-Bold' : 'Helvetica', size: 4.5, color, align });
    });
  };
  cells(6.2, ['', 'Talliga', 'Spiele', 'Tore', 'Punkte'], '#ffffff', true);
  const played = random.int(8, 26);
  // With 8 or more games, 2 * played + 8 stays within three points a game: 8 games allow 24, and
  // the leader starts at 24 or less.
  let points = played * 2 + random.int(2, 8);
  clubs
    .map((club) => ({ club, key: random.next() }))
    .sort((a, b) => a.key - b.key)
    .forEach(({ club }, i) => {
      if (i % 2) marks.push(shape(rect(0, 9 + i * 9.1, width, 9.1), '#e6decd'));
      const scored = played + random.int(0, 20) + (9 - i) * 2;
      cells(
        15.2 + i * 9.1,
        [String(i + 1), club, String(played), `${scored}:${played + i * 3}`, String(points)],
        '#1c1c1c',
        i === 0,
      );
      // Lowered after the row is written, so points fall down the table; once they reach the floor
      // of 3, clubs can be level.
      points = Math.max(3, points - random.int(1, 5));
    });
  return marks;
};

type Season = { low: number; high: number; skies: ('sun' | 'cloud' | 'rain' | 'snow')[] };

function forecast({ low, high, skies }: Season): Scene {
  return (random, width) => {
    const marks: Mark[] = [fade(rect(0, 0, width, 100), ['#3f86a0', '#a9d0d3'], 0, 100)];
    // A day gets about 34 units: width 100 shows two days and width 170 five, which is as many as
    // there are labels.
    const days = Math.max(2, Math.min(5, Math.floor(width / 34)));
    const step = width / days;
    for (let i = 0; i < days; i++) {
      const x = (i + 0.5) * step;
      const sky = random.pick(skies);
      const top = random.int(low, high);
      const text = (value: string, y: number, size: number) =>
        marks.push({
          kind: 'text',
          text: value,
          x,
          y,
          font: 'Helvetica-Bold',
          size,
          color: '#ffffff',
          align: 'center',
        });
      if (i) marks.push(stroke(line([i * step, 12], [i * step, 88]), '#ffffff', 0.4, 0.6));
      text(['Heute', 'Morgen', 'Übermorgen', 'In 3 Tagen', 'In 4 Tagen'][i] ?? '', 18, 5);
      // The disc is drawn for a clouded sky too, smaller and 5 to the left, and the cloud then
      // covers part of it.
      marks.push(shape(circle(x - (sky === 'sun' ? 0 : 5), 42, sky === 'sun' ? 12 : 8), '#ffd65a'));
      if (sky !== 'sun')
        marks.push(shape(bar(x - 13, 42, 27, 12) + circle(x - 3, 42, 7) + circle(x + 5, 44, 5.5), '#ffffff'));
      for (const dx of sky === 'rain' || sky === 'snow' ? [-8, -1, 6] : []) {
        marks.push(
          sky === 'rain'
            ? stroke(line([x + dx + 2, 57], [x + dx, 63]), '#e8f6fa', 1.3)
            : shape(circle(x + dx + 1, 60, 1.5), '#ffffff'),
        );
      }
      text(`${top}°`.replace('-', '–'), 80, 12);
      text(`nachts ${top - random.int(5, 9)}°`.replace('-', '–'), 90, 4.6);
    }
    return marks;
  };
}

export const winterweather = forecast({ low: -3, high: 6, skies: ['cloud', 'snow', 'sun', 'rain'] });
export const mildweather = forecast({ low: 9, high: 17, skies: ['cloud', 'sun', 'rain'] });
export const summerweather = forecast({ low: 20, high: 29, skies: ['sun', 'sun', 'cloud'] });

/** A pennant with the days of the week, for the calendar of events. */
export const pennants: Scene = (random, width) => {
  const colors = ['#dd5f36', '#2d7f8f', '#e9b44c', '#6aa37d', '#b5495b', '#39335f'];
  const marks: Mark[] = [fade(rect(0, 0, width, 100), ['#fdebcd', '#f7d9b0'], 0, 100)];
  const count = Math.max(3, Math.floor(width / 30));
  const step = width / count;
  marks.push(stroke(`M0 14Q${width / 2} 30 ${width} 14`, '#6b4a2e', 0.9));
  for (let i = 0; i < count; i++) {
    const x = (i + 0.5) * step;
    // Follows the cord's curve. Its control point lies 16 below the ends, and twice that gives the
    // factor 32, so the middle hangs at 14 + 32 * 0.25 = 22. Change the cord and this line
    // together.
    const y = 14 + 32 * (x / width) * (1 - x / width);
    marks.push(
      shape(
        polygon([x - 11, y], [x + 11, y], [x + 11, y + 48], [x, y + 38], [x - 11, y + 48]),
        colors[(i + random.int(0, 1)) % 6] ?? '#dd5f36',
      ),
    );
    marks.push({
      kind: 'text',
      text: String(random.int(1, 28)),
      x,
      y: y + 26,
      font: 'Times-Bold',
      size: 15,
      color: '#ffffff',
      align: 'center',
    });
  }
  return marks;
};
