import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { createTrackPlayer, type Sound } from './createTrackPlayer';

const UPDATE_INTERVAL = 500;

/** Android plays nothing when the cover has half an address, such as "//cdn.example/cover.jpg". */
const isWhole = (address: string | undefined) => address && /^(https?|file):/i.test(address);

export const audioPlayer = createTrackPlayer(async ({ tellState, tellProgress }): Promise<Sound> => {
  await setAudioModeAsync({ shouldPlayInBackground: true, interruptionMode: 'doNotMix', playsInSilentMode: true });
  const player = createAudioPlayer(null, { updateInterval: UPDATE_INTERVAL });

  player.addListener('playbackStatusUpdate', ({ error, didJustFinish, isBuffering, playing }) => {
    if (error) tellState('error');
    else if (didJustFinish) tellState('ended');
    else if (isBuffering) tellState('buffering');
    // The event may be older than the last command, which would then look like one from outside.
    else if (playing && player.playing) tellState('playing');
    else if (!player.playing && !player.isBuffering) tellState('paused');
    tellProgress();
  });

  return {
    load({ url, title, artist, artwork }) {
      player.replace({ uri: url });
      // Without the system's controls, sound in the background ends after some minutes.
      player.setActiveForLockScreen(
        true,
        { title, artist, artworkUrl: isWhole(artwork) ? artwork : undefined },
        { showSeekForward: true, showSeekBackward: true },
      );
    },
    unload() {
      player.pause();
      player.setActiveForLockScreen(false);
    },
    play: async () => player.play(),
    pause: () => player.pause(),
    seekTo: (position) => player.seekTo(position),
    position: () => player.currentTime,
    duration: () => player.duration,
  };
});
