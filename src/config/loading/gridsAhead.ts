import type { GridDefinition } from '@/config/formats/grid';
import { isObject } from '@/foundation/deepMerge';
import { keyValueStore } from '@/platform/keyValueStore';
import type { AppThunk } from '@/store/types';
import type { Online } from './fetchConfigDocument';
import { loadGridDefinition } from './loadGridDefinition';

/** By address, for screens that are opened again, and for the first one. */
export const knownGrids = new Map<string, GridDefinition>();

const underWay = new Map<string, Promise<GridDefinition | undefined>>();

/** The download database takes long to open, so the first screen's document lies beside it too. */
const FIRST_GRID = 'firstGrid';

async function findFirstGrid(address: string): Promise<GridDefinition | undefined> {
  const text = await keyValueStore.get(FIRST_GRID).catch(() => null);
  const stored: unknown = text && JSON.parse(text);
  return isObject(stored) && stored.address === address && isObject(stored.definition) ? stored.definition : undefined;
}

/** Keeps what is on show of the first screen for the next start. */
export async function keepFirstGrid(address: string): Promise<void> {
  const definition = knownGrids.get(address);
  if (definition) await keyValueStore.set(FIRST_GRID, JSON.stringify({ address, definition }));
}

const readGrid =
  (address: string, online: Online): AppThunk<Promise<GridDefinition | undefined>> =>
  async (dispatch) => {
    const load = async () => {
      const stored = await dispatch(loadGridDefinition(address, false));
      const isAsked = !stored.definition && online === true;
      return (isAsked ? await dispatch(loadGridDefinition(address, true)) : stored).definition;
    };
    const definition = (await findFirstGrid(address)) ?? (await load());
    if (definition) knownGrids.set(address, definition);
    return definition;
  };

/** Has the document of a screen at hand before the screen is there: the stored one, else that of the server. */
export const readGridAhead =
  (address: string, online: Online): AppThunk<Promise<GridDefinition | undefined>> =>
  async (dispatch) => {
    const known = knownGrids.get(address);
    if (known) return known;
    const key = `${online} ${address}`;
    const reading = underWay.get(key) ?? dispatch(readGrid(address, online)).finally(() => underWay.delete(key));
    underWay.set(key, reading);
    return reading;
  };
