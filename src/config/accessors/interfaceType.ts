import { type ConfigHolder, selectConfig } from './configValue';

/** The kinds of e-paper server. */
export enum InterfaceType {
  InterfaceUnknown = 'unknown',
  InterfaceHugo = 'hugo',
  InterfaceFCMS = 'fcms',
  InterfaceZarn = 'zarn',
}

export function getInterface(name: unknown): InterfaceType {
  switch (name) {
    case 'hugo':
      return InterfaceType.InterfaceHugo;
    case 'fcms':
      return InterfaceType.InterfaceFCMS;
    case 'zarn':
      return InterfaceType.InterfaceZarn;
    default:
      return InterfaceType.InterfaceUnknown;
  }
}

export const selectInterface = (state: ConfigHolder): InterfaceType =>
  getInterface(selectConfig(state, 'epaper.interface'));
