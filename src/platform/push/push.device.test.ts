/*
 * Checks the background path of the push service: nothing is taken before enable(), and a receiver
 * that rejects doesn't make the task reject.
 */
import { AppRegistry } from 'react-native';
import { pushService } from './index';
import type { PushMessage } from './types';

jest.mock('expo-notifications', () => ({}));
jest.mock('react-native', () => ({ AppRegistry: { registerHeadlessTask: jest.fn() } }));

it('takes the messages that wake the app once it is switched on, and always ends', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const taken: PushMessage['data'][] = [];
  pushService.setBackgroundReceiver(async ({ data }) => {
    taken.push(data);
    throw new Error('the disk is full');
  });
  // The mock keeps what was registered, so the test can run the task itself.
  const [name, task] = jest.mocked(AppRegistry.registerHeadlessTask).mock.lastCall ?? [];
  expect(name).toBe('ReactNativeFirebaseMessagingHeadlessTask');
  const wake = () => task?.()({ content_available: '1', pubday: '20270115' });

  await wake();
  expect(taken).toEqual([]);
  await pushService.enable();
  // The receiver throws here, and this line would fail the test if the task let that through.
  await wake();
  expect(taken).toEqual([{ content_available: '1', pubday: '20270115' }]);
});
