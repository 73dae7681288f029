/*
 * Joins the titles in the store with the edition's pages and marks each article as open to the
 * reader or not. Limits apply only in preview mode. The groups are built anew on each render.
 */
import { useEditionPreviewMode } from '@/account/previewMode';
import type { SectionGroup } from '@/article/sections/sectionGroup';
import { useConfig } from '@/config/accessors/configValue';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import { useAppSelector } from '@/store/hooks';
import { findAllowedPages } from '../pages/allowedPages';
import { groupSections } from './groupSections';

/** The articles of an edition by sections, with what the reader may open; undefined while its pages are unknown. */
export function useSections(edition: IssuedEdition | undefined, pages: PageEntry[] | undefined) {
  const pagelist = useAppSelector(({ contentData }) => contentData.pagelist);
  const isPreview = useEditionPreviewMode(edition);
  const previewOptions = useConfig('previewOptions');
  if (!edition || !pages) return undefined;
  // Undefined means no limits: `allowed?.has(page)` is then undefined, which is not false, so
  // every page counts as allowed.
  const allowed = isPreview ? findAllowedPages(pages, previewOptions) : undefined;
  return groupSections(pages, pagelist, edition, (page) => allowed?.has(page) !== false) satisfies SectionGroup[];
}
