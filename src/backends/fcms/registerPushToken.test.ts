/*
 * Runs the registration against a sample publisher's server and checks which subscriptions that
 * server holds for a token afterwards. The tests open a store with a token, choose an edition,
 * register, and then change the edition at an awkward moment: during a registration, between two
 * of them, or while the server fails. One server serves the whole run, so each case uses a token
 * of its own and looks at that token's subscriptions alone. Cases that set a fault reset it before
 * they end.
 */
import { choosePreferredEdition } from '@/store/choosePreferredEdition';
import { setNotificationToken } from '@/store/slices/settingsReducer';
import { openTestStore } from '../openTestStore.testing';
import { startSamplePublisher } from '../samplePublisher.testing';
import { registerPushToken } from './registerPushToken';

let publisher: Awaited<ReturnType<typeof startSamplePublisher>>;
beforeAll(async () => {
  publisher = await startSamplePublisher('2027-01-15');
});
afterAll(() => publisher?.stop());

/**
 * A function and not a constant, because the publisher has no value until beforeAll has run.
 */
const desk = (task: string) => `${publisher.originOf('zarn')}/_desk/${task}`;
const post = { method: 'POST', headers: { 'Content-Type': 'application/json' } };
const editionOf = (name: string) => ({ name, isDownloadPushActive: true, isInfoPushActive: true });

async function openDevice(token: string) {
  // The server name comes from the configuration that the publisher itself serves, so the store
  // talks to the server started for this run.
  const servername = (await (await fetch(`${publisher.originOf('fcms')}/config/config.json`)).json()).epaper.servername;
  const store = await openTestStore({ epaper: { interface: 'fcms', servername } });
  store.dispatch(setNotificationToken(token));
  return store;
}

async function registered(wanted: string): Promise<string[]> {
  // The filter keeps the server's order, so the expected lists below check the order of the types
  // as well: issue before info.
  const subscriptions: { token: string; type: string; objectId: string }[] = await (await fetch(desk('push'))).json();
  return subscriptions.filter(({ token }) => token === wanted).map(({ type, objectId }) => `${type} ${objectId}`);
}

// The delay holds back the answer to an activation, the pause is the time until the edition
// changes. Registration waits 1000 ms before its first activation, so 400 ms falls before that
// request is sent. In the second case the request leaves after about 1000 ms and is answered at
// about 1900 ms, so 1300 ms falls in between.
it.each([
  ['at once', 0, 400],
  ['while the server is answering', 900, 1300],
])('who corrects the preferred edition %s gets the messages of the last one only', async (_when, delay, pause) => {
  await fetch(desk('faults'), { ...post, body: JSON.stringify({ path: 'subscription/0/activate', delay }) });
  const token = `token ${delay}`;
  const store = await openDevice(token);
  store.dispatch(choosePreferredEdition(editionOf('101')));
  // Not awaited here, because the edition has to change while this registration is still running.
  const registering = store.dispatch(registerPushToken());
  await new Promise((resolve) => setTimeout(resolve, pause));
  store.dispatch(choosePreferredEdition(editionOf('102')));
  // The second registration starts while the first may still be waiting, so the two overlap. Both
  // must be done before the subscriptions are read.
  await Promise.all([registering, store.dispatch(registerPushToken())]);
  await fetch(desk('reset'), post);
  expect(await registered(token)).toEqual(['EPAPER_ISSUE 102', 'EPAPER_INFO 102']);
});

it('who corrects it without a network, too', async () => {
  const store = await openDevice('token');
  store.dispatch(choosePreferredEdition(editionOf('101')));
  await store.dispatch(registerPushToken());
  // Makes sure that edition 101 really is subscribed. Otherwise the last check would pass without
  // anything having been signed off.
  expect(await registered('token')).toHaveLength(2);
  // Two changes without a registration in between: the server still knows 101 and has never heard
  // of 102. The edition to sign off is therefore 101, not the one chosen just before 103.
  for (const name of ['102', '103']) store.dispatch(choosePreferredEdition(editionOf(name)));
  await store.dispatch(registerPushToken());
  expect(await registered('token')).toEqual(['EPAPER_ISSUE 103', 'EPAPER_INFO 103']);
});

it('who corrects it while the server fails gets the messages of the last one from the next start on', async () => {
  const store = await openDevice('patient');
  store.dispatch(choosePreferredEdition(editionOf('101')));
  await store.dispatch(registerPushToken());
  store.dispatch(choosePreferredEdition(editionOf('102')));
  // This text occurs in the paths of all three push requests, so the fault covers signing off as
  // well as activating.
  await fetch(desk('faults'), { ...post, body: JSON.stringify({ path: 'pushnotification', status: 500 }) });
  await store.dispatch(registerPushToken());
  await fetch(desk('reset'), post);
  await store.dispatch(registerPushToken());
  expect(await registered('patient')).toEqual(['EPAPER_ISSUE 102', 'EPAPER_INFO 102']);
});
