import { type Issue, issueOf } from '@/foundation/issueOf';
import { getPdfPathWithId, getPreviewMediumFolder, getPreviewMediumFromPathWithId } from '@/foundation/paths';
import type { PageEntry } from '@/foundation/records/page';

/** The PDF or the picture that the reader shows of a page. */
export function getPageFile(edition: Issue, page: PageEntry): string {
  const { name, publicationDay } = issueOf(page, edition);
  return getPdfPathWithId(publicationDay, name, page.id, page.typeUrl);
}

/** The small picture of a page. */
export function getPagePreviewFile(edition: Issue, page: PageEntry): string {
  const { name, publicationDay } = issueOf(page, edition);
  return getPreviewMediumFromPathWithId(
    getPreviewMediumFolder(publicationDay, name),
    page.id,
    page.typePreview || 'jpg',
  );
}
