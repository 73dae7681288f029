/*
 * Checks that the tracker is created from the publisher's settings, and that a view's own name
 * replaces the empty one that the code puts in first.
 */
import { newTracker } from '@snowplow/react-native-tracker';
import { createSnowplowTracker } from './index';

jest.mock('@snowplow/react-native-tracker', () => ({ newTracker: jest.fn() }));

it('hands the publisher’s settings to the client on Android, and its views to the tracker', async () => {
  const trackScreenViewEvent = jest.fn();
  // Only the first call gets a tracker. The second gets undefined, which the last expectation
  // needs.
  jest.mocked(newTracker).mockResolvedValueOnce({ trackScreenViewEvent } as never);
  const config = { namespace: 'n', endpoint: 'https://s.example', method: 'get', trackerConfig: { appId: 'a' } };
  const tracker = await createSnowplowTracker(config);
  expect(newTracker).toHaveBeenCalledWith(
    expect.objectContaining({ namespace: 'n', endpoint: 'https://s.example', eventMethod: 'get', appId: 'a' }),
  );
  tracker?.trackScreenView({ name: 'Seite 3', type: 'PDFSingleView' });
  expect(trackScreenViewEvent).toHaveBeenCalledWith({ name: 'Seite 3', type: 'PDFSingleView' });
  expect(await createSnowplowTracker(config)).toBeUndefined();
});
