import type { BackendKind } from '../../publisher/http/types';

/** Where each server lists its issues, for faults. */
export const issueLists: Record<BackendKind, string> = {
  zarn: '^/epaper/ausgaben',
  hugo: '^/hugo/editions/\\d+/[^/]+/cover',
  fcms: '^/fcms/tagesausgaben',
};
