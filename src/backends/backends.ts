import type { ConfigHolder } from '@/config/accessors/configValue';
import { selectInterface } from '@/config/accessors/interfaceType';
import type { InterfaceType } from '@/config/formats/remoteConfig/interfaceType';
import { useAppSelector } from '@/store/hooks';
import type { Backend } from './backend';
import { fcms } from './fcms/backend';
import { hugo } from './hugo/backend';
import { commonTraits, type ServerTraits } from './serverTraits';
import { zarn } from './zarn/backend';

/** Every kind of e-paper server that the app can talk to. */
const backends: Record<InterfaceType, Backend | undefined> = { zarn, hugo, fcms, unknown: undefined };

export const findBackend = (kind: InterfaceType): Backend | undefined => backends[kind];

/** The configured server; nothing for a kind that the app doesn't know. */
export const selectBackend = (state: ConfigHolder): Backend | undefined => findBackend(selectInterface(state));

export const selectServer = (state: ConfigHolder): ServerTraits => selectBackend(state)?.traits ?? commonTraits;

export const useServer = (): ServerTraits => useAppSelector(selectServer);
