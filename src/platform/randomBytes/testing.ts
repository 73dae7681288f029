/*
 * Draws random bytes from Node, copied into a plain Uint8Array.
 */
import * as crypto from 'node:crypto';
import type { RandomBytes } from './types';

export const randomBytes: RandomBytes = (count) => new Uint8Array(crypto.randomBytes(count));
