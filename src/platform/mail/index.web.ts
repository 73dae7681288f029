/*
 * Puts the mail into a mailto address, with each part encoded, and opens that in the same tab.
 */
import type { MailFacility } from './types';

/**
 * Line breaks go first, as the second pattern would remove them too.
 */
const toPlainText = (html: string) => html.replace(/<br\s*\/?>/gi, '\r\n').replace(/<[^>]+>/g, '');

export const mail: MailFacility = {
  canAttach: false,
  async compose({ recipients, subject, body }) {
    const to = recipients.map(encodeURIComponent).join(',');
    const address = `mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(toPlainText(body))}`;
    if (!window.open(address, '_self')) throw new Error('the browser has blocked the mail');
  },
};
