/*
 * Fits a page to the shared Upscore record as an 'epaper-page'; without a page, its url, id and
 * section stay undefined.
 */
import type { PageEntry } from '@/foundation/records/page';
import { upscoreInfo } from '@/tracking/upscoreInfo';

export const pageUpscoreInfo = (page: PageEntry | undefined, editionTitle: string | undefined, pubday: string) =>
  upscoreInfo({ url: page?.url, id: page?.id, type: 'epaper-page', section: page?.section, editionTitle, pubday });
