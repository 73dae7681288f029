/*
 * Accepts each mail without opening anything.
 */
import type { MailFacility } from './types';

export const mail: MailFacility = { canAttach: true, compose: async () => {} };
