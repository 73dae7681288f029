import { InterfaceType } from '@/config/accessors/interfaceType';
import type { PaperConfigLoads } from '@/config/loading/loadPaperConfig';
import { loadfCMSPaperConfig } from './fcms/loadfCMSPaperConfig';
import { loadHugoPaperConfig } from './hugo/loadHugoPaperConfig';

/** For `loadPaperConfig`, which gets the editions of the maker's server by itself. */
export const paperConfigLoads: PaperConfigLoads = {
  [InterfaceType.InterfaceHugo]: loadHugoPaperConfig,
  [InterfaceType.InterfaceFCMS]: loadfCMSPaperConfig,
};
