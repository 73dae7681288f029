/*
 * Turns a blob into a range reader that loads just the requested slice into memory.
 */
import type { ReadBytes } from './zipDirectory';

export const readBlob =
  (blob: Blob): ReadBytes =>
  async (at, length) =>
    new Uint8Array(await blob.slice(at, at + length).arrayBuffer());
