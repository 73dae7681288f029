import { type ConfigHolder, selectConfig } from './configValue';

/** The kinds of e-paper server. */
export enum InterfaceType {
  InterfaceUnknown = 'unknown',
  InterfaceHugo = 'hugo',
  InterfaceFCMS = 'fcms',
  InterfaceZarn = 'zarn',
}

export const getInterface = (name: unknown): InterfaceType =>
  Object.values(InterfaceType).find((kind) => kind === name) ?? InterfaceType.InterfaceUnknown;

export const selectInterface = (state: ConfigHolder): InterfaceType =>
  getInterface(selectConfig(state, 'epaper.interface'));
