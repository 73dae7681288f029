/*
 * Asks the platform to open the app's settings page; when that fails, the error is logged and the
 * reader gets an alert, so callers needn't catch it.
 */
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { showAlert } from '@/platform/alert';
import { opener } from '@/platform/opener';

const log = applog.extend('Settings');

/** The app's own page in the settings of the device. */
export async function openSystemSettings(): Promise<void> {
  try {
    await opener.openAppSettings();
  } catch (error) {
    log.warn(`could not open settings of operation system: ${error}`);
    void showAlert(locale('global.info'), locale('shell.noSystemSettings'));
  }
}
