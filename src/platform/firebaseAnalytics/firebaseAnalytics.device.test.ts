/*
 * Checks that calls reach Firebase only when the build's values name the publisher's file. The
 * package is mocked and writes the arguments of each call to `calls`. One test covers both kinds
 * of build, which works because `buildExtra` is asked anew at every call.
 */
import { buildExtra } from '../buildExtra';
import { firebaseAnalytics } from './index';

const calls: unknown[] = [];
jest.mock('../buildExtra', () => ({ buildExtra: jest.fn() }));
jest.mock('@react-native-firebase/analytics', () => ({
  // A plain text for the client lets the expected calls show that it was handed on.
  getAnalytics: () => 'analytics',
  setAnalyticsCollectionEnabled: async (...values: unknown[]) => void calls.push(values),
  logScreenView: async (...values: unknown[]) => void calls.push(values),
}));

it('reports to Firebase in builds with the publisher’s file, and fails in others', async () => {
  const view = { screen_class: 'Seite 3', screen_name: 'PDFSingleView' };
  jest.mocked(buildExtra).mockReturnValue({});
  await expect(firebaseAnalytics.switchOnCollection()).rejects.toThrow('not part of the app');
  await expect(firebaseAnalytics.logScreenView(view)).rejects.toThrow('not part of the app');
  // Switching off must not reject here, unlike the two calls above, and must not reach the package
  // either.
  await firebaseAnalytics.switchOffCollection();
  expect(calls).toEqual([]);

  jest.mocked(buildExtra).mockReturnValue({ GOOGLE_SERVICES_FILE: './google-services.json' });
  await firebaseAnalytics.switchOnCollection();
  await firebaseAnalytics.logScreenView(view);
  await firebaseAnalytics.switchOffCollection();
  expect(calls).toEqual([
    ['analytics', true],
    ['analytics', view],
    ['analytics', false],
  ]);
});
