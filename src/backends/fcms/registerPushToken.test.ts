import {
  setNewsStandDefEdition,
  setNotificationToken,
  setOldNewsStandDefEdition,
} from '@/store/slices/settingsReducer';
import { openTestStore } from '../openTestStore.testing';
import { startSamplePublisher } from '../samplePublisher.testing';
import { registerPushToken } from './registerPushToken';

let publisher: Awaited<ReturnType<typeof startSamplePublisher>>;
beforeAll(async () => {
  publisher = await startSamplePublisher('2027-01-15');
});
afterAll(() => publisher?.stop());

const desk = (task: string) => `${publisher.originOf('zarn')}/_desk/${task}`;

it.each([
  ['at once', 0, 400],
  ['while the server is answering', 900, 1300],
])('who corrects the preferred edition %s gets the messages of the last one only', async (_when, delay, pause) => {
  const post = { method: 'POST', headers: { 'Content-Type': 'application/json' } };
  await fetch(desk('faults'), { ...post, body: JSON.stringify({ path: 'subscription/0/activate', delay }) });
  const servername = (await (await fetch(`${publisher.originOf('fcms')}/config/config.json`)).json()).epaper.servername;
  const token = `token ${delay}`;
  const store = await openTestStore({ epaper: { interface: 'fcms', servername } });
  store.dispatch(setNotificationToken(token));
  const [first, second] = ['101', '102'].map((name) => ({ name, isDownloadPushActive: true, isInfoPushActive: true }));

  store.dispatch(setNewsStandDefEdition(first));
  const registering = store.dispatch(registerPushToken());
  await new Promise((resolve) => setTimeout(resolve, pause));
  store.dispatch(setOldNewsStandDefEdition(first));
  store.dispatch(setNewsStandDefEdition(second));
  await Promise.all([registering, store.dispatch(registerPushToken())]);
  await fetch(desk('reset'), post);
  const subscriptions: { token: string; type: string; objectId: string }[] = await (await fetch(desk('push'))).json();
  const own = subscriptions.filter((one) => one.token === token).map(({ type, objectId }) => `${type} ${objectId}`);
  expect(own).toEqual(['EPAPER_ISSUE 102', 'EPAPER_INFO 102']);
});
