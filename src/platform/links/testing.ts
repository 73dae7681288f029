/*
 * Lets a test send a link to the listeners; no link has opened the app.
 */
import { createListeners } from '../listeners';
import type { Links } from './types';

const arrivals = createListeners<string>();

export const links: Links = {
  initial: async () => null,
  onLink: arrivals.add,
  handOver: async () => false,
};

export const receiveLink = arrivals.tell;
