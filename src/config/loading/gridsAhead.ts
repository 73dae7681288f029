import type { GridDefinition } from '@/config/formats/grid';
import type { AppThunk } from '@/store/types';
import type { Online } from './fetchConfigDocument';
import { loadGridDefinition } from './loadGridDefinition';

/** By address, for screens that are opened again, and for the first one. */
export const knownGrids = new Map<string, GridDefinition>();

const underWay = new Map<string, Promise<GridDefinition | undefined>>();

const readGrid =
  (address: string, online: Online): AppThunk<Promise<GridDefinition | undefined>> =>
  async (dispatch) => {
    const stored = await dispatch(loadGridDefinition(address, false));
    const isAsked = !stored.definition && online === true;
    const { definition } = isAsked ? await dispatch(loadGridDefinition(address, true)) : stored;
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
