import { endStart } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import { handsOff } from '@/foundation/touch';
import { keepApp } from '@/platform/offlineStart';
import { prepareRenderer } from '@/platform/pageRenderer';
import type { AppDispatch } from '@/store/types';
import { keepFirstScreen } from './readFirstScreen';

const log = applog.extend('AppData');

/** What nobody waits for while the first screen is being built: the app for starts without a network, and the reader. */
export async function afterFirstScreen(dispatch: AppDispatch): Promise<void> {
  log.info(`time zone ${Intl.DateTimeFormat().resolvedOptions().timeZone}`);
  dispatch(keepFirstScreen()).catch((error) => log.warn('the first screen is not kept: ', error));
  keepApp().catch((error) => log.warn('the app is not kept for starts without a network: ', error));
  // Both hold up a frame or two, which is felt while the screen is being scrolled.
  await handsOff();
  try {
    await Promise.all([import('@/pdf/PDFViewScreen'), prepareRenderer()]);
  } catch (error) {
    log.warn('the reader is not ready ahead: ', error);
  }
  endStart();
}
