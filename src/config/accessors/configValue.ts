import { createSelector } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import type { ConfigPath, ConfigValue } from '@/config/formats/configPath';
import type { RemoteConfig } from '@/config/formats/remoteConfig';
import { resolvePath } from '@/foundation/resolvePath';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

const DEFAULT_TIMEOUT = 5000;

/** Whatever holds the configuration: the store's state, or what a process without the store has read of it. */
export type ConfigHolder = { config: Pick<RootState['config'], 'data'> };

/**
 * The configured value at a dotted path, or the default when there is none; null, false, 0 and "" are values. The type
 * is that of the format, though nothing keeps a publisher to it; for other paths the caller names one.
 */
export function selectConfig<Path extends ConfigPath>(
  state: ConfigHolder,
  path: Path,
  defaultValue: ConfigValue<Path>,
): ConfigValue<Path>;
export function selectConfig<Path extends ConfigPath>(state: ConfigHolder, path: Path): ConfigValue<Path> | undefined;
export function selectConfig<Value>(state: ConfigHolder, path: string, defaultValue: Value): Value;
export function selectConfig<Value = unknown>(state: ConfigHolder, path: string): Value | undefined;
export function selectConfig(state: ConfigHolder, path: string, defaultValue?: unknown): unknown {
  const value = resolvePath(state.config.data, path);
  return value === undefined ? defaultValue : value;
}

/** `selectConfig` for views; without a path the whole configuration. */
export function useConfig(): RemoteConfig | undefined;
export function useConfig<Path extends ConfigPath>(path: Path, defaultValue: ConfigValue<Path>): ConfigValue<Path>;
export function useConfig<Path extends ConfigPath>(path: Path): ConfigValue<Path> | undefined;
export function useConfig<Value>(path: string, defaultValue: Value): Value;
export function useConfig<Value = unknown>(path: string): Value | undefined;
export function useConfig(path?: string, defaultValue?: unknown): unknown {
  const value = useAppSelector((state) => (path ? selectConfig(state, path) : state.config.data));
  return value === undefined && path ? defaultValue : value;
}

type ValuesAt<Paths> = {
  [Name in keyof Paths]?: Paths[Name] extends ConfigPath ? ConfigValue<Paths[Name]> : RemoteConfig;
};

/** Several configured values by name; an empty path gives the whole configuration. The mapping may be built anew. */
export function useMultipleConfigs<Paths extends Record<string, ConfigPath | ''>>(paths: Paths): ValuesAt<Paths> {
  const mapping = JSON.stringify(paths);
  const select = useMemo(() => {
    const names: [string, string][] = Object.entries(JSON.parse(mapping));
    return createSelector([(state: RootState) => state.config.data], (data) =>
      Object.fromEntries(names.map(([name, path]) => [name, path ? resolvePath(data, path) : data])),
    );
  }, [mapping]);
  return useAppSelector(select, shallowEqual) as ValuesAt<Paths>;
}

export const useIsConfigAvailable = (): boolean => useAppSelector((state) => state.config.data !== undefined);

/** Milliseconds; a configured 0 stays 0. */
export const useGeneralTimeout = (): number => useConfig('general.timeout', DEFAULT_TIMEOUT);
