import type { IssuedEdition } from './records/edition';
import type { PageEntry } from './records/page';

/** What names an issue on the device and on the server. */
export type Issue = Pick<IssuedEdition, 'name' | 'publicationDay'>;

/** The issue that a page lies with: its own when it is bound into another one, else the one that is `open`. */
export const issueOf = ({ edition, pubday }: Pick<PageEntry, 'edition' | 'pubday'>, open: Issue): Issue => ({
  name: edition || open.name,
  publicationDay: pubday || open.publicationDay,
});
