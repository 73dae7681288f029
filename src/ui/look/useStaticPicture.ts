import { useSyncExternalStore } from 'react';
import { useStaticUrl } from '@/config/accessors/globalUrl';
import { addressOf, onArrival } from '@/files/arrivals';
import { documents } from '@/platform/documents';

/** The address under which a file on the device is drawn, also when it arrives later. */
export const useStoredPicture = (file: string | undefined): string | undefined =>
  useSyncExternalStore(onArrival, () => (file ? addressOf(file) : undefined));

/** The same of a file that the configuration names. */
export const useStaticPicture = (reference: string | undefined): string | undefined =>
  useStoredPicture(useStaticUrl(reference));

/** The same of several pictures, some of which may be on a server. */
export const usePictures = (references: readonly string[]): string[] =>
  useSyncExternalStore(onArrival, () =>
    references.map((reference) => (reference.startsWith(documents.root) ? addressOf(reference) : reference)).join('\n'),
  ).split('\n');
