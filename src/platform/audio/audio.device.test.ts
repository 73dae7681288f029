/*
 * Runs the device's player over a mocked audio library and checks which cover addresses reach the
 * lock screen.
 */
import { audioPlayer } from './index';

const mockCovers: (string | undefined)[] = [];
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => ({
    addListener() {},
    replace() {},
    pause() {},
    // As on Android, where the cover becomes a URL.
    setActiveForLockScreen(_isActive: boolean, { artworkUrl }: { artworkUrl?: string } = {}) {
      mockCovers.push(artworkUrl && new URL(artworkUrl).href);
    },
  }),
}));

it.each([
  ['https://a.example/cover.jpg', 'https://a.example/cover.jpg'],
  ['//a.example/cover.jpg', undefined],
  [undefined, undefined],
])('loads an episode with the cover %s', async (artwork, shown) => {
  await audioPlayer.setUp();
  await audioPlayer.add({ id: '1', url: 'https://a.example/1.mp3', artwork });
  // Passed on as it is, "//a.example/cover.jpg" would make `new URL` throw and `add` reject, so
  // the player has to leave it out.
  expect(mockCovers.pop()).toBe(shown);
});
