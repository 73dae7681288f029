/*
 * Passes the mail on with its HTML unchanged and its attachments as URLs.
 */
import { documents } from '../documents';
import { handOver } from '../handOver';
import type { MailFacility } from './types';

export const mail: MailFacility = {
  canAttach: true,
  compose: ({ recipients, subject, body, attachments }) =>
    handOver().mail(recipients, subject, body, attachments.map(documents.toUrl)),
};
