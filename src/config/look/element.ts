/** An object of a configuration document. Its keys and values are whatever the publisher wrote. */
export type ConfigElement = object | null | undefined;

export const isElement = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** The value of a key, undefined for a missing element or key. */
export function member(element: unknown, key: string): unknown {
  if (!isElement(element) || !Object.hasOwn(element, key)) return undefined;
  return (element as Readonly<Record<string, unknown>>)[key];
}
