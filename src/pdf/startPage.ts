import type { PDFViewParams } from '@/navigation/routes';

/** The page that the reader is to open, negative for an inlay page; 0 for none. A route's page goes before the session's. */
export function getStartPage(jumpToPage: PDFViewParams['jumpToPage'], jumpPageNo: number | undefined): number {
  if (jumpToPage === undefined) return Number.parseInt(String(jumpPageNo), 10) || 0;
  const number = Number.parseInt(String(jumpToPage), 10) || 0;
  return String(jumpToPage).endsWith('_inlay') ? -number : number;
}
