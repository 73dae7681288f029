import type { PageEntry } from '@/foundation/records/page';
import type { JumpTarget } from '@/navigation/routes';

/** How links name a page. */
export const jumpText = ({ page, isInlay }: PageEntry): string => `${page}${isInlay ? '_inlay' : ''}`;

/** What takes the reader to a page. */
export const jumpTarget = (page: PageEntry): JumpTarget => ({ jumpToPage: jumpText(page), jumpToPageId: page.id });
