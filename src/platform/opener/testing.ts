/*
 * Answers yes to every address and resolves without opening anything.
 */
import type { Opener } from './types';

export const opener: Opener = {
  canOpen: async () => true,
  open: async () => {},
  openAppSettings: async () => {},
};
