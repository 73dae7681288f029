import { isObject } from './deepMerge';
import { inTurns, type Steps } from './nextTurn';

/**
 * The document with the parts of an earlier one in place of equal ones; an equal document is the earlier one itself.
 * Views compare by identity: what has not changed must not redraw them.
 */
export const keepEqualParts = <Document>(document: Document, earlier: unknown): Promise<Document> =>
  inTurns((isTurnOver) => keepParts(document, earlier, isTurnOver)) as Promise<Document>;

function* keepParts(value: unknown, earlier: unknown, isTurnOver: () => boolean): Steps<unknown> {
  if (isTurnOver()) yield;
  if (Array.isArray(value) && Array.isArray(earlier)) {
    let isSame = value.length === earlier.length;
    const items: unknown[] = [];
    for (const [index, item] of value.entries()) {
      items.push(typeof item === 'object' ? yield* keepParts(item, earlier[index], isTurnOver) : item);
      isSame &&= Object.is(items[index], earlier[index]);
    }
    return isSame ? earlier : items;
  }
  if (isObject(value) && isObject(earlier)) {
    const names = Object.keys(value);
    let isSame = names.length === Object.keys(earlier).length;
    const members: typeof value = {};
    for (const name of names) {
      const member = value[name];
      members[name] = typeof member === 'object' ? yield* keepParts(member, earlier[name], isTurnOver) : member;
      isSame &&= Object.hasOwn(earlier, name) && Object.is(members[name], earlier[name]);
    }
    return isSame ? earlier : members;
  }
  return value;
}
