/*
 * Maps the configured `epaper.interface` to an `InterfaceType`; whatever equals none of its
 * values, a missing setting included, becomes `InterfaceUnknown`.
 */
import { InterfaceType } from '../formats/remoteConfig/interfaceType';
import { type ConfigHolder, selectConfig } from './configValue';

export const getInterface = (name: unknown): InterfaceType =>
  Object.values(InterfaceType).find((kind) => kind === name) ?? InterfaceType.InterfaceUnknown;

export const selectInterface = (state: ConfigHolder): InterfaceType =>
  getInterface(selectConfig(state, 'epaper.interface'));
