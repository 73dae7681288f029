import { applog } from '@/foundation/log/applog';
import { showAlert } from '@/platform/alert';
import { opener } from '@/platform/opener';

const log = applog.extend('TableCellService');

/** Readable numbers have blanks and slashes. A second hyphen stands for an extension and stays. */
export const toPhoneNumber = (label: string): string => label.replace(/[\s/]/g, '').replace('-', '');

/** Opens the device's telephone with the number. */
export async function dial(label: string): Promise<void> {
  const number = toPhoneNumber(label);
  if (!number) return;
  const address = `tel:${number}`;
  let canOpen: boolean;
  try {
    canOpen = await opener.canOpen(address);
  } catch (error) {
    log.warn(`could not dial ${number}: ${error}`);
    void showAlert(`Telefonnummer ${label} kann nicht gewählt werden.`);
    return;
  }
  if (!canOpen) {
    log.warn(`the device can't dial ${number}`);
    void showAlert('Telefonnummer wählen nicht unterstützt.');
    return;
  }
  try {
    await opener.open(address);
    log.info(`opened ${address}`);
  } catch (error) {
    log.warn(`could not open ${address}: ${error}`);
  }
}
