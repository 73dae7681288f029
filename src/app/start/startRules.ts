/*
 * Builds the table of rules by which the app acts on its own. Each rule pairs a test of the
 * present moment, meaning the store's state and the mutable `run` object, with an action. Rules
 * lead on to one another through what they write: one sets the request flag for a load, a settled
 * configuration opens the follow-up rules, and the flags these set open the rules for push
 * messages and trackers. `run.followedUp` and `run.isResuming` carry such decisions outside the
 * store, so a change to either reaches several rules.
 */
import { connectAsSubscriber } from '@/account/connectAsSubscriber';
import { getNoAuth } from '@/account/getNoAuth';
import { loginByCode } from '@/account/loginByCode';
import { selectBackend, selectServer } from '@/backends/backends';
import { loadPaperConfig } from '@/backends/loadPaperConfig';
import { makeServerToken, selectServerToken } from '@/backends/serverToken';
import { selectConfig } from '@/config/accessors/configValue';
import { selectCurrentEditionState } from '@/config/accessors/currentEdition';
import { selectMessagesConfig } from '@/config/accessors/messagesConfig';
import { isOnboardingDue } from '@/config/accessors/onboarding';
import { loadArticleConfig } from '@/config/loading/article/loadArticleConfig';
import { checkEmergencyUrl } from '@/config/loading/checkEmergencyUrl';
import { loadMessagesConfig } from '@/config/loading/loadMessagesConfig';
import { loadRemoteLanguage } from '@/config/loading/loadRemoteLanguage';
import { loadStaticFiles } from '@/config/loading/loadStaticFiles';
import { selectLanguageUrl } from '@/config/loading/selectLanguageUrl';
import { configureFontsForNative } from '@/config/loading/staticFonts';
import { getEnvRemoteConfigUrl } from '@/foundation/buildValues';
import { deepEqual } from '@/foundation/deepEqual';
import { endDrawing } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import { nextTurn } from '@/foundation/nextTurn';
import { builtInTranslations } from '@/foundation/texts/locale';
import { selectPushServices } from '@/notifications/selectPushServices';
import { lockOrientation } from '@/platform/orientation';
import { renewIssueList } from '@/publications/archive/renewIssueList';
import { fillIn } from '@/store/fillIn';
import { keepPublishedEditions } from '@/store/keepPublishedEditions';
import { reorgArticleReadList } from '@/store/slices/articleReadList';
import { setConfigLoadingDone, setLoadConfigData, setLoadConfigUrl } from '@/store/slices/config';
import { resetPreviewLoaded } from '@/store/slices/editionlist';
import {
  setAllowDownloadShowed,
  setLoadEditions,
  setMessageConfigLoaded,
  setMessageFromListIsShowed,
  setStaticFilesLoaded,
} from '@/store/slices/session';
import { setArchivedDeleteDays, setConsentZarnSettings, setNewsStandDefEdition } from '@/store/slices/settingsReducer';
import type { AppDispatch } from '@/store/types';
import type { Features } from '../features';
import { isStartComplete } from '../isStartComplete';
import { afterFirstScreen } from './afterFirstScreen';
import { chooseOrientationLock } from './chooseOrientationLock';
import { cleanUp } from './cleanUp';
import { findStored, loadConfiguration, mayLoadConfiguration } from './loadConfiguration';
import {
  canAskForConfig,
  hasConfig,
  isActive,
  isConfigSettled,
  isLoggedIn,
  isNetworkKnown,
  isOnline,
  type Moment,
} from './moment';
import { readFirstScreen } from './readFirstScreen';

const log = applog.extend('AppData');

/** Milliseconds after which the first screen is under way. The first pause that follows comes when it is drawn. */
const DRAWING = 50;

/** Milliseconds in which the first screen has the network and the device for itself. */
const AFTER_FIRST_SCREEN = 1000;

/**
 * `isDue`, `inputs` and `hasFailed` just read the moment, while `run` acts and may write to
 * `moment.run`. Without `inputs` or `hasFailed`, nothing makes a rule run again while it stays
 * due, which suits work done once per return or per login.
 */
export type StartRule = {
  name: string;
  isDue: (moment: Moment) => boolean;
  /** While the rule stays due, it runs again whenever one of these changes. */
  inputs?: (moment: Moment) => unknown[];
  /** Identity decides unless this says otherwise. */
  areSame?: (input: unknown, before: unknown) => boolean;
  /** At most one time in a run of the app. */
  isOnce?: boolean;
  /** Its dispatches reach the screens together. */
  run: (dispatch: AppDispatch, moment: Moment) => void | Promise<void>;
  /** Asked after each run. While it has failed it runs again, after pauses that grow to a minute. */
  hasFailed?: (moment: Moment) => boolean;
};

/** The configuration is there, and so is the server of what it names. */
const canFollowUp = (now: Moment) => isConfigSettled(now) && hasConfig(now) && isActive(now) && isOnline(now);

/**
 * For what the configuration names: due once after each load of that, and for as long as it is missing. Later starts have
 * that of the last run.
 */
const untilThere = (isMissing: (now: Moment) => boolean): Pick<StartRule, 'isDue' | 'hasFailed'> => ({
  // With `followedUp` at 'no' or 'offline' this is due even if a stored copy exists, so that copy
  // is refreshed. At 'online', just a missing item keeps it due. A start without network that goes
  // online later therefore still gets its refresh.
  isDue: (now) => canFollowUp(now) && (now.run.followedUp !== 'online' || isMissing(now)),
  hasFailed: isMissing,
});

/**
 * `Features` is imported as a type only, so the functions themselves must be handed to
 * `createStartRules`. A rule that needs another feature has to add its name here first.
 */
export type StartFeatures = Pick<
  Features,
  | 'loadPodcasts'
  | 'fetchBookmarks'
  | 'writeBookmarks'
  | 'fetchMissingCopies'
  | 'initTracking'
  | 'initNotification'
  | 'setAppBadgeCounter'
  | 'workOffNotifications'
  | 'takeUpArrivedIssues'
>;

/** What the app does by itself when it starts, comes back, goes away, or when something it relies on has changed. */
export const createStartRules = (features: StartFeatures): StartRule[] => [
  {
    name: 'look what is stored',
    // Stored content is of use only before the first load: once one is running or has ended, its
    // result counts instead.
    isDue: (now) => hasConfig(now) && now.run.loadsEnded === 0 && !now.run.isLoadRunning,
    isOnce: true,
    run(dispatch, now) {
      now.run.storedScreen = findStored(dispatch, now);
    },
  },
  {
    name: 'ask for the configuration',
    isDue: isNetworkKnown,
    isOnce: true,
    run(dispatch, { state }) {
      if (state.config.loadConfigUrl === '') dispatch(setLoadConfigUrl(getEnvRemoteConfigUrl()));
      // Sets the request flag and no more. The load itself belongs to the next rule, which has its
      // own conditions.
      dispatch(setLoadConfigData(true));
    },
  },
  { name: 'load the configuration', isDue: mayLoadConfiguration, run: loadConfiguration },
  {
    name: 'load the texts',
    ...untilThere(
      ({ state }) => selectLanguageUrl(state) !== undefined && state.language.translations === builtInTranslations,
    ),
    // The promise is returned, not dropped, so that `hasFailed` can be asked once the load is
    // over. Without a language URL nothing counts as missing, and the built-in texts stay without
    // further attempts.
    run: (dispatch) => dispatch(loadRemoteLanguage()),
  },
  {
    name: 'load the messages',
    ...untilThere(({ state }) => state.messages.messagesJSONConfig === undefined),
    run: (dispatch) => dispatch(loadMessagesConfig()),
  },
  {
    name: 'load the look of articles',
    ...untilThere(({ state }) => Boolean(selectConfig(state, 'articleConfig')) && state.article.config === undefined),
    // A configuration that names no `articleConfig` can still bring one run after a load, but
    // never a repeat, because nothing is missing then.
    run: (dispatch) => dispatch(loadArticleConfig()),
  },
  {
    name: 'load what the configuration names',
    isDue: (now) => canFollowUp(now) && now.run.followedUp !== 'online',
    run(dispatch, { run }) {
      // Set before the dispatches, so that a look at the rules caused by one of them finds this
      // rule closed. No rule here sets it back to 'no'.
      run.followedUp = 'online';
      dispatch(setConfigLoadingDone(true));
      // These four are started side by side and not awaited. Their outcome has no influence on
      // this rule, which has no `hasFailed` to repeat them.
      void dispatch(getNoAuth());
      void dispatch(loadStaticFiles());
      void dispatch(checkEmergencyUrl());
      void dispatch(features.loadPodcasts(true));
    },
  },
  {
    name: 'read the first screen',
    isDue: (now) => hasConfig(now) && !isStartComplete(now.state, now.run.network),
    // The first input joins two conditions into one boolean, the same that `run` hands on. With a
    // stored configuration the screen is first read with `false`, and again with `true` when the
    // network is there and the load has settled.
    inputs: (now) => [
      isOnline(now) && isConfigSettled(now),
      now.state.config.data,
      now.state.settingsReducer.mainEdition,
      now.state.paperData.editions,
      selectCurrentEditionState(now.state)?.newpreviewLoaded,
    ],
    run: (dispatch, now) => void dispatch(readFirstScreen(isOnline(now) && isConfigSettled(now))),
  },
  {
    name: 'let the others begin',
    isDue: (now) => isStartComplete(now.state, now.run.network),
    isOnce: true,
    // Waits 50 ms and then for the next turn before it ends the drawing phase, so that the work
    // held back for the first screen doesn't begin in the middle of it.
    run: (_dispatch, { run }) => run.later(DRAWING, () => void nextTurn().then(endDrawing)),
  },
  {
    name: 'get ready for what comes next',
    // A start that completes offline doesn't use up the single run: the rule stays undue until the
    // network is there.
    isDue: (now) => isOnline(now) && isStartComplete(now.state, now.run.network),
    isOnce: true,
    run: (dispatch, { run }) => run.later(AFTER_FIRST_SCREEN, () => void afterFirstScreen(dispatch)),
  },
  {
    name: 'go on with what is stored',
    // Closes itself, since its action sets both flags. It can open again after 'take the stored
    // files' has put `staticFilesLoaded` back to false and the network returns.
    isDue: (now) =>
      now.run.canGoOn &&
      hasConfig(now) &&
      isOnline(now) &&
      !(now.state.session.staticFilesLoaded && now.state.session.messageConfigLoaded),
    run(dispatch) {
      dispatch(setStaticFilesLoaded(true));
      // This flag also opens the push, tracker and brochure rules, even if no messages have been
      // loaded. Those that read the messages must check for them separately.
      dispatch(setMessageConfigLoaded(true));
    },
  },
  {
    name: 'take the stored files',
    // `isNetworkKnown` tells a network that is off from one not yet reported. The test for 'no'
    // keeps a connection lost after an online follow-up from bringing the app here.
    isDue: (now) =>
      isConfigSettled(now) &&
      hasConfig(now) &&
      isActive(now) &&
      isNetworkKnown(now) &&
      !isOnline(now) &&
      now.run.followedUp === 'no',
    run(dispatch, { run }) {
      // Anything but 'online' leaves the online follow-up open, so the same configuration is still
      // followed up when the network comes.
      run.followedUp = 'offline';
      dispatch(setConfigLoadingDone(true));
      void dispatch(configureFontsForNative());
      dispatch(setStaticFilesLoaded(false));
    },
  },
  {
    // After an update of the app its server may have moved.
    name: 'ask the server that the first load could not reach',
    // A stored configuration from an address other than that of this build counts like none at
    // all. `onlineTurns` must also have passed `turnsAtLoad`, so a failed load isn't repeated on
    // the same connection: 1 against 1 is not due, 2 against 1 is.
    isDue: (now) =>
      (!hasConfig(now) || now.state.config.loadConfigUrl !== getEnvRemoteConfigUrl()) &&
      isOnline(now) &&
      canAskForConfig(now) &&
      now.run.loadsEnded > 0 &&
      now.run.onlineTurns > now.run.turnsAtLoad,
    run(dispatch) {
      dispatch(setLoadConfigData(true));
    },
  },
  {
    name: 'load the editions',
    isDue: (now) => isConfigSettled(now) && hasConfig(now) && isOnline(now) && selectServerToken(now.state) !== '',
    // `loadsEnded` makes each finished load count, even one that brought the same data. The second
    // input narrows the comparison to the server name where the editions depend on nothing else,
    // and the token is there because a new one calls for a new request.
    inputs: (now) => [
      now.run.loadsEnded,
      selectServer(now.state).editionsFollow === 'servername'
        ? selectConfig(now.state, 'epaper.servername')
        : now.state.config.data,
      selectServerToken(now.state),
    ],
    // Returned so that the list can be judged after the load. Just an empty list counts as
    // failure: a reload that fails over editions already stored is not repeated.
    run: (dispatch) => dispatch(loadPaperConfig()),
    // Later starts have those of the last run.
    hasFailed: ({ state }) => state.paperConfig.editions.length === 0,
  },
  {
    name: 'keep to published editions',
    // Another main edition would take the pages away from whoever is reading.
    isDue: ({ run }) => !run.isReading,
    // A change that arrives during reading isn't lost, because the rule becomes due again when
    // `isReading` ends.
    inputs: ({ state: { paperConfig, settingsReducer, favEditionListReducer } }) => [
      paperConfig.editions,
      settingsReducer.mainEdition,
      settingsReducer.newsStandDefEdition,
      favEditionListReducer.favoriteEditionList,
    ],
    run: (dispatch) => dispatch(keepPublishedEditions()),
  },
  {
    name: 'make the token',
    isDue: (now) => isOnline(now) && selectServerToken(now.state) !== undefined,
    // Just the key is an input. If the token were one too, making it would at once call for the
    // next. A new key thus leads to a new token, and that to a new load of the editions.
    inputs: ({ state }) => [selectConfig(state, 'epaper.publicKey')],
    run: (dispatch) => void dispatch(makeServerToken()),
  },
  {
    name: 'sign on',
    isDue: ({ state }) => Boolean(state.loginReducer.code),
    inputs: ({ state }) => [state.loginReducer.code],
    run: (dispatch) => void dispatch(loginByCode()),
  },
  {
    name: 'open the account',
    isDue: ({ state }) => state.loginReducer.noAuthData !== undefined,
    // Compared by identity, so a newly delivered object opens the account again even if its
    // content is the same.
    inputs: ({ state }) => [state.loginReducer.noAuthData],
    run: (dispatch) => void dispatch(connectAsSubscriber()),
  },
  {
    name: 'bring the bookmarks into line',
    isDue: (now) => isLoggedIn(now) && isOnline(now),
    run(dispatch, { state, run }) {
      // Local changes not yet written take precedence: in that case this run writes and doesn't
      // fetch. Having no `inputs`, the rule comes round again after a new login or a return of the
      // network.
      const action = state.bookmarks.needToWrite ? features.writeBookmarks : features.fetchBookmarks;
      void dispatch(action(run.network));
    },
  },
  {
    name: 'write changed bookmarks',
    isDue: (now) => now.state.bookmarks.needToWrite === true && isOnline(now),
    // While a write is outstanding, each new list causes another, so a bookmark set in the
    // meantime is not left behind.
    inputs: ({ state }) => [state.bookmarks.bookmarkList],
    run: (dispatch) => void dispatch(features.writeBookmarks()),
  },
  {
    // Each of these is another chance to get what is missing.
    name: 'fetch the articles of bookmarks',
    isDue: (now) => now.state.bookmarks.bookmarkList.length > 0 && hasConfig(now) && isOnline(now),
    inputs: ({ state: { bookmarks, loginReducer, settingsReducer } }) => [
      bookmarks.bookmarkList,
      loginReducer.plakorticket,
      settingsReducer.mainEdition?.channel,
    ],
    run: (dispatch, { run }) => void dispatch(features.fetchMissingCopies(run.network)),
  },
  {
    name: 'start the push messages',
    isDue: ({ state }) =>
      state.session.messageConfigLoaded && !isOnboardingDue(state) && selectPushServices(state).length > 0,
    // Compared by content: a list put together anew with the same services would differ by
    // identity and start them a second time.
    inputs: ({ state }) => [selectPushServices(state)],
    areSame: deepEqual,
    run: (dispatch, { state }) => void dispatch(features.initNotification(selectPushServices(state))),
  },
  {
    name: 'register for push messages',
    // A token and a backend able to register are needed in either case. Offline, a first
    // registration may begin, but a change from an earlier edition waits for the network.
    isDue(now) {
      const { notificationToken, oldNewsStandDefEdition } = now.state.settingsReducer;
      // Another edition can't be registered in place of the last one before the server hears of it.
      const canBegin = oldNewsStandDefEdition === undefined || isOnline(now);
      return selectBackend(now.state)?.registerDevice !== undefined && notificationToken !== undefined && canBegin;
    },
    // `oldNewsStandDefEdition` is left out on purpose of the comparison: clearing it after a
    // registration must not cause another one.
    inputs: ({ state: { settingsReducer } }) => [
      settingsReducer.notificationToken,
      settingsReducer.newsStandDefEdition,
    ],
    run(dispatch, { state }) {
      // Looked up again because the check in `isDue` doesn't narrow the type here.
      const register = selectBackend(state)?.registerDevice;
      if (register) void dispatch(register());
    },
  },
  {
    name: 'take up the issues that push messages have brought',
    isDue: isActive,
    run: (dispatch) => void dispatch(features.takeUpArrivedIssues()),
  },
  {
    // Those of the start are taken up when the push service is ready.
    name: 'take up the push messages',
    // The first activation is the start itself, so this begins with the second, the first real
    // return.
    isDue: (now) => isActive(now) && isOnline(now) && hasConfig(now) && now.run.activations > 1,
    run: (dispatch) => void dispatch(features.workOffNotifications()),
  },
  {
    name: 'clear the badge',
    isDue: (now) => isActive(now) && isOnline(now),
    run: () => features.setAppBadgeCounter(0),
  },
  {
    name: 'choose the edition of push messages',
    // Just an undefined edition is filled in, so an existing choice stays. The new value is an
    // input of the rules that register for push messages and keep to published editions, which
    // then run in turn.
    isDue: ({ state }) =>
      state.settingsReducer.newsStandDefEdition === undefined &&
      state.settingsReducer.mainEdition !== undefined &&
      state.messages.messagesJSONConfig !== undefined &&
      !isOnboardingDue(state),
    run: (dispatch, { state }) => fillIn(() => dispatch(setNewsStandDefEdition(state.settingsReducer.mainEdition))),
  },
  {
    name: 'choose how long editions are kept',
    isDue: (now) => hasConfig(now) && now.state.settingsReducer.archivedDeleteDays === undefined,
    // `??` lets a configured 0 stand and falls back to 3 only if the value is null or undefined.
    // Once stored, the number no longer follows the configuration. 'clean up' waits until it is
    // there.
    run: (dispatch, { state }) =>
      fillIn(() => dispatch(setArchivedDeleteDays(selectConfig(state, 'general.removeAfterDays') ?? 3))),
  },
  { name: 'renew the issue list', isDue: isOnline, isOnce: true, run: (dispatch) => void dispatch(renewIssueList()) },
  {
    name: 'forget what was read long ago',
    isDue: ({ run }) => run.appState !== undefined,
    // Runs on each change of the app state, on going to the background as well as on coming back.
    inputs: ({ run }) => [run.appState],
    run: (dispatch) => dispatch(reorgArticleReadList()),
  },
  {
    name: 'come to rest',
    isDue: ({ run }) => run.appState === 'background',
    // Takes back what holds for one visit, among it the `setConfigLoadingDone(true)` of the
    // follow-up rules.
    run(dispatch) {
      dispatch(setLoadEditions(false));
      dispatch(setConfigLoadingDone(false));
      dispatch(resetPreviewLoaded());
      dispatch(setMessageFromListIsShowed(false));
    },
  },
  {
    name: 'clean up',
    // An app launched in the background and never brought to the front has no activations and
    // cleans up nothing. Without a number of days there would be no measure of what is old.
    isDue: ({ run, state: { settingsReducer } }) =>
      run.appState === 'background' &&
      run.activations > 0 &&
      settingsReducer.appID !== '' &&
      settingsReducer.archivedDeleteDays !== undefined,
    run: (dispatch) => void dispatch(cleanUp()),
  },
  {
    name: 'come back',
    isDue: (now) => isActive(now) && now.run.activations > 1,
    run(dispatch, { run }) {
      // A note for 'check the configuration again', which may be able to act only later.
      run.isResuming = true;
      dispatch(setAllowDownloadShowed(false));
    },
  },
  {
    // The network is known only a moment after the return.
    name: 'check the configuration again',
    isDue: (now) => isActive(now) && isOnline(now) && now.run.isResuming && canAskForConfig(now),
    run(dispatch, { run }) {
      // Cleared before the request, so each return asks once. After a return without network the
      // flag stays set, and the question is put when the connection comes.
      run.isResuming = false;
      dispatch(setLoadConfigData(true));
    },
  },
  {
    name: 'hold the orientation',
    isDue: (now) => now.state.config.loaded && isOnline(now),
    inputs: ({ state }) => [
      selectConfig(state, 'deviceOrientation'),
      state.settingsReducer.applicationData?.detectDeviceType,
    ],
    // The device type may still be undefined at first, as `startSession` finds it out
    // asynchronously. It is an input, so the lock is chosen again when it arrives. A refused lock
    // is logged and otherwise ignored.
    run(_dispatch, { state }) {
      const deviceType = state.settingsReducer.applicationData?.detectDeviceType;
      lockOrientation(chooseOrientationLock(selectConfig(state, 'deviceOrientation'), deviceType)).catch((error) =>
        log.warn('orientation not locked: ', error),
      );
    },
  },
  {
    name: 'start the trackers',
    // The onboarding may have started them already.
    isDue: ({ state: { session, ...state } }) =>
      session.messageConfigLoaded && session.allowAnalytics === undefined && !isOnboardingDue(state),
    isOnce: true,
    run: (dispatch) => void dispatch(features.initTracking()),
  },
  {
    // Where readers are asked for nothing, there is nothing to refuse.
    name: 'allow the brochures',
    isDue: (now) => {
      const messages = selectMessagesConfig(now.state);
      // Both halves are needed: `messageConfigLoaded` can be set by 'go on with what is stored'
      // without any messages, and their absence must not pass for "nothing is asked".
      const isKnown = now.state.session.messageConfigLoaded && messages !== undefined;
      return isActive(now) && isKnown && messages.startupRequest?.enabled !== true;
    },
    inputs: ({ state }) => [selectMessagesConfig(state)],
    // The spread keeps the other consents as they are, and `ruvivo` alone is set.
    run: (dispatch, { state }) =>
      fillIn(() => dispatch(setConsentZarnSettings({ ...state.settingsReducer.consentZarnSettings, ruvivo: true }))),
  },
];
