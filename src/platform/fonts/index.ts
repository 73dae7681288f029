/*
 * Turns each font's address into a URL and has Expo load them under their names.
 */
import { loadAsync } from 'expo-font';
import { documents } from '../documents';
import type { LoadFonts } from './types';

export const loadFonts: LoadFonts = (fonts) =>
  loadAsync(Object.fromEntries(Object.entries(fonts).map(([name, address]) => [name, documents.toUrl(address)])));
