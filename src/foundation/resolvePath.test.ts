/*
 * Pins down where the default applies: an empty value with path still left gives it, a missing
 * last member gives undefined.
 */
import { resolvePath } from './resolvePath';

test.each([
  [{ general: { timeout: 0 } }, 'general.timeout', 0],
  [{ a: {} }, 'a.b', undefined],
  [{ a: null }, 'a.b', 'default'],
  [{ a: '' }, 'a.b.c', 'default'],
  [{ list: [{ name: 'x' }] }, 'list.0.name', 'x'],
  [{ a: {} }, 'a.constructor', undefined],
  [undefined, 'a', 'default'],
  [{ a: 1 }, undefined, undefined],
])('%j at %s is %j', (object, path, expected) => {
  expect(resolvePath(object, path, 'default')).toBe(expected);
});
