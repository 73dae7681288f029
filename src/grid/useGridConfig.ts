/*
 * Loads a grid document in up to two steps: the stored copy while nothing is on screen, then the
 * one asked for with `online`. Both pass through `show`, which updates the state, the `shown`
 * reference and the shared `knownGrids`. The callback's result tells `useAskUntilAnswered` whether
 * the question is settled.
 */
import { useRef, useState } from 'react';
import { useConfig, useGeneralTimeout } from '@/config/accessors/configValue';
import type { GridDefinition } from '@/config/formats/grid';
import type { Online } from '@/config/loading/fetchConfigDocument';
import { knownGrids } from '@/config/loading/gridsAhead';
import { type GridLoad, loadGridDefinition } from '@/config/loading/loadGridDefinition';
import { deepEqual } from '@/foundation/deepEqual';
import { handsOff } from '@/foundation/touch';
import { useAskUntilAnswered } from '@/navigation/useAskUntilAnswered';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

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
  // The initialiser runs on the first render only. After a change of address the old definition
  // therefore stays until another one arrives.
  const [grid, setGrid] = useState<GridConfig>(() => ({ definition: knownGrids.get(address ?? '') }));
  // Gives the asynchronous callback the latest definition, where `grid` would be the one of the
  // render it was created in.
  const shown = useRef(grid.definition);

  const inputs = [isConfigLoading, address, online, timeout, userAgent, servername, includeFiles, configUrl];
  useAskUntilAnswered('load the document', inputs, async (isOver) => {
    // Only these fields are overwritten, so the definition stays on screen. An earlier error is
    // cleared when a load begins, but not while the configuration is loading.
    const begin = isConfigLoading ? { isLoading: undefined } : { isLoading: true, error: undefined };
    setGrid((previous) => ({ ...previous, ...begin }));
    if (!address) return true;
    const show = async ({ definition, error }: GridLoad, isLoading: boolean | undefined) => {
      // Only a different document that replaces one on show has to wait for `handsOff`. The check
      // of `isOver` must follow that wait, since the load can be abandoned during it.
      if (shown.current && definition && !deepEqual(definition, shown.current)) await handsOff();
      if (isOver()) return;
      if (definition) knownGrids.set(address, definition);
      shown.current = definition ?? shown.current;
      // A load without a definition keeps the previous one and still passes on its error.
      setGrid((previous) => {
        const isNew = definition && !deepEqual(definition, previous.definition);
        return { definition: isNew ? definition : previous.definition, isLoading, error };
      });
    };
    // With any `online` but true, this step is needed only while the configuration is loading, as
    // the load further down is not reached then.
    if (!shown.current && (online === true || isConfigLoading)) {
      // What is stored is on screen before the server has answered.
      const { definition } = await dispatch(loadGridDefinition(address, false));
      // An error of the stored copy is not passed on.
      if (definition) await show({ definition }, isConfigLoading ? undefined : true);
    }
    if (isConfigLoading || isOver()) return true;
    const load = await dispatch(loadGridDefinition(address, online));
    await show(load, false);
    // False only if the load was asked for with `online` true and has `hasFailed` set.
    return online !== true || !load.hasFailed;
  });

  return grid;
}
