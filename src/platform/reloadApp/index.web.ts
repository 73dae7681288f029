import { RELOADED } from './reloaded';
import type { ReloadApp } from './types';

export const reloadApp: ReloadApp = async () => {
  sessionStorage.setItem(RELOADED, 'true');
  window.location.reload();
};
