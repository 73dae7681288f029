/*
 * Registers nothing, but reads every font file, so a failed read still rejects.
 */
import { documents } from '../documents/testing';
import type { LoadFonts } from './types';

export const loadFonts: LoadFonts = async (fonts) => {
  await Promise.all(Object.values(fonts).map((address) => documents.readBytes(address)));
};
