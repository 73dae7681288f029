import type { EditionRecord } from '@/foundation/records/page';

/** Whether an edition's stored page files are of the wanted kind: for reading as PDF, or as images. */
export function fitsPageFormat(record: Pick<EditionRecord, 'usePdf' | 'pages'>, usePdf: boolean | undefined): boolean {
  // Pages without a PDF come as images either way, so the first page decides only where nothing was noted.
  const isForPdf = record.usePdf ?? record.pages[0]?.typeUrl === 'pdf';
  return usePdf === undefined || isForPdf === usePdf;
}
