export const isElement = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** The value of a key of a configuration document's object; undefined when there is no such object or key. */
export function member(element: unknown, key: string): unknown {
  if (!isElement(element) || !Object.hasOwn(element, key)) return undefined;
  return (element as Readonly<Record<string, unknown>>)[key];
}
