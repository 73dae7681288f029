/*
 * Checks how a cell and its templates merge, and that a missing template comes back as a problem
 * instead of being thrown.
 */
import type { GridCellConfig } from '@/config/formats/cells/cell';
import { expandCell } from './expandCell';

const templates = [
  { name: 'card', values: { padding: 8 }, aspects: [{ name: 'dense', values: { padding: 2 } }] },
  { name: 'shelf', values: { config: { columns: 2 }, cells: [{ contentType: 'empty' }] } },
];
const cell = (keys: object) => ({ contentType: 'text', ...keys }) as GridCellConfig;

beforeAll(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

it('merges the templates of the cell and leaves the cells inside to themselves', () => {
  // The aspect `dense` is switched on, so its padding of 2 beats the 8 of the template.
  expect(expandCell(cell({ template: 'card' }), templates, ['dense']).config).toMatchObject({ padding: 2 });
  // This template does not exist, yet no problem may arise: inner cells have to come through
  // unexpanded.
  const inner = [cell({ template: 'missing' })];
  const shelf = { template: 'shelf', config: { rows: 1, cells: inner }, cells: inner };
  const { config } = expandCell(cell(shelf), templates, []);
  expect(config).toEqual({ contentType: 'text', config: { columns: 2, rows: 1, cells: inner }, cells: inner });
  // A cell without cells of its own takes the one from the template.
  expect(expandCell(cell({ template: 'shelf' }), templates, []).config?.cells).toHaveLength(1);
});

it('names a template that is missing', () => {
  expect(expandCell(cell({ template: 'x' }), templates, [])).toEqual({
    problem: 'Template x not found in LayoutConfig!',
  });
});
