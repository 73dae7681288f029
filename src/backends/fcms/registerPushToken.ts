/*
 * Brings the server's subscriptions in line with the token, the preferred edition and its push
 * switches in the settings. The formerly preferred edition is signed off first. After that an
 * empty token signs off the present edition and ends the run, while any other token replaces the
 * registered one and activates the wanted types. The settings keep the token that the server last
 * accepted, which later runs use to address it. The state is read at the start and again around
 * each activation, because it can change during the waits.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import type { EditionDefinition } from '@/foundation/records/edition';
import { setNotificationOldToken, setOldNewsStandDefEdition } from '@/store/slices/settingsReducer';
import type { AppThunk } from '@/store/types';
import { fcmsActivatePushToken, fcmsChangePushToken, fcmsDeactivatePushToken, type PushType } from './pushTokens';

const types: PushType[] = ['EPAPER_ISSUE', 'EPAPER_INFO'];
/** Between two registrations, which the server otherwise mixes up. */
const PAUSE = 1000;

/**
 * A switch that was never set is undefined and counts as off.
 */
const isWanted = (edition: EditionDefinition, type: PushType) =>
  type === 'EPAPER_ISSUE' ? edition.isDownloadPushActive === true : edition.isInfoPushActive === true;

/** Tells the fCMS server which token gets the messages of which edition. */
export const registerPushToken = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  const { notificationToken: token, notificationOldToken: registered } = state.settingsReducer;
  const { newsStandDefEdition: edition, oldNewsStandDefEdition: formerEdition } = state.settingsReducer;
  const server = selectConfig(state, 'epaper.servername') ?? '';
  const { timeout, appName } = selectRequestSettings(state);
  // A failed request yields an error object, which is truthy, so anything but true must leave the
  // remembered token as it was.
  const keep = (result: unknown, value: string) => {
    if (result === true) dispatch(setNotificationOldToken(value));
  };
  // Undefined and empty differ: without a token nothing is sent, while an empty one leads to
  // signing off below.
  if (token === undefined) return;

  // The server knows the former edition under the token it last accepted. The present token stands
  // in when none has been accepted yet.
  if (formerEdition && (registered || token)) {
    const answers: unknown[] = [];
    for (const type of types) {
      answers.push(await fcmsDeactivatePushToken(server, timeout, formerEdition, registered || token, type, appName));
    }
    // Without an answer it is still registered, and the next start asks again.
    if (answers.every((answer) => typeof answer === 'boolean')) dispatch(setOldNewsStandDefEdition());
  }
  // Success stores the empty text as the registered token, so a later run with an empty token
  // stops at the next line and sends nothing.
  if (token === '') {
    if (!registered || !edition) return;
    for (const type of types) {
      keep(await fcmsDeactivatePushToken(server, timeout, edition, registered, type, appName), '');
    }
    return;
  }
  // With "A" registered and "B" as the present token, the server is asked to replace A by B, and B
  // is remembered if it agrees.
  if (registered && registered !== token) {
    keep(await fcmsChangePushToken(server, timeout, token, registered, appName), token);
  }
  // Reads the state afresh at each call and compares names, not objects. Two missing editions
  // count as equal, which is why the loop checks the edition as well.
  const isChosen = () => getState().settingsReducer.newsStandDefEdition?.name === edition?.name;
  for (const type of types) {
    // The pause comes before the first activation, too, which sets it apart from the sign-off or
    // token change above. Two types thus take at least 2000 ms.
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    // Token or edition may have changed during the pause. The values read at the start are then
    // out of date and must not be activated any more.
    const isCurrent = getState().settingsReducer.notificationToken === token && isChosen();
    if (!isCurrent || !edition || !isWanted(edition, type)) continue;
    keep(await fcmsActivatePushToken(server, timeout, edition, token, type, appName), token);
    // The reader may have chosen another one while the server was answering.
    if (!isChosen()) await fcmsDeactivatePushToken(server, timeout, edition, token, type, appName);
  }
};
