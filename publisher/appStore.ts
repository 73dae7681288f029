import { typeOf } from './http/answers';
import { htmlPage } from './http/htmlPage';
import type { Routes } from './http/types';

/** Older than every build of the app, until somebody raises it at the desk. */
const FIRST_VERSION = '1.0';

/** The app's page in a store of our own. */
export class AppStore {
  version = FIRST_VERSION;

  reset(): void {
    this.version = FIRST_VERSION;
  }
}

export const appStoreRoutes = (store: AppStore): Routes => ({
  'GET /laden/morgenglocke': () => ({
    type: typeOf('.html'),
    body: htmlPage(
      'Morgenglocke im Laden',
      `<main><h1>Morgenglocke</h1><p>Version <span itemprop="softwareVersion">${store.version}</span></p></main>`,
    ),
  }),
});
