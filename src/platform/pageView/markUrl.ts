import { documents } from '../documents';

/** What to load for a mark that is named by its path below the documents folder: "/static/link.png". */
export const markUrl = (icon?: string): string | undefined =>
  icon ? documents.toUrl(documents.root + icon.replace(/^\//, '')) : undefined;
