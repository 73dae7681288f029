/** How many columns and rows a cell takes. */
type Spans = { columns: number; rows: number };

type Place<Cell> = {
  /** None behind the last cell of a short row. */
  cell: Cell | undefined;
  columns: number;
  /** The cell comes from the row above. */
  isContinued: boolean;
  /** It reaches into the next row. */
  goesOn: boolean;
};

/** The cells of a table in its columns. Where no cell begins there is no column, however far the cells may reach. */
export function placeCells<Cell extends Spans>(rows: Cell[][]): Place<Cell>[][] {
  const grid: Cell[][] = rows.map(() => []);
  rows.forEach((cells, first) => {
    let left = 0;
    for (const cell of cells) {
      while (grid[first]?.[left]) left++;
      for (const line of grid.slice(first, first + cell.rows)) {
        for (let column = left; column < left + cell.columns && !line[column]; column++) line[column] = cell;
      }
    }
  });
  const width = Math.max(0, ...grid.map((line) => line.length));
  const columns = Array.from({ length: width }, (_, column) => column).filter((column) =>
    grid.some((line) => line[column] && line[column] !== line[column - 1]),
  );
  return grid.map((line, row) => {
    const places: Place<Cell>[] = [];
    for (const column of columns) {
      const cell = line[column];
      const last = places.at(-1);
      if (last && last.cell === cell) last.columns++;
      else {
        const isIn = (other: Cell[] | undefined) => cell !== undefined && other?.[column] === cell;
        places.push({ cell, columns: 1, isContinued: isIn(grid[row - 1]), goesOn: isIn(grid[row + 1]) });
      }
    }
    return places;
  });
}
