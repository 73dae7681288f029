/*
 * Checks the arithmetic of layoutTile with two configs, one with a bare title and one with insets
 * on every block.
 */
import { layoutTile } from './layoutTile';

const title = { fontSize: 14, lines: 2, color: '#000' };

// Two lines of 14 at 1.3 take 36.4 of the 200 and leave 163.6, which times 4/3 is 218.13. Without
// a container the margin is 15.
it('gives the picture what the texts leave', () => {
  const { thumb, width, marginRight } = layoutTile(200, 4 / 3, { title });
  expect(thumb.height).toBeCloseTo(163.6);
  expect(width).toBeCloseTo(218.13, 1);
  expect(marginRight).toBe(15);
});

// The date row is 10 times 1.3 plus twice 2, so 17; the title row is 36.4 plus 6, so 42.4.
it('takes every inset into account', () => {
  const item = {
    title: { ...title, padding: { top: 6, horizontal: 4 } },
    publication: { fontSize: 10, color: '#000', padding: 2 },
    container: { space: 8, padding: { vertical: 5 } },
  };
  const { thumb, width, marginRight, dateHeight, titleHeight } = layoutTile(200, 1, item);
  expect(thumb.height).toBeCloseTo(200 - 36.4 - 6 - 13 - 4 - 10);
  expect(width).toBeCloseTo(thumb.width + 8);
  expect([marginRight, dateHeight, titleHeight]).toEqual([8, 17, 42.4]);
});
