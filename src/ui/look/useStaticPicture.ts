import { useSyncExternalStore } from 'react';
import { useStaticUrl } from '@/config/accessors/globalUrl';
import { arrivalOf, onArrival } from '@/files/staticArrivals';
import { documents } from '@/platform/documents';

/** The address under which a file of the static folder is drawn; another one when the file arrives, or is replaced. */
export function useStoredPicture(file: string | undefined): string | undefined {
  const arrival = useSyncExternalStore(onArrival, () => file && arrivalOf(file));
  if (!file) return undefined;
  return arrival ? `${documents.toUrl(file)}?${arrival}` : documents.toUrl(file);
}

/** The same of a file that the configuration names. */
export const useStaticPicture = (reference: string | undefined): string | undefined =>
  useStoredPicture(useStaticUrl(reference));
