import { isElement, member } from '@/config/look/element';

/** What stands at a path of a parsed feed. */
export const feedPart = (element: unknown, ...path: string[]): unknown => path.reduce(member, element);

/** The text at a path of a parsed feed. An element with attributes holds its text beside them. */
export function feedText(element: unknown, ...path: string[]): string | undefined {
  const value = feedPart(element, ...path);
  const text = isElement(value) ? member(value, '#text') : value;
  return typeof text === 'string' ? text : undefined;
}
