/*
 * Checks sizeCover row by row, each naming a layout, the area, the measures that differ from the
 * defaults, and the expected box.
 */
import { sizeCover } from './coverBox';

type Measures = Parameters<typeof sizeCover>[0];
type Case = [Measures['layout'], [number, number], Partial<Measures>, ReturnType<typeof sizeCover>];

const box = (width: number, height: number, margin: number, imageHeight: number) => ({
  ...{ width, height, margin, imageHeight },
});

it.each<Case>([
  ['single', [400, 300], {}, box(200, 300, 100, 300)],
  ['single', [150, 300], {}, box(150, 225, 0, 225)],
  ['horizontal', [0, 300], { heightFraction: 0.5 }, box(400, 300, 0, 600)],
  ['grid', [200, 150], {}, box(100, 300, 0, 150)],
  ['grid', [200, 0], { heightFraction: 0.5, shadowRadius: 4 }, box(196, 147, 0, 294)],
  ['fullWidth', [304, 0], { sizeRel: 1.5, shadowRadius: 4, heightFraction: 0.5 }, box(300, 450, 0, 450)],
  // A cover that has no height leaves room for what stands in for it.
  ['fullWidth', [300, 0], { sizeRel: 0 }, box(300, 300, 0, 0)],
])('%s in %j with %j', (layout, [width, height], change, expected) => {
  // The row's changes are spread last and win over the defaults. For the first row, 300 / 1.5
  // gives a width of 200, which leaves 400 - 200 = 200, or a margin of 100 on both sides.
  const measures = { layout, area: { width, height }, sizeRel: 1.5, shadowRadius: 0, heightFraction: 1, ...change };
  expect(sizeCover(measures)).toEqual(expected);
});
