/*
 * Gives the large player its buttons and turns presses into store actions or seeks. Playing,
 * pausing and stopping go through the store, and the player control follows from there. Jumps
 * change nothing in the store here: they go to the seekBy of the caller, which holds the episode's
 * place.
 */
import { StyleSheet, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { shutdownPlayer, toggleIsPlaying } from '@/store/slices/podcasts';
import { PlayerButton } from './PlayerButton';

/**
 * Seconds of one jump. createPlayerControl gives the system's controls the same 30, so both must
 * change together to stay alike.
 */
const JUMP = 30;

type Props = { jumpSize: number; playSize: number; seekBy: (seconds: number) => void };

/** Play and pause, with a jump on either side. */
export function PlayerControls({ jumpSize, playSize, seekBy }: Props) {
  const dispatch = useAppDispatch();
  // Icon and label name what a press will do, not what is going on: while this is true the button
  // offers pause.
  const isPlaying = useAppSelector((state) => state.podcasts.isPlaying);
  return (
    <View style={styles.row}>
      <PlayerButton
        icon="double-left"
        size={jumpSize}
        hitSlop={16}
        label={locale('shell.player.back')}
        testName="back"
        onPress={() => seekBy(-JUMP)}
      />
      <PlayerButton
        icon={isPlaying ? 'pause-circle' : 'play-circle'}
        size={playSize}
        style={styles.play}
        label={locale(isPlaying ? 'shell.player.pause' : 'shell.player.play')}
        testName="toggle"
        onPress={() => dispatch(toggleIsPlaying())}
      />
      <PlayerButton
        icon="double-right"
        size={jumpSize}
        hitSlop={16}
        label={locale('shell.player.forward')}
        testName="forward"
        onPress={() => seekBy(JUMP)}
      />
    </View>
  );
}

/** Ends playing and takes the player away. */
export function PowerButton({ style }: { style: { top: number; right: number } }) {
  const dispatch = useAppDispatch();
  return (
    <PlayerButton
      icon="power-off"
      size={20}
      style={[styles.power, style]}
      label={locale('shell.player.stop')}
      testName="stop"
      onPress={() => dispatch(shutdownPlayer())}
    />
  );
}

/**
 * The power button is taken out of the flow, so the top and right it is given count from the view
 * around it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  play: { marginHorizontal: 16 },
  power: { position: 'absolute' },
});
