/*
 * Checks how colours of the configuration resolve for a scheme, and when a warning goes with the
 * result. The unchecked lookup hands unresolved references back in silence, while the checked one
 * replaces them by the fallback and warns. All cases share one table of custom colours and one
 * mocked logger, whose calls are cleared before each test.
 */
import { applog } from '@/foundation/log/applog';
import {
  checkDarkEnabled,
  getColorFromConfig,
  getColorNoCheck,
  getConfigBackgroundColor,
  getConfigColor,
} from './colors';

// Every `extend` call gives the same logger, so the `warn` taken below is the one that the colour
// functions call.
jest.mock('@/foundation/log/applog', () => {
  const logger = { warn: jest.fn() };
  return { applog: { extend: () => logger } };
});
const warn = jest.mocked(applog.extend('').warn);
beforeEach(() => warn.mockClear());

/**
 * The name `brand` stands twice to show that the first entry wins, and `chain` points to another
 * reference to show that only one step is followed.
 */
const customColors = [
  { name: 'plain', color: '#c00' },
  { name: 'brand', color: { light: '#fff', dark: '#000' } },
  { name: 'brand', color: '#123456' },
  { name: 'same', color: { light: '#000', dark: '#000' } },
  { name: 'chain', color: '%plain%' },
];
const both = { light: '#fff', dark: '#000' };

describe('getColorNoCheck', () => {
  // Columns are the colour, the scheme, the fallback and the result. `%%` has two characters and
  // so holds no name, which makes it an ordinary text.
  it.each([
    ['no colour', undefined, 'dark', undefined, 'transparent'],
    ['null and an empty fallback', null, 'dark', '', 'transparent'],
    ['a colour as it stands', 'red', 'dark', '#111', 'red'],
    ['a reference to a plain colour', '%plain%', undefined, undefined, '#c00'],
    ['the first entry of a name, dark', '%brand%', 'dark', undefined, '#000'],
    ['the first entry of a name, light', '%brand%', 'light', undefined, '#fff'],
    ['light where the device has no preference', '%brand%', 'no-preference', undefined, '#fff'],
    ['a text too short for a reference', '%%', 'dark', undefined, '%%'],
    ['a reference to a missing entry', '%missing%', 'dark', '#111', '%missing%'],
    ['only one step of references', '%chain%', 'dark', undefined, '%plain%'],
    ['a missing scheme value', { light: '#fff' }, 'dark', '#111', '#111'],
    ['references inside a scheme value', { dark: '%plain%' }, 'dark', undefined, '#c00'],
    ['the no-preference value', { ...both, 'no-preference': '#888' }, 'no-preference', undefined, '#888'],
    ['scheme colours without a scheme', both, undefined, '#111', '#111'],
  ] as const)('resolves %s', (_name, color, scheme, fallback, expected) => {
    expect(getColorNoCheck(customColors, color, scheme, fallback)).toBe(expected);
    expect(warn).not.toHaveBeenCalled();
  });

  it('warns of a colour that is neither text nor object', () => {
    expect(getColorNoCheck(customColors, 5, 'dark', '#111')).toBe('#111');
    expect(warn).toHaveBeenCalledWith('getColorFromConfig, unknown type of color: number');
  });
});

describe('getColorFromConfig', () => {
  it.each(['#abc', '#AABBCC', '#aabbccdd', 'rgba(52, 52, 52, 0.7)', 'transparent', 'lightgray'])(
    'accepts %s',
    (color) => {
      expect(getColorFromConfig(undefined, color, 'dark', '#111')).toBe(color);
      expect(warn).not.toHaveBeenCalled();
    },
  );

  // `#12` has two digits, where 3, 4, 6 or 8 are accepted. In the last case dark leads to `{
  // light: '#fff' }`, which has no dark value in turn.
  it.each([
    ['an unresolved reference', '%missing%'],
    ['a broken hex value', '#12'],
    ['nested colours without a value', { dark: { light: '#fff' } }],
  ])('falls back for %s and warns', (_name, color) => {
    expect(getColorFromConfig(customColors, color, 'dark', '#111')).toBe('#111');
    expect(warn).toHaveBeenCalledTimes(1);
  });

  it('takes a nested scheme value', () => {
    // The first step gives `both`, the second its dark value.
    expect(getColorFromConfig(customColors, { dark: both }, 'dark')).toBe('#000');
  });
});

it('reads the colours of an element and warns without a scheme', () => {
  const element = { color: both, backgroundColor: '%brand%' };
  expect(getConfigColor(customColors, element, 'light')).toBe('#fff');
  expect(getConfigBackgroundColor(customColors, element, 'dark')).toBe('#000');
  // Without an element there is no colour, and the fallback is used without a warning.
  expect(getConfigColor(customColors, undefined, 'dark', 'gray')).toBe('gray');
  expect(warn).not.toHaveBeenCalled();
  // The missing scheme is warned of, then no scheme value can be chosen, which leaves the
  // fallback.
  expect(getConfigColor(customColors, { color: both }, undefined, 'gray')).toBe('gray');
  expect(warn).toHaveBeenCalledWith(`getConfigColor(): scheme is undefined: ${JSON.stringify({ color: both })}`);
});

// False needs proof that both schemes look alike: a plain text, a list that is absent, or equal
// values. A missing entry or no colour at all counts as different.
it.each([
  [customColors, '#fff', false],
  [customColors, '%plain%', false],
  [customColors, '%same%', false],
  [customColors, '%brand%', true],
  [customColors, '%missing%', true],
  [undefined, '%brand%', false],
  [customColors, both, true],
  [customColors, { dark: '#000', light: '#000' }, false],
  [customColors, undefined, true],
])('checkDarkEnabled %#', (colors, color, expected) => {
  expect(checkDarkEnabled(colors, color)).toBe(expected);
});
