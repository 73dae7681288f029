import { PUBDAY_FORMAT } from '@/foundation/days';
import type { EditionInfo, IssuedEdition, PubdayEntry } from '@/foundation/records/edition';

const indexes = new WeakMap<readonly PubdayEntry[], Map<string, PubdayEntry | undefined>>();
const completed = new WeakMap<EditionInfo, IssuedEdition>();

/**
 * The edition with this id on a day, with its name and day filled in. A shorter text such as "2024-05" takes the oldest
 * day that begins with it. Asked again, it gives the same object.
 */
export function getEditionInfo(
  publicationList: readonly PubdayEntry[] | undefined,
  id: string | undefined,
  pubday: string | undefined,
): IssuedEdition | undefined {
  if (!publicationList || !id || !pubday) return undefined;
  const info = findDay(publicationList, pubday)?.edition?.find((edition) => edition.id === id);
  return info && complete(info, pubday);
}

function findDay(publicationList: readonly PubdayEntry[], pubday: string): PubdayEntry | undefined {
  let index = indexes.get(publicationList);
  if (!index) {
    index = new Map<string, PubdayEntry | undefined>(publicationList.map((day) => [day.pubday, day]));
    indexes.set(publicationList, index);
  }
  // Only a shorter text can stand for another day; a whole day needs no search through the years.
  if (pubday.length < PUBDAY_FORMAT.length && !index.has(pubday)) {
    index.set(
      pubday,
      publicationList.findLast((day) => day.pubday.startsWith(pubday)),
    );
  }
  return index.get(pubday);
}

function complete(info: EditionInfo, publicationDay: string): IssuedEdition {
  const known = completed.get(info);
  if (known?.publicationDay === publicationDay) return known;
  const issued = { ...info, publicationDay, name: info.name || info.id };
  completed.set(info, issued);
  return issued;
}
