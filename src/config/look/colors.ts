/*
 * Resolves colours of the configuration to texts that a view can draw. A colour may be a text, a
 * reference such as `%brand%` to an entry of the custom colours, or an object with a value per
 * scheme. `resolve` does the shared lookup; `getColorNoCheck` returns its text as it is, while
 * `getColorFromConfig` also tests the form and falls back with a warning. The element readers at
 * the end pass one key of an element to the checked variant.
 */
import { applog } from '@/foundation/log/applog';
import { isElement, member } from './element';

const log = applog.extend('Utils');

/** What the device reports may also be nothing. */
export type ColorScheme = 'dark' | 'light' | 'no-preference' | undefined;

export type CustomColorEntry = { name?: string; color?: unknown };
/** The configuration's `customColors`, to which colours refer by a name between percent signs. */
export type CustomColors = readonly CustomColorEntry[] | null | undefined;

/**
 * More than two characters, since `%%` would hold no name.
 */
const isReference = (text: string) => text.length > 2 && text.startsWith('%') && text.endsWith('%');

/**
 * The first entry of a name wins; later ones are ignored.
 */
const findEntry = (customColors: readonly CustomColorEntry[], reference: string) =>
  customColors.find((entry) => member(entry, 'name') === reference.slice(1, -1));

/**
 * Without a preference the light value stands in if there is no value of that name. The last `??
 * undefined` turns a stored null into undefined, the one value that callers test for.
 */
const ofScheme = (colors: object, scheme: ColorScheme) =>
  scheme && (member(colors, scheme) ?? (scheme === 'no-preference' ? member(colors, 'light') : undefined) ?? undefined);

/**
 * Follows a single step: an entry whose colour is itself a reference yields that reference as
 * text.
 */
function getCustomColor(customColors: CustomColors, text: unknown, scheme: ColorScheme): unknown {
  if (!Array.isArray(customColors) || typeof text !== 'string' || !isReference(text)) return undefined;
  const color = member(findEntry(customColors, text), 'color');
  return isElement(color) ? ofScheme(color, scheme) : color;
}

/**
 * An empty fallback counts as none.
 */
const orTransparent = (fallback?: string) => fallback || 'transparent';

function resolve(customColors: CustomColors, color: unknown, scheme: ColorScheme, fallback?: string): unknown {
  if (color === undefined || color === null) return orTransparent(fallback);
  // A reference that finds nothing stays as written, so the checked variant can name it in its
  // warning.
  if (typeof color === 'string') return getCustomColor(customColors, color, scheme) || color;
  if (typeof color !== 'object') {
    log.warn(`getColorFromConfig, unknown type of color: ${typeof color}`);
    return orTransparent(fallback);
  }
  const value = ofScheme(color, scheme);
  // A scheme value may be a reference too: `{ dark: '%plain%' }` gives the colour of `plain`.
  return value === undefined ? orTransparent(fallback) : getCustomColor(customColors, value, scheme) || value;
}

/**
 * Takes hex values of 3, 4, 6 or 8 digits, rgb and hsl forms, and any run of letters, so a
 * misspelt colour name passes as well.
 */
const colorText = /^(#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})|(rgb|hsl)a?\([\d\s.,%/+-]+(deg)?[\d\s.,%/+-]*\)|[a-z]+)$/i;

const isColorText = (value: unknown): value is string => typeof value === 'string' && colorText.test(value.trim());

/** The colour for the scheme. A reference to a missing entry comes back as it stands. */
export function getColorNoCheck(
  customColors: CustomColors,
  color: unknown,
  scheme: ColorScheme,
  fallback?: string,
): string {
  const resolved = resolve(customColors, color, scheme, fallback);
  return typeof resolved === 'string' ? resolved : orTransparent(fallback);
}

/** The colour for the scheme, or the fallback for whatever a view could not draw. */
export function getColorFromConfig(
  customColors: CustomColors,
  color: unknown,
  scheme: ColorScheme,
  fallback?: string,
): string {
  const resolved = resolve(customColors, color, scheme, fallback);
  if (isColorText(resolved)) return resolved;
  // An object is left when a scheme value is itself an object. It is opened once more with the
  // same scheme, and a text found there is returned without the form test.
  const inner = isElement(resolved) ? ofScheme(resolved, scheme) : undefined;
  if (typeof inner === 'string') return inner;
  log.warn(`getColorFromConfig, unknown color found: ${JSON.stringify(resolved, null, 2)}`);
  return orTransparent(fallback);
}

export function getConfigColor(
  customColors: CustomColors,
  element: unknown,
  scheme: ColorScheme,
  fallback?: string,
): string {
  // Only a warning: a plain text colour still resolves without a scheme, whereas an object ends at
  // the fallback.
  if (!scheme) log.warn(`getConfigColor(): scheme is undefined: ${JSON.stringify(element)}`);
  return getColorFromConfig(customColors, member(element, 'color'), scheme, fallback);
}

export function getConfigBackgroundColor(
  customColors: CustomColors,
  element: unknown,
  scheme: ColorScheme,
  fallback?: string,
): string {
  if (!scheme) log.warn('getConfigBackgroundColor(): scheme is undefined.');
  return getColorFromConfig(customColors, member(element, 'backgroundColor'), scheme, fallback);
}

/**
 * Two absent values count as equal.
 */
const differs = (color: object) => member(color, 'dark') !== member(color, 'light');

/** Whether a colour differs between dark and light. */
export function checkDarkEnabled(customColors: CustomColors, color: unknown): boolean {
  if (isElement(color)) return differs(color);
  // With nothing to compare, the answer is that the schemes may differ.
  if (typeof color !== 'string') return true;
  if (!Array.isArray(customColors) || !isReference(color)) return false;
  const entryColor = member(findEntry(customColors, color), 'color');
  if (typeof entryColor === 'string') return false;
  return isElement(entryColor) ? differs(entryColor) : true;
}
