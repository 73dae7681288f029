import { useConfig } from '@/config/accessors/configValue';
import { useAppSelector } from '@/store/hooks';
import { useLoadEdition } from './loader/useLoadEdition';

/** Loads the edition that was asked for last. */
export function RequestedEdition() {
  const [edition] = useAppSelector((state) => state.loadEditionRequest.requests);
  useLoadEdition(edition, useConfig('epaper.autoLoading', true), 'EditionLoader');
  return null;
}
