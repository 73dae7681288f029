/*
 * Turns supplements from two places in the state into list items of one shape: papers such as
 * magazines and brochures from the paper configuration, and the supplements of a single issue from
 * the fCMS data. The selector tries the papers first and the issue second, and it fetches nothing
 * itself. Filters apply to the papers alone. An empty list says that there are none, while
 * undefined leaves the question open for a cell that is not tied to fCMS.
 */
import { selectConfig } from '@/config/accessors/configValue';
import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import { member } from '@/config/look/element';
import type { SupplementEntry, SupplementItem } from '@/foundation/records/supplement';
import type { RootState } from '@/store/types';
import { asText } from '../asText';

/** The supplements of an issue. */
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
      channel: 'Online',
      paper: 'Supplements',
      tenant,
      type: 'S',
      previewMedium,
      pagesUrl,
    }));

/**
 * An entry must meet every condition. One that lacks its attribute or its value is passed over,
 * and the comparison is strict, so the text "5" does not match the number 5.
 */
type Filters = SupplementsCellConfig['filter'];

/**
 * Entries come as unknown data, so members are looked up by key. The cast satisfies the compiler
 * and checks nothing at run time.
 */
const textAt = (entry: unknown, key: string): string | undefined =>
  asText(member(entry, key) as string | number | undefined);

/** The magazines or brochures that the server lists with its editions, as far as they meet all conditions. */
export const prepareFcmsPaperItems = (entries: unknown[], filters: Filters = []): SupplementItem[] =>
  entries
    .filter((entry) =>
      filters.every(({ attribute, value }) => !attribute || !value || member(entry, attribute) === value),
    )
    .map((entry) => {
      // The same text serves as id, uuid and name, and it is empty when the entry has no id.
      const id = textAt(entry, 'id') ?? '';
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

/** They have come with the lists of editions and issues. */
export function selectSupplements(
  state: RootState,
  { type, filter, interface: source }: SupplementsCellConfig,
): SupplementItem[] | undefined {
  // The new names are the type words of the cell configuration, so the object in the next
  // statement can be indexed by type: "magazin" finds the supplements, "prospect" the prospects.
  const { supplements: magazin, prospects: prospect } = state.paperConfig;
  const ofPaper = type && { magazin, prospect }[type];
  // The length is tested before filtering. If papers exist but none meets the conditions, the
  // result is an empty list and not the supplements of the issue.
  if (ofPaper?.length) return prepareFcmsPaperItems(ofPaper, filter);
  // A cell that wants fCMS papers of a certain type ends here, as the supplements of an issue
  // would be the wrong kind. From another source it goes on to them.
  if (source === 'fcms' && type) return [];
  const { publicationDay } = state.session;
  const ofIssues = state.fcmsReducer.supplements?.[state.settingsReducer.mainEdition?.name ?? ''];
  // An entry for the edition without supplements on this day gives an empty list, not undefined.
  if (publicationDay && ofIssues) return prepareFcmsIssueItems(ofIssues, publicationDay, selectConfig(state, 'tenant'));
  // An edition without any supplements has no entry.
  return source === 'fcms' ? [] : undefined;
}
