import type { SettingsAlert } from '@/config/formats/cells/settingsParts';
import { showAlert } from '@/platform/alert';

/** Whether the reader agrees. Without a configured question they have agreed already. */
export async function askAlert(alert: SettingsAlert | undefined): Promise<boolean> {
  if (!alert) return true;
  const { cancel, ok = 'OK' } = alert;
  const buttons = cancel ? [cancel, ok] : [ok];
  return (await showAlert(alert.title ?? '', alert.message, buttons)) === buttons.length - 1;
}
