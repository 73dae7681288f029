import { endStart } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import { keepApp } from '@/platform/offlineStart';
import { prepareRenderer } from '@/platform/pageRenderer';

const log = applog.extend('AppData');

/** What nobody waits for while the first screen is being built: the app for starts without a network, and the reader. */
export async function afterFirstScreen(): Promise<void> {
  keepApp().catch((error) => log.warn('the app is not kept for starts without a network: ', error));
  try {
    await Promise.all([import('@/pdf/PDFViewScreen'), prepareRenderer()]);
  } catch (error) {
    log.warn('the reader is not ready ahead: ', error);
  }
  endStart();
}
