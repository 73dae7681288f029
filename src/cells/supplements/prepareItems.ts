/*
 * Turns the answers of several supplement sources into one shape of record, so that the cells need
 * not know where an item came from. Feed documents are walked by path, while fCMS entries are
 * filtered and mapped directly. Entries that do not qualify are dropped, and the rest keep their
 * order. The address of the pages stays in a field that depends on the source: pages, url or
 * pagesUrl.
 */
import { asList, type OneOrMany } from '@/backends/asList';
import { asText } from '@/backends/asText';
import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import { member } from '@/config/look/element';
import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { SupplementEntry, SupplementItem } from '@/foundation/records/supplement';
import { feedPart, feedText } from '../feedText';

const CHANNEL = 'Online';

/**
 * Lets callers loop over a path whether the document holds one element there or several.
 */
const listAt = (element: unknown, ...path: string[]) =>
  asList(feedPart(element, ...path) as OneOrMany<unknown> | undefined);

/**
 * Also takes undefined, so an attribute that is absent can be passed on untested.
 */
type Resolve = (address: string | undefined) => string | undefined;

/** The supplements in the document of the maker's server; none without a cover. */
export function readZarnSupplements(content: unknown, resolve: Resolve): SupplementItem[] {
  return listAt(content, 'supplements', 'supplement').flatMap((element): SupplementItem[] => {
    // Only the first preview is used.
    const [preview] = listAt(element, 'preview');
    // An empty list makes flatMap leave the element out.
    if (preview === undefined) return [];
    // Reads an attribute of the supplement itself, not of its preview. The day is cut to ten
    // characters below: '2027-01-15T06:00' becomes '2027-01-15'.
    const text = (name: string) => feedText(element, 'attribute', name);
    // A missing id becomes an empty text, since the record needs one. The item's id gets a '0'
    // appended, so '12' gives '120', while uuid stays '12'.
    const id = text('id') ?? '';
    return [
      {
        id: `${id}0`,
        uuid: id,
        previewUuid: feedText(preview, 'attribute', 'uuid'),
        title: text('longEdition'),
        publicationDay: text('publicationDay')?.slice(0, 10),
        name: text('edition') ?? '',
        channel: CHANNEL,
        paper: text('title'),
        tenant: text('tenant'),
        type: text('type'),
        previewMedium: resolve(feedText(preview, 'attribute', 'previewMedium')),
        pages: resolve(feedText(element, 'pages', 'attribute', 'href')),
      },
    ];
  });
}

const CATALOG = 'catalogId=';

/**
 * Gathers cover, address and id from the links of one entry. Where several links have the same
 * rel, a later one replaces the cover or address of an earlier one.
 */
function readComintoLinks(entry: unknown) {
  const found: { previewMedium?: string; url?: string; id: string } = { id: '0' };
  for (const link of listAt(entry, 'link')) {
    const href = feedText(link, 'attribute', 'href');
    const rel = feedText(link, 'attribute', 'rel');
    if (rel === 'enclosure') found.previewMedium = href;
    // Enclosures are done by now; only an alternate link can carry the address and the id.
    if (rel !== 'alternate') continue;
    found.url = href;
    // Without an address the position is -1, and the id stays '0'.
    const at = href?.indexOf(CATALOG) ?? -1;
    // The id is all that follows the marker: an address ending in 'catalogId=815' gives '815'.
    if (href && at > 0) found.id = href.slice(at + CATALOG.length);
  }
  return found;
}

/** The entries of a supplement feed that belong to the edition. */
export function readComintoSupplements(content: unknown, edition: EditionDefinition): SupplementItem[] {
  // Empty names must go, because an issue without an id is read as '' below and would otherwise
  // match them.
  const names = [edition.name, edition.shortcut].filter(Boolean);
  return listAt(content, 'feed', 'entry').flatMap((entry): SupplementItem[] => {
    const issues = listAt(entry, 'Issues', 'Issue').map((issue) => feedText(issue, 'id') ?? '');
    // One matching issue is enough. An entry without issues belongs to no edition and is dropped.
    if (!issues.some((id) => names.includes(id))) return [];
    // This one id also serves as uuid, previewUuid and name of the item.
    const { id, previewMedium, url } = readComintoLinks(entry);
    return [
      {
        id,
        uuid: id,
        previewUuid: id,
        title: feedText(entry, 'title'),
        publicationDay: dayjs(feedText(entry, 'published')).format(PUBDAY_FORMAT),
        name: id,
        channel: CHANNEL,
        paper: edition.paper,
        tenant: edition.tenant,
        type: 'S',
        previewMedium,
        url,
      },
    ];
  });
}

/** The supplements of an fCMS issue. */
export const prepareFcmsIssueItems = (
  entries: SupplementEntry[],
  pubday: string,
  tenant: string | undefined,
): SupplementItem[] =>
  entries
    .filter((entry) => entry.pubday === pubday)
    .map(({ uuid, name, suppubday, previewUuid, previewMedium, pagesUrl }) => ({
      id: uuid,
      uuid,
      previewUuid,
      title: name || 'unknown',
      publicationDay: suppubday,
      name: String(uuid),
      channel: CHANNEL,
      paper: 'Supplements',
      tenant,
      type: 'S',
      previewMedium,
      pagesUrl,
    }));

/**
 * All conditions must hold, and values are compared strictly, without conversion. A condition
 * without attribute or value lets every entry pass, as does an empty list.
 */
type Filters = SupplementsCellConfig['filter'];

/**
 * The cast narrows an unknown member to what asText accepts; it checks nothing at run time.
 */
const textAt = (entry: unknown, key: string): string | undefined =>
  asText(member(entry, key) as string | number | undefined);

/** The magazines or brochures that an fCMS server lists with its editions, as far as they meet all conditions. */
export const prepareFcmsPaperItems = (entries: unknown[], filters: Filters = []): SupplementItem[] =>
  entries
    .filter((entry) =>
      filters.every(({ attribute, value }) => !attribute || !value || member(entry, attribute) === value),
    )
    .map((entry) => {
      // Falls back to an empty text, as id, uuid and name must not be undefined.
      const id = textAt(entry, 'id') ?? '';
      // A nested record that supplies both the id and the address of the preview.
      const picture = member(entry, 'previewPicture');
      return {
        id,
        uuid: id,
        previewUuid: textAt(picture, 'id'),
        title: textAt(entry, 'name'),
        publicationDay: textAt(entry, 'publicationDay'),
        name: id,
        paper: 'supplement',
        previewMedium: textAt(picture, 'url'),
        pagesUrl: textAt(entry, 'mainUrl'),
        permission: textAt(entry, 'permission'),
      };
    });
