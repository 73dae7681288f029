import type { ComponentType } from 'react';
import { selectConfig } from '@/config/accessors/configValue';
import type { Onboarding } from '@/config/formats/messages/onboarding';
import type { NotificationConfig } from '@/config/formats/remoteConfig/notifications';
import { getEnvVersion } from '@/foundation/buildValues';
import { firstScreenIsDrawn } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import type { NetworkStatus } from '@/foundation/records/network';
import { createNotificationChannel } from '@/notifications/local/channel';
import { setAppBadgeCounter } from '@/notifications/local/setAppBadgeCounter';
import { enableFirebaseMessagingService } from '@/notifications/messagingService';
import { hasArrivedIssues } from '@/notifications/newsstand/arrivedIssues';
import type { OnboardingSteps } from '@/settings/onboarding/onboardingSteps';
import type { AppThunk } from '@/store/types';
import { initTracking } from '@/tracking/initTracking';
import { TrackingTool } from '@/tracking/TrackingTool';
import { lazyScreen } from './lazyScreen';

type Bookmarks = (network: NetworkStatus | undefined) => AppThunk<Promise<void>>;

/**
 * What the start-up does for features that a build may lack. A step whose feature is missing is not due, so that the
 * reader comes past it to the next one.
 */
export type Features = {
  /** Steps before the tabs. */
  Onboarding?: ComponentType<{ config: Onboarding; steps: OnboardingSteps }>;
  HelpPages?: ComponentType<{ urlList: string[]; showAgain: (flag: boolean) => void; onClose: () => void }>;

  /** Dialogs at the root, each while its flag in the session is set. */
  CalendarSelection?: ComponentType;
  AppEditionSelection?: ComponentType;
  CalendarRangeSelection?: ComponentType;

  /** Without a screen of their own, for the life of the app. */
  TrackingTool?: ComponentType;
  PodcastPlayer?: ComponentType;

  loadPodcasts?: (isOnline: boolean) => AppThunk<Promise<void>>;
  fetchBookmarks?: Bookmarks;
  writeBookmarks?: Bookmarks;
  fetchMissingCopies?: Bookmarks;
  initTracking?: () => AppThunk<Promise<void>>;
  initNotification?: (services: NotificationConfig[]) => AppThunk;
  setAppBadgeCounter?: (count: number) => void;
  createNotificationChannel?: () => Promise<void>;
  enableFirebaseMessagingService?: () => Promise<void>;
  /** Takes up the push messages that came while the app was in the background. */
  workOffNotifications?: () => AppThunk;
  /** Puts the issues that push messages have brought into the list. */
  takeUpArrivedIssues?: () => AppThunk;
  /** With the last log attached. */
  sendFeedbackMail?: () => AppThunk<Promise<void>>;
};

export const features: Features = {
  Onboarding: lazyScreen(() => import('@/settings/onboarding/OnboardingScreen').then((file) => file.OnboardingScreen)),
  HelpPages: lazyScreen(() => import('@/settings/messages/HelpScreen').then((file) => file.HelpScreen)),
  TrackingTool,
  initTracking,
  AppEditionSelection: lazyScreen(() =>
    import('@/publications/AppEditionSelection').then((file) => file.AppEditionSelection),
  ),
  CalendarSelection: lazyScreen(() =>
    import('@/publications/CalendarSelection').then((file) => file.CalendarSelection),
  ),
  CalendarRangeSelection: lazyScreen(() =>
    import('@/publications/CalendarRangeSelection').then((file) => file.CalendarRangeSelection),
  ),
  PodcastPlayer: lazyScreen(() => import('@/media/podcasts/player/PodcastPlayer').then((file) => file.PodcastPlayer)),
  loadPodcasts: (isOnline) => async (dispatch) => {
    await firstScreenIsDrawn();
    const { loadPodcasts } = await import('@/media/podcasts/feeds/loadPodcasts');
    await dispatch(loadPodcasts(isOnline));
  },
  fetchBookmarks: (network) => async (dispatch) => {
    await firstScreenIsDrawn();
    const { fetchBookmarks } = await import('@/article/bookmarks/sync/fetchBookmarks');
    await dispatch(fetchBookmarks(network));
  },
  writeBookmarks: () => async (dispatch) => {
    await firstScreenIsDrawn();
    const { writeBookmarks } = await import('@/article/bookmarks/sync/fetchBookmarks');
    await dispatch(writeBookmarks());
  },
  fetchMissingCopies: (network) => async (dispatch) => {
    await firstScreenIsDrawn();
    const { fetchMissingCopies } = await import('@/article/bookmarks/files/fetchMissingCopies');
    await dispatch(fetchMissingCopies(network));
  },
  initNotification: (services) => async (dispatch) => {
    await firstScreenIsDrawn();
    const { initNotification } = await import('@/notifications/initNotification');
    dispatch(initNotification(services));
  },
  setAppBadgeCounter: (count) => setAppBadgeCounter(count, applog.extend('notifications')),
  createNotificationChannel: () => createNotificationChannel(applog.extend('notifications')),
  enableFirebaseMessagingService,
  workOffNotifications: () => async (dispatch) => {
    const { workOffNotifications } = await import('@/notifications/queue/workOffNotifications');
    dispatch(workOffNotifications());
  },
  takeUpArrivedIssues: () => async (dispatch) => {
    // Mostly there are none, and what takes them up is big.
    if (!(await hasArrivedIssues().catch(() => true))) return;
    const { takeUpArrivedIssues } = await import('@/notifications/newsstand/takeUpArrivedIssues');
    await dispatch(takeUpArrivedIssues());
  },
  sendFeedbackMail: () => async (dispatch, getState) => {
    const { sendFeedbackMail } = await import('@/settings/contact/sendFeedbackMail');
    const { appID, notificationToken } = getState().settingsReducer;
    const recipients = selectConfig(getState(), 'feedback.email') ?? [];
    await dispatch(sendFeedbackMail(true, getEnvVersion(), appID, recipients, notificationToken));
  },
};
