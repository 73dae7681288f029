/*
 * Holds the path lists of documentLists against the schemas of the formats. listsOf walks a schema
 * and collects the paths of lists with object or string entries; both sides are sorted and must be
 * equal, so a surplus path fails the test as a missing one does.
 */
import type { TSchema } from '@sinclair/typebox';
import * as messages from '@/config/formats/messages';
import * as config from '@/config/formats/remoteConfig';
import type { FormatDescription } from '@/config/formats/schema';
import { configLists, messagesLists } from './documentLists';

/** The paths of all lists of a format, by the kind of their entries. */
function listsOf({ schema, subschemas }: FormatDescription) {
  const known = new Map(subschemas.map(({ name, data }) => [name, data]));
  const found = { records: new Set<string>(), texts: new Set<string>() };
  const walk = (node: TSchema, path: string, open: string[]): void => {
    if (node.$ref) {
      const target = known.get(node.$ref);
      // A reference already open on the way down is not followed again, or a schema that contains
      // itself would never end. Each branch has its own copy, so siblings may walk the same
      // subschema.
      if (target && !open.includes(node.$ref)) walk(target, path, [...open, node.$ref]);
    } else if (node.items) {
      const { type } = known.get(node.items.$ref) ?? node.items;
      if (type === 'object') found.records.add(path);
      if (type === 'string') found.texts.add(path);
      // The brackets mark the step into an entry: from tabbar.tabs the walk goes on as
      // tabbar.tabs[] and finds tabbar.tabs[].breaks.
      walk(node.items, `${path}[]`, open);
    }
    for (const part of [...(node.anyOf ?? []), ...(node.allOf ?? [])]) walk(part, path, open);
    for (const [name, member] of Object.entries<TSchema>(node.properties ?? {})) {
      if (name !== '@include') walk(member, path ? `${path}.${name}` : name, open);
    }
  };
  walk(schema, '', []);
  return { records: [...found.records].sort(), texts: [...found.texts].sort() };
}

it.each([
  ['the configuration', config, configLists],
  ['the messages', messages, messagesLists],
])('all lists of %s are looked through', (_name, { getSchema }, { records, texts }) => {
  expect({ records: records.toSorted(), texts: texts.toSorted() }).toEqual(listsOf(getSchema()));
});
