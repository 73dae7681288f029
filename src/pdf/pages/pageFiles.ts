import { getPdfPathWithId, getPreviewMediumFolder, getPreviewMediumFromPathWithId } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';

type Issue = Pick<IssuedEdition, 'name' | 'publicationDay'>;

/** The PDF or the picture that the reader shows of a page. Inlay pages lie with the edition that they come from. */
export const getPageFile = (edition: Issue, page: PageEntry): string =>
  getPdfPathWithId(edition.publicationDay, page.edition || edition.name, page.id, page.typeUrl);

/** The small picture of a page. */
export const getPagePreviewFile = (edition: Issue, page: PageEntry): string =>
  getPreviewMediumFromPathWithId(
    getPreviewMediumFolder(edition.publicationDay, page.edition || edition.name),
    page.id,
    page.typePreview || 'jpg',
  );
