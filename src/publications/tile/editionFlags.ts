import { useAppSelector } from '@/store/hooks';
import type { EditionLoadState } from '@/store/slices/editionlist';

/** A flag of an edition's state; unset while nothing is known. */
const flag = (name: 'isLoaded' | 'infilesystem' | 'isread') => (uuid: string | undefined) =>
  useAppSelector(({ editionlist }): EditionLoadState[typeof name] =>
    uuid === undefined ? undefined : editionlist.data[uuid]?.[name],
  );

export const useEditionLoaded = flag('isLoaded');
export const useEditionInfilesystem = flag('infilesystem');
export const useEditionIsread = flag('isread');
