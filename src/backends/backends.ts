import { InterfaceType } from '@/config/accessors/interfaceType';
import type { Backend } from './backend';
import { fcms } from './fcms/backend';
import { hugo } from './hugo/backend';
import { zarn } from './zarn/backend';

/** Every kind of e-paper server that the app can talk to. */
const backends: Record<InterfaceType, Backend | undefined> = {
  [InterfaceType.InterfaceZarn]: zarn,
  [InterfaceType.InterfaceHugo]: hugo,
  [InterfaceType.InterfaceFCMS]: fcms,
  [InterfaceType.InterfaceUnknown]: undefined,
};

export const findBackend = (kind: InterfaceType): Backend | undefined => backends[kind];
