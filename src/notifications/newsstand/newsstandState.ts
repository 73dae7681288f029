/*
 * Describes the part of the state that planning a newsstand download reads, and rebuilds that part
 * from storage. Both sources have the same shape, so the selector and planNewsstandZip work alike
 * on the store's state and on the stored one.
 */
import type { ConfigHolder } from '@/config/accessors/configValue';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import { readStoredSlice } from '@/store/persistence/readStored';
import type { RootState } from '@/store/types';

/** What a newsstand download needs to know. The store's state is one. */
export type NewsstandState = ConfigHolder & {
  /**
   * Fields here and in the next three slices may be absent, so code that reads them has to cope
   * with undefined.
   */
  loginReducer: Pick<Partial<RootState['loginReducer']>, 'purchaselist'>;
  settingsReducer: Pick<Partial<RootState['settingsReducer']>, 'appID' | 'mainEdition' | 'newsStandDefEdition'>;
  session: Pick<Partial<RootState['session']>, 'usePdf'>;
  paperConfig: Pick<Partial<RootState['paperConfig']>, 'freeeditions'>;
};

/** The state as the app last left it. */
export async function readNewsstandState(storage: KeyValueStore): Promise<NewsstandState> {
  // The names on the left match the reads by position, so both lists must change together. One
  // read that rejects makes the whole call reject.
  const [config, loginReducer, settingsReducer, session, paperConfig] = await Promise.all([
    readStoredSlice(storage, 'config'),
    readStoredSlice(storage, 'loginReducer'),
    readStoredSlice(storage, 'settingsReducer'),
    readStoredSlice(storage, 'session'),
    readStoredSlice(storage, 'paperConfig'),
  ]);
  return { config, loginReducer, settingsReducer, session, paperConfig };
}

/** The edition that push messages are about. */
export const selectNewsstandEdition = ({
  settingsReducer: { newsStandDefEdition, mainEdition },
}: Pick<NewsstandState, 'settingsReducer'>): EditionDefinition | undefined => newsStandDefEdition ?? mainEdition;
