import { useEffect, useState } from 'react';
import { useConfig, useGeneralTimeout } from '@/config/accessors/configValue';
import type { GridDefinition } from '@/config/formats/grid';
import { deepEqual } from '@/foundation/deepEqual';
import { handsOff } from '@/foundation/touch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Online } from './fetchConfigDocument';
import { knownGrids } from './gridsAhead';
import { type GridLoad, loadGridDefinition } from './loadGridDefinition';

export type GridConfig = {
  /** Keeps its identity while reloads bring the same document. */
  definition?: GridDefinition;
  /** Unset before the first load and while the configuration is loading. */
  isLoading?: boolean;
  error?: string;
};

/** The document of a grid screen, loaded anew after each load of the configuration. */
export function useGridConfig(address: string | undefined, online: Online): GridConfig {
  const dispatch = useAppDispatch();
  const isConfigLoading = useAppSelector((state) => state.config.isLoading === true);
  const configUrl = useAppSelector((state) => state.config.loadConfigUrl);
  const userAgent = useAppSelector((state) => state.session.userAgent);
  const servername = useConfig('servername');
  const includeFiles = useConfig('includeFiles');
  const timeout = useGeneralTimeout();
  const [grid, setGrid] = useState<GridConfig>(() => ({ definition: knownGrids.get(address ?? '') }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the load reads the rest of them from the store
  useEffect(() => {
    const change = (changes: GridConfig) => setGrid((previous) => ({ ...previous, ...changes }));
    change(isConfigLoading ? { isLoading: undefined } : { isLoading: true, error: undefined });
    if (!address) return;
    const controller = new AbortController();
    let shown = grid.definition;
    const show = async ({ definition, error }: GridLoad, isLoading: boolean | undefined) => {
      if (shown && definition && !deepEqual(definition, shown)) await handsOff();
      if (controller.signal.aborted) return;
      if (definition) knownGrids.set(address, definition);
      shown = definition ?? shown;
      setGrid((previous) => {
        const isNew = definition && !deepEqual(definition, previous.definition);
        return { definition: isNew ? definition : previous.definition, isLoading, error };
      });
    };
    const load = async () => {
      if (!shown && (online === true || isConfigLoading)) {
        // What is stored is on screen before the server has answered.
        const { definition } = await dispatch(loadGridDefinition(address, false, controller.signal));
        if (definition) await show({ definition }, isConfigLoading ? undefined : true);
      }
      if (isConfigLoading) return;
      await show(await dispatch(loadGridDefinition(address, online, controller.signal)), false);
    };
    void load();
    return () => controller.abort();
  }, [dispatch, isConfigLoading, address, online, timeout, userAgent, servername, includeFiles, configUrl]);

  return grid;
}
