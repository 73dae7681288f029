/*
 * Pins down how templates are merged into cells and how an aspect is applied to a whole document.
 * The shared templates refer to each other by name, so that precedence shows in the values left
 * over: the cell beats its template, and a template beats those it pulls in.
 */
import { expandCellConfig, modifyJsonByAspect } from './templates';

/**
 * Both 'base' and 'more' set a size, and 'frame' lists 'base' first, so a cell that uses 'frame'
 * ends up with size 1.
 */
const templates = [
  {
    name: 'frame',
    values: { padding: { top: 1, left: 2 }, color: 'black', templates: ['base', 'more'] },
    aspects: [
      { name: 'D', values: { color: 'dark' } },
      { name: 'W', values: { padding: { top: 9 } } },
    ],
  },
  { name: 'base', values: { color: 'white', size: 1 } },
  { name: 'more', values: { size: 2, bold: true } },
];

// With D, W and X active, X is unknown to 'frame' and W is the last one found. D is then ignored
// altogether, which is why the colour stays black and isn't 'dark'.
test.each([
  [
    'own values win at every level',
    { template: 'frame', padding: { top: 5 } },
    [],
    { padding: { top: 5, left: 2 }, color: 'black', size: 1, bold: true },
  ],
  ['a plain value stays', { template: 'frame', padding: 7 }, [], { padding: 7, color: 'black', size: 1, bold: true }],
  [
    'the last active aspect decides',
    { template: 'frame' },
    ['D', 'W', 'X'],
    { padding: { top: 9, left: 2 }, color: 'black', size: 1, bold: true },
  ],
  ['template beats templates', { template: 'base', templates: ['more'] }, [], { color: 'white', size: 1 }],
  ['several templates, the first wins', { templates: ['more', 'base'] }, [], { color: 'white', size: 2, bold: true }],
  [
    'inner cells',
    { cells: [{ template: 'base' }, 3], config: { template: 'more' } },
    [],
    { cells: [{ color: 'white', size: 1 }, 3], config: { size: 2, bold: true } },
  ],
])('%s', (_name, cell, aspects, expected) => {
  expect(expandCellConfig(cell, templates, aspects)).toEqual(expected);
});

test('a missing template fails, a missing template list does not', () => {
  expect(() => expandCellConfig({ template: 'x' }, templates)).toThrow('Template x not found in LayoutConfig!');
  // Without any list the name can't be looked up, so the cell comes back with its template key
  // still in place.
  expect(expandCellConfig({ template: 'x' }, undefined)).toEqual({ template: 'x' });
});

// The second case never repeats a template within one cell. It is caught because the depth count
// carries on into inner cells.
test.each([
  ['directly', [{ name: 'a', values: { template: 'a' } }]],
  [
    'through an inner cell',
    [
      { name: 'a', values: { one: { template: 'b' } } },
      { name: 'b', values: { two: [{ template: 'a' }] } },
    ],
  ],
])('a template that leads back to itself %s is reported', (_name, circular) => {
  expect(() => expandCellConfig({ template: 'a' }, circular)).toThrow('leads back to itself');
});

// The values of the aspect hold an aspect of the same name themselves, which must be applied too.
// The 'other' aspect is dropped without effect, so the size stays 1.
test('an aspect wins in the whole document and leaves no aspects behind', () => {
  const document = {
    color: 'red',
    frame: { top: 1, left: 1 },
    aspects: [
      { name: 'dark', values: { frame: { top: 2 }, list: [{ aspects: [{ name: 'dark', values: { x: 1 } }] }] } },
    ],
    items: [{ size: 1, aspects: [{ name: 'other', values: { size: 2 } }] }],
  };
  // Kept as text, so that a change at any depth of the input would show at the end.
  const before = JSON.stringify(document);
  expect(modifyJsonByAspect(document, 'dark')).toEqual({
    color: 'red',
    frame: { top: 2, left: 1 },
    list: [{ x: 1 }],
    items: [{ size: 1 }],
  });
  expect(JSON.stringify(document)).toBe(before);
});
