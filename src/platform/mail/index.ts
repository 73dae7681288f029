import { composeAsync } from 'expo-mail-composer';
import { documents } from '../documents';
import type { MailFacility } from './types';

export const mail: MailFacility = {
  canAttach: true,
  async compose({ attachments, ...text }) {
    await composeAsync({ ...text, isHtml: true, attachments: attachments.map((file) => documents.toUrl(file)) });
  },
};
