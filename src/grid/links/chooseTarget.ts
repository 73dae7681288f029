/*
 * Turns a link's configuration into one target that followLink can act on. The order of the checks
 * is the order of precedence, and the kind of cell limits what counts.
 */
import type { LinkConfig } from '@/config/formats/cells/linkCell';
import { validateHttpUrl } from '@/foundation/httpUrl';
import type { PageQuery } from '../gridParts';

export type LinkCell = 'link' | 'loginButton' | 'linkList';

export type LinkTarget =
  | { kind: 'web'; url: string }
  | { kind: 'screen'; name: string }
  | { kind: 'editions' | 'calendar' | 'calendarRange' }
  | { kind: 'page'; query: PageQuery };

/** The first target that a link names and its cell knows. */
function findTarget(link: LinkConfig, cell: LinkCell): LinkTarget | undefined {
  const { destUrl, navigateTo } = link;
  if (destUrl && (cell === 'link' ? /^https?:\/\//i.test(destUrl) : validateHttpUrl(destUrl))) {
    return { kind: 'web', url: destUrl };
  }
  if (navigateTo) return { kind: 'screen', name: navigateTo };
  if (cell === 'linkList') return undefined;
  if (link.navigateToEditionList) return { kind: 'editions' };
  if (link.navigateToCalendar) return { kind: 'calendar' };
  if (link.navigateToDuration) return { kind: 'calendarRange' };
  // Both parts must be filled; an empty regex gives no target.
  const { field, regex } = link.jumpToPageQuery ?? {};
  return field && regex ? { kind: 'page', query: { field, regex } } : undefined;
}

/** Where a press leads; undefined for a link that shows nothing or leads nowhere. */
export const chooseTarget = (link: LinkConfig, cell: LinkCell): LinkTarget | undefined =>
  link.text || link.imageUrl ? findTarget(link, cell) : undefined;
