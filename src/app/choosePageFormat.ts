/*
 * Takes a general answer from usePDF, then lets the first fitting entry of pdfSettings override
 * it.
 */
import type { ConfigValue } from '@/config/formats/configPath';
import { applog } from '@/foundation/log/applog';

const log = applog.extend('AppContainer');

export type PageFormat = {
  usePdf: boolean;
  dpi: number | undefined;
  maxZoomFactor: number;
  compatibilityMode: boolean;
};

/** Whether pages are PDF files or pictures on this system, and how they are drawn. */
export function choosePageFormat(pdfView: Partial<ConfigValue<'pdfView'>>, systemVersion: string): PageFormat {
  // A missing setting becomes the text 'undefined' and so counts as no.
  const choice = String(pdfView.usePDF).toLowerCase();
  const usePdf = choice === 'all' || choice === 'android';
  log.info(`PDF Viewer will use PDF: ${usePdf}`);
  // '14.1' gives 14. Text without a leading number gives NaN, which equals no version, so only
  // entries without one can fit.
  const version = Number.parseInt(systemVersion, 10);
  // Order matters: a general entry hides a versioned one behind it.
  const settings = pdfView.pdfSettings?.find(
    (entry) => entry.system === 'android' && (entry.version === undefined || entry.version === version),
  );
  const values = settings?.values;
  const format = {
    usePdf: settings ? (values?.pdf ?? true) : usePdf,
    dpi: values?.dpi,
    maxZoomFactor: values?.maxZoomFactor ?? 4,
    compatibilityMode: values?.compatibilitymode ?? true,
  };
  if (settings) {
    const system = [settings.system, settings.version].filter(Boolean).join(' ');
    log.info(`pdfSettings for ${system}: ${Object.values(format).join(', ')}`);
  }
  return format;
}
