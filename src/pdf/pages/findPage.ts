/*
 * Resolves a query of a field and a regular expression to the first page with a matching area, as
 * a target to jump to. Answers are kept per page list and per query, so a search runs again only
 * when the selector hands out another list.
 */
import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { member } from '@/config/look/element';
import { applog } from '@/foundation/log/applog';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import type { PageQuery } from '@/grid/gridParts';
import type { JumpTarget } from '@/navigation/routes';
import type { RootState } from '@/store/types';
import { jumpTarget } from './jumpTarget';
import { createReadingPages } from './readingPages';

const log = applog.extend('findPage');
const selectPages = createReadingPages();
/** Links ask after every change in the store. */
const found = new WeakMap<PageEntry[], Map<string, JumpTarget | undefined>>();

function search(pages: PageEntry[], { field, regex }: PageQuery): JumpTarget | undefined {
  try {
    const pattern = new RegExp(regex);
    const fits = (box: PageBox) => pattern.test(String(member(box, field) ?? ''));
    const page = pages.find(({ boxlist }) => boxlist?.some(fits));
    return page && jumpTarget(page);
  } catch (error) {
    log.warn('a link has no valid expression: ', error);
    return undefined;
  }
}

/** The first page of the issue on show with an area that the query describes. */
export function findPage(state: RootState, query: PageQuery): JumpTarget | undefined {
  const edition = selectCurrentEdition(state);
  // The selector goes on giving its last list when the store has no pages for the edition, so the
  // store itself is asked first.
  if (!edition || !state.readingData.data[edition.uuid]?.pages) return undefined;
  const pages = selectPages(state, edition);
  if (!pages) return undefined;
  const places = found.get(pages) ?? new Map<string, JumpTarget | undefined>();
  found.set(pages, places);
  const key = `${query.field} ${query.regex}`;
  // A query without a match is kept as undefined, so `has` decides here: `get` alone would search
  // again each time.
  if (!places.has(key)) places.set(key, search(pages, query));
  return places.get(key);
}
