import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';
import type { PoolIssue } from './editionPool';

/** An issue together with what the papers say of its edition. */
export type FilteredEditionEntry = IssuedEdition & Omit<EditionDefinition, 'name'>;

/** An edition that is no longer configured has only its id for a name. */
export const toEntry = (
  { pubday, edition }: PoolIssue,
  definition: EditionDefinition | undefined,
): FilteredEditionEntry => ({
  ...edition,
  ...definition,
  name: definition?.name ?? edition.id,
  publicationDay: pubday,
});

export type ArchiveRow = {
  /** Place of the row's first issue among all. */
  start: number;
  issues: PoolIssue[];
};

export const cutIntoRows = (issues: readonly PoolIssue[], count: number): ArchiveRow[] =>
  Array.from({ length: Math.ceil(issues.length / count) }, (_, row) => ({
    start: row * count,
    issues: issues.slice(row * count, (row + 1) * count),
  }));
