import { member } from '@/config/look/element';

/** The text of a configured element, "" when it has none. */
export function textOf(element: unknown, key = 'text'): string {
  const text = member(element, key);
  return typeof text === 'string' || typeof text === 'number' ? String(text) : '';
}
