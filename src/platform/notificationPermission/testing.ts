/*
 * Stands in for the system's notification permission with answers kept in module variables, which
 * all importers share and setPermission replaces. With 'failing' both methods reject instead of
 * throwing, because read throws inside an async function.
 */
import type { NotificationPermission } from './types';

type Answer = 'granted' | 'refused' | 'failing';
let present: Answer = 'granted';
let answer: Answer = 'granted';
let dialogs = 0;

const read = (state: Answer) => {
  if (state === 'failing') throw new Error('no answer from the system');
  return state === 'granted';
};

export const notificationPermission: NotificationPermission = {
  isGranted: async () => read(present),
  async request() {
    dialogs++;
    return read(answer);
  },
};

/** What the system says, and what the reader will answer. */
export function setPermission(state: Answer, reader: Answer = state): void {
  present = state;
  answer = reader;
  dialogs = 0;
}

export const countDialogs = () => dialogs;
