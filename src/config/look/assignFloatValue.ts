import { isElement } from './element';

/**
 * Sets a style property from a number that may also be written as a text ("12px" gives 12). Unreadable values leave the
 * property unset and warn the publisher's developers on the console; with `silentForObjects` an object is no mistake.
 */
export function assignFloatValue<Property extends string>(
  value: unknown,
  style: { [name in Property]?: unknown },
  property: Property,
  silentForObjects: boolean,
  element: unknown,
): void {
  if (value === undefined) return;
  if (value === null || isElement(value)) {
    if (silentForObjects) return;
    console.warn(
      `assignFloatValue(): found wrong object "${JSON.stringify(value)}" for element "${property}", config: ${JSON.stringify(element)}`,
    );
    return;
  }
  const number = Number.parseFloat(String(value));
  if (Number.isNaN(number)) {
    console.warn(
      `assignFloatValue(): wrong value "${value}" for element "${property}", config: ${JSON.stringify(element)}`,
    );
    return;
  }
  style[property] = number;
}
