/*
 * Turns a parsed supplement feed into the supplement records of one edition. An entry is kept when
 * one of its issue ids equals the edition's name or shortcut; its links then supply the address,
 * the preview picture and the id. Elements are read through asList, so one link and several are
 * handled by the same loop.
 */
import { asList, type OneOrMany } from '@/backends/asList';
import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { SupplementItem } from '@/foundation/records/supplement';
import { feedPart, feedText } from '../feedText';

const listAt = (element: unknown, ...path: string[]) =>
  asList(feedPart(element, ...path) as OneOrMany<unknown> | undefined);

const CATALOG = 'catalogId=';

/**
 * Without a catalogue number in an alternate link the id stays '0', so several such entries share
 * it.
 */
function readComintoLinks(entry: unknown) {
  const found: { previewMedium?: string; url?: string; id: string } = { id: '0' };
  for (const link of listAt(entry, 'link')) {
    const href = feedText(link, 'attribute', 'href');
    const rel = feedText(link, 'attribute', 'rel');
    if (rel === 'enclosure') found.previewMedium = href;
    if (rel !== 'alternate') continue;
    found.url = href;
    const at = href?.indexOf(CATALOG) ?? -1;
    // Everything behind the marker becomes the id, further parameters included:
    // '?catalogId=77&lang=de' gives '77&lang=de'.
    if (href && at > 0) found.id = href.slice(at + CATALOG.length);
  }
  return found;
}

/** The entries of a supplement feed that belong to the edition. */
export function readComintoSupplements(content: unknown, edition: EditionDefinition): SupplementItem[] {
  // An empty shortcut must go, because an issue without an id is read as '' and would match it.
  const names = [edition.name, edition.shortcut].filter(Boolean);
  return listAt(content, 'feed', 'entry').flatMap((entry): SupplementItem[] => {
    const issues = listAt(entry, 'Issues', 'Issue').map((issue) => feedText(issue, 'id') ?? '');
    if (!issues.some((id) => names.includes(id))) return [];
    const { id, previewMedium, url } = readComintoLinks(entry);
    return [
      {
        id,
        uuid: id,
        previewUuid: id,
        title: feedText(entry, 'title'),
        publicationDay: dayjs(feedText(entry, 'published')).format(PUBDAY_FORMAT),
        name: id,
        channel: 'Online',
        paper: edition.paper,
        tenant: edition.tenant,
        type: 'S',
        previewMedium,
        url,
      },
    ];
  });
}
