/*
 * Checks how cells with spans are laid into columns, by writing tables as short strings and
 * comparing the result as strings.
 */
import { placeCells } from './placeCells';

/** Each row as a line of cells: a letter for each column, "." where none begins, "_" behind what goes on below. */
function draw(rows: string[]): string[] {
  // "b19" is read character by character: name b, 1 column, 9 rows. Spans are thus single digits,
  // and a missing one is 1.
  const cells = rows.map((row) =>
    row
      .split(' ')
      .filter(Boolean)
      .map(([name = '', columns = 1, rowCount = 1]) => ({ name, columns: Number(columns), rows: Number(rowCount) })),
  );
  return placeCells(cells).map((places) =>
    places
      .map(({ cell, columns, isContinued, goesOn }) => {
        const name = cell && !isContinued ? cell.name : '.';
        // A place repeats its letter for each column it takes, so "a9" above two cells comes out
        // as "aa".
        return name.repeat(columns) + (goesOn ? '_' : '');
      })
      .join(' '),
  );
}

test.each<[string, string[], string[]]>([
  ['without spans', ['a b', 'c d'], ['a b', 'c d']],
  ['with a heading over two columns', ['a b2', 'c d e'], ['a bb', 'c d e']],
  ['with a name beside two rows', ['a12 b', 'c', 'd e'], ['a_ b', '. c', 'd e']],
  ['with a heading as wide as can be', ['a9', 'b c'], ['aa', 'b c']],
  ['with a cell that reaches below the last row', ['a b19'], ['a b']],
  ['with a short row', ['a b c', 'd'], ['a b c', 'd ..']],
])('a table %s', (_case, rows, expected) => {
  expect(draw(rows)).toEqual(expected);
});
