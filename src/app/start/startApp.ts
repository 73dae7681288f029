import { takeKeptTexts } from '@/config/loading/textsAhead';
import { db } from '@/files/downloadDatabase';
import { getEnvVersion } from '@/foundation/buildValues';
import { dayjs } from '@/foundation/dayjs';
import { beginStart, firstScreenIsDrawn } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import { startLogFiles } from '@/foundation/log/logFiles';
import { builtInTranslations, setI18nConfig } from '@/foundation/texts/locale';
import { createPlayerServices } from '@/media/podcasts/player/createPlayerServices';
import { claimActiveTab } from '@/platform/activeTab';
import { appStateEvents } from '@/platform/appState';
import { audioPlayer } from '@/platform/audio';
import { documents } from '@/platform/documents';
import { keyValueStore } from '@/platform/keyValueStore';
import { reloadApp } from '@/platform/reloadApp';
import { secureStorage } from '@/platform/secureStorage';
import { configureStore } from '@/store/configureStore';
import { setFirebaseAction } from '@/store/slices/session';
import type { AppStore } from '@/store/types';
import { testNetwork } from '@/ui/device/testNetwork';
import { features } from '../features';
import { keepSplashScreen } from '../splashScreen';
import { startSession } from './startSession';

const log = applog.extend('App');

const STARTED_BEFORE = 'appHasStartedBefore';
/** Milliseconds for what shows stored pictures and texts; a browser may never let it get ready. */
const LONGEST_PREPARATION = 3000;

async function startPushService({ dispatch }: AppStore): Promise<void> {
  const hasStartedBefore = (await keyValueStore.get(STARTED_BEFORE)) === 'true';
  if (!hasStartedBefore) return keyValueStore.set(STARTED_BEFORE, 'true');
  dispatch(setFirebaseAction(true));
  await features.enableFirebaseMessagingService().finally(() => dispatch(setFirebaseAction(false)));
}

/** Dates are written in the language of the newspaper. */
function followLocale(store: AppStore): void {
  let current: unknown;
  const follow = () => {
    const locale = store.getState().config.data?.locale;
    if (locale === current) return;
    current = locale;
    if (typeof locale === 'string' && locale) dayjs.locale(locale);
  };
  follow();
  store.subscribe(follow);
}

/** Why there is no app: two tabs would write over each other's files and settings, and without files there is no paper. */
export type Obstacle = 'runs elsewhere' | 'may store nothing';

/** Everything that has to be there before the first screen. */
export async function startApp({ takeOver }: { takeOver: boolean }): Promise<AppStore | Obstacle> {
  // An obstacle is told of in the reader's language, too.
  setI18nConfig(builtInTranslations);
  const claim = claimActiveTab({ takeOver, onLost: () => void reloadApp() });
  if (!(await documents.isAllowed())) return 'may store nothing';
  if (!(await claim)) return 'runs elsewhere';
  keepSplashScreen();
  log.info(`version ${getEnvVersion()}`);
  startLogFiles();
  const { store, persistence } = configureStore({ keyValueStore, secureStorage, appState: appStateEvents });
  beginStart(persistence.restoreRest);
  // A first start needs the database at once. Later ones have beside it what their first screen shows.
  persistence.restored
    .then(() => (store.getState().config.data ? firstScreenIsDrawn() : undefined))
    .then(db.init)
    .catch((error) => log.error('Initializing db failed!', error));
  audioPlayer.registerPlaybackService(createPlayerServices(store.dispatch, audioPlayer));
  features.createNotificationChannel().catch((error) => log.warn('no notification channel: ', error));

  void persistence.restored.then(() => testNetwork(store.getState(), appStateEvents.current() === 'active'));
  const served = documents.ready().catch((error) => log.error('stored files can not be shown: ', error));
  const texts = store
    .dispatch(takeKeptTexts(persistence.restored))
    .catch((error) => log.warn('the texts of the last run can not be used: ', error));
  const patience = new Promise((resolve) => setTimeout(resolve, LONGEST_PREPARATION));
  await Promise.all([persistence.restored, Promise.race([Promise.all([served, texts]), patience])]);
  try {
    setI18nConfig(store.getState().language.translations);
  } catch (error) {
    console.warn(error);
  }
  followLocale(store);
  await store.dispatch(startSession());
  startPushService(store).catch((error) => log.warn('push service not started: ', error));
  return store;
}
