/*
 * Gathers what the app's frame calls of its features, and keeps most of their code behind import()
 * until it is needed. Components go through lazyComponent, and the larger jobs are thunks that
 * load their module and then dispatch the thunk of the same name in it. Those that fetch or set
 * something up first wait for the first screen, so that they don't compete with it at the start.
 * Small parts that are imported directly are passed on as they are or given their logger.
 */
import { selectConfig } from '@/config/accessors/configValue';
import type { NotificationConfig } from '@/config/formats/remoteConfig/notifications';
import { getEnvVersion } from '@/foundation/buildValues';
import { firstScreenIsDrawn } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import type { NetworkStatus } from '@/foundation/records/network';
import { createNotificationChannel } from '@/notifications/local/channel';
import { setAppBadgeCounter } from '@/notifications/local/setAppBadgeCounter';
import { enableFirebaseMessagingService } from '@/notifications/messagingService';
import { hasArrivedIssues, onArrivedIssue } from '@/notifications/newsstand/arrivedIssues';
import type { AppThunk } from '@/store/types';
import { initTracking } from '@/tracking/initTracking';
import { TrackingTool } from '@/tracking/TrackingTool';
import { lazyComponent } from '@/ui/lazyComponent';

type Network = NetworkStatus | undefined;

/** What the app itself needs of its features: each takes part without being a screen that somebody opens. */
export const features = {
  HelpPages: lazyComponent(() => import('@/settings/messages/HelpScreen').then((file) => file.HelpScreen)),
  TrackingTool,
  initTracking,
  AppEditionSelection: lazyComponent(() =>
    import('@/publications/AppEditionSelection').then((file) => file.AppEditionSelection),
  ),
  CalendarSelection: lazyComponent(() =>
    import('@/publications/CalendarSelection').then((file) => file.CalendarSelection),
  ),
  CalendarRangeSelection: lazyComponent(() =>
    import('@/publications/CalendarRangeSelection').then((file) => file.CalendarRangeSelection),
  ),
  PodcastPlayer: lazyComponent(() =>
    import('@/media/podcasts/player/PodcastPlayer').then((file) => file.PodcastPlayer),
  ),
  // The value of isOnline is the one at the call; it isn't read again after the wait for the first
  // screen.
  loadPodcasts:
    (isOnline: boolean): AppThunk<Promise<void>> =>
    async (dispatch) => {
      await firstScreenIsDrawn();
      const { loadPodcasts } = await import('@/media/podcasts/feeds/loadPodcasts');
      // Awaited, so the caller's promise lasts until the podcasts are done and fails if they do.
      await dispatch(loadPodcasts(isOnline));
    },
  fetchBookmarks:
    (network: Network): AppThunk<Promise<void>> =>
    async (dispatch) => {
      await firstScreenIsDrawn();
      const { fetchBookmarks } = await import('@/article/bookmarks/sync/fetchBookmarks');
      await dispatch(fetchBookmarks(network));
    },
  writeBookmarks: (): AppThunk<Promise<void>> => async (dispatch) => {
    await firstScreenIsDrawn();
    // Shares its module with fetchBookmarks; whichever runs first loads the code for both.
    const { writeBookmarks } = await import('@/article/bookmarks/sync/fetchBookmarks');
    await dispatch(writeBookmarks());
  },
  fetchMissingCopies:
    (network: Network): AppThunk<Promise<void>> =>
    async (dispatch) => {
      await firstScreenIsDrawn();
      const { fetchMissingCopies } = await import('@/article/bookmarks/files/fetchMissingCopies');
      await dispatch(fetchMissingCopies(network));
    },
  initNotification:
    (services: NotificationConfig[]): AppThunk<Promise<void>> =>
    async (dispatch) => {
      await firstScreenIsDrawn();
      const { initNotification } = await import('@/notifications/initNotification');
      // Not awaited: the promise given to the caller ends with the dispatch, whatever that still
      // has running.
      dispatch(initNotification(services));
    },
  setAppBadgeCounter: (count: number) => setAppBadgeCounter(count, applog.extend('notifications')),
  createNotificationChannel: () => createNotificationChannel(applog.extend('notifications')),
  enableFirebaseMessagingService,
  /** Takes up the push messages that came while the app was in the background. */
  workOffNotifications: (): AppThunk<Promise<void>> => async (dispatch) => {
    // Unlike the jobs above, this doesn't wait for the first screen.
    const { workOffNotifications } = await import('@/notifications/queue/workOffNotifications');
    dispatch(workOffNotifications());
  },
  onArrivedIssue,
  /** Puts the issues that push messages have brought into the list. */
  takeUpArrivedIssues: (): AppThunk<Promise<void>> => async (dispatch) => {
    // Mostly there are none, and what takes them up is big.
    if (!(await hasArrivedIssues().catch(() => true))) return;
    // Reached when issues have arrived and also when the check failed, which counts as a yes, so
    // that a failed check doesn't leave issues lying.
    const { takeUpArrivedIssues } = await import('@/notifications/newsstand/takeUpArrivedIssues');
    await dispatch(takeUpArrivedIssues());
  },
  /** With the last log attached. */
  sendFeedbackMail: (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    // ErrorBoundary and UnhandledErrors get here through reportError where no address for the log
    // is configured. A failure to load or send is passed on, and reportError writes it to the log.
    const { sendFeedbackMail } = await import('@/settings/contact/sendFeedbackMail');
    // Read after the import, so the values are those of the moment of sending.
    const { appID, notificationToken } = getState().settingsReducer;
    // Without configured addresses the list is empty, never undefined.
    const recipients = selectConfig(getState(), 'feedback.email') ?? [];
    await dispatch(sendFeedbackMail(true, getEnvVersion(), appID, recipients, notificationToken));
  },
};

/**
 * Derived from the object, so a new feature needs no second declaration.
 */
export type Features = typeof features;
