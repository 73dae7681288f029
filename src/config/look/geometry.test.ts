/*
 * Checks the cell measures of a grid page and the choice of header margins for a frame. Both parts
 * use plain sizes, so the expected numbers can be worked out by hand from the shared frame and
 * page.
 */
import { getBreakData } from './getBreakData';
import { updateGrid } from './updateGrid';

const frame = { width: 1000, height: 800 };
const page = { columns: 4, rows: 4, gridSpacing: { columns: 10, rows: 10 } };

describe('updateGrid', () => {
  // Three gaps of 10 leave 970 of the width for four columns, 242.5 each, and 770 of the height
  // for four rows, 192.5 each. A cell at row 4 with 2 rows ends after six rows and five gaps: 6 *
  // 192.5 + 50 = 1205.
  it.each([
    ['cells below the frame', page, [{ y: 4, rows: 2 }], 242.5, 192.5, 1205, true],
    ['a greatest width', { ...page, maxWidth: 600 }, [{ y: 4, rows: 2 }], 142.5, 192.5, 1205, true],
    ['cells that fit', { ...page, cells: [{ y: 0, rows: 4 }] }, undefined, 242.5, 192.5, 800, false],
    ['no cells', page, undefined, 242.5, 192.5, 0, true],
    ['a cell without rows as 0 high', page, [{ y: 3 }], 242.5, 192.5, 597.5, false],
  ])('measures %s', (_name, config, cells, columnWidth, rowHeight, height, enabled) => {
    expect(updateGrid(frame, config, cells)).toEqual({
      enabled,
      height,
      columnWidth,
      rowHeight,
      viewWidth: 1000,
      viewHeight: 800,
    });
  });

  it('prefers the spacing handed in and subtracts the padding', () => {
    // Padding counts on both sides: (1000 - 40 - 3 * 20) / 4 = 225. The height of 182.5 is (800 -
    // 40 - 3 * 10) / 4, so the page's row spacing of 10 applies beside the 0 handed in.
    const grid = updateGrid(frame, { ...page, padding: 20 }, [], { columns: 20, rows: 0 });
    expect(grid).toMatchObject({ columnWidth: 225, rowHeight: 182.5 });
  });

  it.each([
    [frame, { ...page, rows: 0 }],
    [{ width: 0, height: 800 }, page],
    [frame, undefined],
  ])('has no result without room or grid %#', (size, config) => {
    expect(updateGrid(size, config)).toBeUndefined();
  });
});

describe('getBreakData', () => {
  const small = { size: { width: 320, height: 480 }, margin: { horizontal: 4 } };
  const large = { size: { width: 1000, height: 700 }, margin: { left: 7 }, headerButtons: { margin: { right: 0 } } };
  // Out of order on purpose of the lookup's own sorting: the result must not depend on the order
  // of the list.
  const breaks = [large, small, { size: { width: 600, height: 800 } }];

  it('takes the highest break below the frame', () => {
    expect(getBreakData(breaks, { width: 1024, height: 768 }, 5)).toEqual({
      marginLeft: 7,
      marginRight: 0,
      buttonStyle: { marginLeft: 5, marginRight: 0 },
      breakpoint: large,
    });
    // The other two breaks are wider than 400, which leaves the small one, and its horizontal
    // margin serves both sides.
    expect(getBreakData(breaks, { width: 400, height: 700 }, 5)).toMatchObject({ marginLeft: 4, marginRight: 4 });
  });

  it('gives the defaults where no break fits or the list is missing or broken', () => {
    const none = {
      marginLeft: 0,
      marginRight: 0,
      buttonStyle: { marginLeft: 5, marginRight: 5 },
      breakpoint: undefined,
    };
    const log = { warn: jest.fn() };
    // A sound list in which nothing fits is an ordinary result and is not warned of.
    expect(getBreakData(breaks, { width: 300, height: 400 }, 5, log)).toEqual(none);
    expect(log.warn).not.toHaveBeenCalled();
    expect(getBreakData(undefined, frame, 5, log)).toEqual(none);
    expect(log.warn).toHaveBeenLastCalledWith('getBreak empty.');
    // Entries without a size reject the list with the second warning.
    expect(getBreakData(JSON.parse('[{}, {}]'), frame, 5, log)).toEqual(none);
    expect(log.warn).toHaveBeenCalledTimes(2);
  });
});
