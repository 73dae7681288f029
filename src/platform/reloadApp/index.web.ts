/*
 * Reloads the page, and marks this in the tab's session except on the start page.
 */
import { isStartPage } from '../links/isStartPage.web';
import { RELOADED } from './reloaded';
import type { ReloadApp } from './types';

export const reloadApp: ReloadApp = async () => {
  if (!isStartPage()) sessionStorage.setItem(RELOADED, 'true');
  window.location.reload();
};
