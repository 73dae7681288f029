/*
 * Puts the real track player on a sound that only writes down its commands, in order. Tests change
 * `silence` to set the position, the duration and the commands that fail, and report through
 * `device` what a real sound would.
 */
import { createTrackPlayer, type Sound, type SoundEvents } from './createTrackPlayer';

/** A silent player: tests say what it would play and what happens to it. */
export function createTestPlayer() {
  let events: SoundEvents | undefined;
  const commands: string[] = [];
  const silence = { position: 0, duration: 0, failures: new Set<string>() };
  const run = (command: string, name = command) => {
    commands.push(command);
    // The command is written down even when it fails. Failures go by the short name: "load" in the
    // set fails `load` for every address.
    if (silence.failures.has(name)) throw new Error(`${name} failed`);
  };
  const player = createTrackPlayer(async (given): Promise<Sound> => {
    run('setUp');
    events = given;
    return {
      load: ({ url }) => run(`load ${url}`, 'load'),
      unload() {
        run('unload');
        silence.position = 0;
      },
      async play() {
        run('play');
        given.tellState('playing');
      },
      pause() {
        run('pause');
        given.tellState('paused');
      },
      async seekTo(position) {
        run(`seek ${position}`, 'seek');
        silence.position = position;
      },
      position: () => silence.position,
      duration: () => silence.duration,
    };
  });
  const device = (): SoundEvents => {
    if (!events) throw new Error('the player is not set up');
    return events;
  };
  return { player, silence, commands, device };
}

export const { player: audioPlayer } = createTestPlayer();
