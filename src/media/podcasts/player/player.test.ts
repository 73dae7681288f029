/*
 * Runs the player control and the playback service against a real test store and a test player
 * that lists its commands. Tests change the store and call follow, or let the device tell an
 * event, and then compare the commands and the state. The silence object sets the position and
 * makes chosen commands fail.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { createTestPlayer } from '@/platform/audio/testing';
import { documents } from '@/platform/documents/testing';
import {
  addLoadedEpisode,
  setCurrentEpisode,
  setIsPlaying,
  shutdownPlayer,
  storePodcastProgress,
} from '@/store/slices/podcasts';
import { selectEpisodeFile } from '../feeds/episodeFiles';
import { createPlayerControl } from './createPlayerControl';
import { createPlayerServices } from './createPlayerServices';
import { writePlace, writeTime } from './writePlace';

// Several tests provoke failures that are logged, which would clutter the output.
beforeAll(() => {
  for (const name of ['info', 'warn', 'error', 'debug'] as const)
    jest.spyOn(console, name).mockImplementation(() => {});
});
// One test switches to fake timers; later ones need the real clock again, even when it fails.
afterEach(() => jest.useRealTimers());

const episode: PodcastEpisode = { guid: 'e1', title: 'Eins', audioUrl: 'https://a.de/sound/eins.mp3', duration: 300 };

/**
 * A fresh store and player for each call, with the service registered before the control sets the
 * player up.
 */
async function open() {
  const store = await openTestStore({});
  const device = createTestPlayer();
  const services = createPlayerServices(store.dispatch, device.player);
  device.player.registerPlaybackService(services);
  const control = createPlayerControl(store, device.player);
  await control.setUp();
  // Emptied in place, because the test player goes on writing to this same array. Setup commands
  // then don't show in the tests.
  device.commands.length = 0;
  // A function, since each dispatch may replace the state and a kept object would be out of date.
  const podcasts = () => store.getState().podcasts;
  const events = () => store.getState().tracking.trackingEvents.map(({ screenName }) => screenName);
  // Does by hand what the PodcastPlayer component does when the chosen episode changes.
  const play = async () => {
    store.dispatch(setCurrentEpisode(episode));
    await control.follow();
  };
  return { ...device, store, services, control, podcasts, events, play };
}

describe('the control', () => {
  it('loads a chosen episode and goes on where the reader was', async () => {
    const { store, commands, podcasts, play, control } = await open();
    store.dispatch(storePodcastProgress('e1', 95.4));
    await play();
    // The position is sought after play, as load does it; 95.4 is passed on unrounded.
    expect(commands).toEqual(['unload', `load ${episode.audioUrl}`, 'play', 'seek 95.4']);
    expect(podcasts().switchedEpisode).toBe(false);

    commands.length = 0;
    // The episode is loaded by now and no longer marked as switched, so both changes give a plain
    // command and no new load.
    for (const isPlaying of [false, true]) {
      store.dispatch(setIsPlaying(isPlaying));
      await control.follow();
    }
    // Shutting down leaves no current episode, and follow then resets the player.
    store.dispatch(shutdownPlayer());
    await control.follow();
    expect(commands).toEqual(['pause', 'play', 'unload']);
  });

  it('plays the stored file while it is there', async () => {
    const { store, commands, play } = await open();
    store.dispatch(addLoadedEpisode('e1'));
    await play();
    // Marked as loaded, but without a file on the device, the episode must still play from its
    // stream.
    expect(commands).toContain(`load ${episode.audioUrl}`);
    const file = selectEpisodeFile(store.getState(), episode) ?? '';
    await documents.write(file, 'Ton');
    // Needed to have the episode loaded again; follow wouldn't look for the file while the same
    // track is active.
    store.dispatch(shutdownPlayer());
    await play();
    expect(commands).toContain(`load ${documents.toUrl(file)}`);
  });

  it('loads the episode of the last run when play is pressed, not before', async () => {
    const { store, commands, play, player, control } = await open();
    await play();
    store.dispatch(setIsPlaying(false));
    // Empties the player behind the store's back, as a restart would: the episode is still chosen,
    // but no track is active.
    await player.reset();
    commands.length = 0;
    await control.follow();
    // While paused, follow doesn't ask for a missing track, so nothing is loaded.
    expect(commands).toEqual(['pause']);
    store.dispatch(setIsPlaying(true));
    await control.follow();
    expect(commands).toEqual(['pause', 'unload', `load ${episode.audioUrl}`, 'play']);
  });

  it('stays silent when pause comes before the sound', async () => {
    const { store, commands, control, podcasts } = await open();
    store.dispatch(setCurrentEpisode(episode));
    // Not awaited, so that the pause arrives while the first load is under way. Both calls start a
    // load; the older round gives up, and the newer one reads isPlaying again before it would
    // play.
    const first = control.follow();
    store.dispatch(setIsPlaying(false));
    await Promise.all([first, control.follow()]);
    expect(commands).not.toContain('play');
    expect(podcasts()).toMatchObject({ switchedEpisode: false, isPlaying: false });
  });

  it('keeps a failed choice for the next try, but lives with a failed seek', async () => {
    const { store, silence, podcasts, play, control } = await open();
    store.dispatch(storePodcastProgress('e1', 20));
    // The failing play makes load return false, so switchedEpisode stays set and the next follow
    // loads once more.
    silence.failures.add('play');
    await play();
    expect(podcasts().switchedEpisode).toBe(true);
    silence.failures.clear();
    // A failed seek is caught on its own inside load: the episode plays from elsewhere, but counts
    // as loaded.
    silence.failures.add('seek 20');
    await control.follow();
    expect(podcasts().switchedEpisode).toBe(false);
  });

  it.each([
    [2, true, [500, 1000]],
    [3, false, [500, 1000]],
  ])('sets the player up after %i failures: %s', async (failures, isReady, waits) => {
    const { player, commands } = createTestPlayer();
    const store = await openTestStore({});
    const setUp = jest.spyOn(player, 'setUp');
    // Rejections are used up one per try; after them the player's own setUp runs.
    for (let count = 0; count < failures; count++) setUp.mockRejectedValueOnce(new Error('busy'));
    // Runs the callback right away as a microtask, so the test doesn't wait while the asked delays
    // are still recorded. They are 500 and 1000, the try's number times 500; the third failure is
    // followed by no delay.
    const timeouts = jest.spyOn(global, 'setTimeout').mockImplementation((run) => {
      queueMicrotask(run as () => void);
      return 0 as unknown as NodeJS.Timeout;
    });
    const result = await createPlayerControl(store, player).setUp();
    // Read before mockRestore, which forgets the calls.
    const delays = timeouts.mock.calls.map(([, delay]) => delay);
    timeouts.mockRestore();
    expect(result).toBe(isReady);
    expect(delays).toEqual(waits);
    expect(commands).toEqual(isReady ? ['setUp'] : []);
  });
});

describe('the playback service', () => {
  it('stores the position every five seconds, also through a pause in the stream', async () => {
    const { silence, device, podcasts, play, events } = await open();
    // Date.now is faked too, and the storing interval depends on it. The functions left real keep
    // promises and the store running.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
    await play();
    // Moves the position and the clock on together, one second and one progress event at a time.
    const hear = (seconds: number) => {
      for (let second = 0; second < seconds; second++) {
        silence.position += 1;
        jest.advanceTimersByTime(1000);
        device().tellProgress();
      }
    };
    hear(4);
    expect(podcasts().startedEpisodes).toEqual({});
    device().tellState('buffering');
    expect(podcasts().isBuffering).toBe(true);
    device().tellState('playing');
    await Promise.resolve();
    // Seven seconds have been heard in all. The fifth was stored and the next storing is due at
    // ten, so 5 remains.
    hear(3);
    expect(podcasts()).toMatchObject({ isBuffering: false, startedEpisodes: { e1: 5 } });
    // The gap in the stream must not be reported as the end of a stretch.
    expect(events()).toEqual([]);
  });

  it('reports each stretch that was heard once', async () => {
    const { store, silence, control, play, events } = await open();
    await play();
    // 754.9 seconds are 12 minutes and 34 seconds; the fraction is cut off.
    silence.position = 754.9;
    store.dispatch(setIsPlaying(false));
    await control.follow();
    // The second pause comes when the stretch is already closed and must add no event.
    await control.follow();
    expect(events()).toEqual(['Episode e1 | posStarted 0:00 | posStopped 12:34']);
  });

  it('ends with the episode', async () => {
    const { silence, device, podcasts, play } = await open();
    await play();
    silence.position = 300;
    device().tellState('ended');
    // The service awaits the track before it acts, so pending promises get a turn first.
    await new Promise(setImmediate);
    // An episode heard to its end is listed as played and loses its stored position, so it would
    // start from the beginning next time.
    expect(podcasts()).toMatchObject({ playedEpisodes: ['e1'], startedEpisodes: {}, isPlaying: false });
    expect(podcasts().currentEpisode).toBeUndefined();
  });

  it('lets the buttons show what the system’s controls have done', async () => {
    const { silence, device, commands, podcasts, play, services } = await open();
    // Started again, it still answers once.
    services();
    await play();
    commands.length = 0;
    device().tellRemote('remotePause', undefined);
    expect(podcasts().isPlaying).toBe(false);
    device().tellRemote('remotePlay', undefined);
    expect(podcasts().isPlaying).toBe(true);
    device().tellState('paused');
    expect(podcasts().isPlaying).toBe(false);
    silence.position = 40;
    device().tellRemote('remoteJumpForward', { interval: 30 });
    // From 70, a jump back by 100 ends at 0 and not below.
    device().tellRemote('remoteJumpBackward', { interval: 100 });
    device().tellRemote('remoteSeek', { position: 12 });
    // Without a position there is nothing to seek; the service just logs it, and no command
    // follows.
    device().tellRemote('remoteSeek', {});
    device().tellRemote('remoteNext', undefined);
    expect(commands).toEqual(['pause', 'play', 'pause', 'seek 70', 'seek 0', 'seek 12']);
    services.cleanup();
    // With the listeners gone, the remote play changes nothing.
    device().tellRemote('remotePlay', undefined);
    expect(podcasts().isPlaying).toBe(false);
  });

  it('shows that nothing is heard after a failure', async () => {
    const { device, podcasts, play, player } = await open();
    await play();
    device().tellState('error');
    expect(podcasts().isPlaying).toBe(false);
    // With no active track left, pressing play makes follow load the episode anew instead of
    // playing into nothing.
    expect(await player.getActiveTrackIndex()).toBeUndefined();
  });
});

it('writes times', () => {
  // writePlace leaves the minutes unpadded, for tracking texts.
  expect([writePlace(754.9), writePlace(5)]).toEqual(['12:34', '0:05']);
  // writeTime pads to two digits, shows hours from 3600 seconds on and cuts fractions, so 59.9
  // isn't yet a minute. Below zero it stays at 00:00, as when a position runs past the duration.
  expect([5025, 754, 59.9, 3600, 3599, -3].map(writeTime)).toEqual([
    '01:23:45',
    '12:34',
    '00:59',
    '01:00:00',
    '59:59',
    '00:00',
  ]);
});
