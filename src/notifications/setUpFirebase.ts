/*
 * Sets up Firebase messaging in a fixed order: token, messaging service, topics, listeners, and
 * last the queue of notifications. A failure in one of the first three is logged or ignored where
 * it happens, so the listeners are still attached. A tapped message with an article id leads to
 * its screen after a delay.
 */
import type { NotificationConfig } from '@/config/formats/remoteConfig/notifications';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { navigationRef } from '@/navigation/navigationRef';
import { pushService } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';
import { setFirebaseAction } from '@/store/slices/session';
import { setNotificationToken } from '@/store/slices/settingsReducer';
import type { AppThunk } from '@/store/types';
import { enableFirebaseMessagingService } from './messagingService';
import { workOffNotifications } from './queue/workOffNotifications';
import { replaceListener, runLater } from './subscriptions';
import { subscripeToTopic } from './topics';

const log = applog.extend('notifications');

/** Milliseconds in which the app can come back to its screens. */
const BEFORE_ARTICLE = 1000;

function openTapped(message: PushMessage): void {
  const { articleId } = message.data;
  if (!articleId) {
    log.info("Firebase: message on open app, don't know what to do: ", message);
    return;
  }
  // Going through runLater lets cleanupNotifications cancel the jump. Readiness is checked when
  // the time is up, not at the tap, because the screens may appear in between.
  runLater(BEFORE_ARTICLE, () => {
    if (!navigationRef.isReady()) return log.warn(`no screens yet for article ${articleId}`);
    navigationRef.navigate('ArticleScreen', {
      uuid: articleId,
      channel: 'Online',
      title: '',
      isEpaperArticle: false,
      headerTitle: locale('global.push'),
    });
  });
}

/**
 * Never rejects for want of a token: the error is logged and the stored token stays as it was. The
 * finally block takes the flag back in both cases.
 */
const fetchToken = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setFirebaseAction(true));
  try {
    dispatch(setNotificationToken(await pushService.getToken()));
  } catch (error) {
    log.info(`get Firebase messaging token: ${error}`);
  } finally {
    dispatch(setFirebaseAction(false));
  }
};

export const setUpFirebase =
  ({ topics }: NotificationConfig): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(fetchToken());
    // The first start of the app has not done it: nobody had agreed yet.
    await enableFirebaseMessagingService().catch(() => {});
    const chosen = getState().settingsReducer.notifTopics ?? [];
    // The configured default goes before the reader's own choice: default "news" and chosen
    // "sport" give news, then sport. Without a default only the chosen ones are left.
    for (const topic of topics?.default ? [topics.default, ...chosen] : chosen) {
      await subscripeToTopic('firebase', topic);
    }
    replaceListener('Firebase message', () =>
      pushService.onMessage((message) => log.info('Firebase: message while the app is open: ', message)),
    );
    replaceListener('Firebase tap', () => pushService.onTapped(openTapped));
    const launched = await pushService.getLaunchMessage();
    if (launched) log.info('Firebase: the app was opened by: ', launched);
    dispatch(workOffNotifications());
  };
