import { isObject } from '@/foundation/deepMerge';
import type { Members } from './recordText';
import type { Slice } from './storedFields';

type Change = (value: unknown) => unknown;

/** The list with its items changed; itself when none is, so that it isn't written anew. */
const each =
  (change: Change): Change =>
  (list) => {
    if (!Array.isArray(list)) return list;
    const changed = list.map(change);
    return changed.some((item, index) => item !== list[index]) ? changed : list;
  };

const member =
  (name: string, change: Change): Change =>
  (value) => {
    if (!isObject(value) || !Object.hasOwn(value, name)) return value;
    const changed = change(value[name]);
    return changed === value[name] ? value : { ...value, [name]: changed };
  };

const asText: Change = (id) => (typeof id === 'number' ? String(id) : id);
const episode = member('guid', asText);

/** Earlier versions kept ids that are made of digits as numbers. */
const podcasts: Record<string, Change> = {
  playedEpisodes: each(asText),
  loadedEpisodes: each(asText),
  currentEpisode: episode,
  feeds: (feeds) =>
    Object.keys(isObject(feeds) ? feeds : {}).reduce(
      (changed, name) => member(name, member('episodes', each(episode)))(changed),
      feeds,
    ),
};

const changes: Partial<Record<Slice, Record<string, Change>>> = { podcasts };

/** What an earlier version has stored, in the form that the app uses now. */
export const renewForm = (slice: Slice, stored: Members): Members =>
  Object.entries(changes[slice] ?? {}).reduce<Members>(
    (members, [name, change]) => member(name, change)(members) as Members,
    stored,
  );
