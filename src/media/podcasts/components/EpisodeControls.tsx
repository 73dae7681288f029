/*
 * Provides the two controls of an episode, one to play or pause it and one to download or remove
 * its audio file. Both draw what the EpisodeState handed in by the row says and keep no state of
 * their own. A press dispatches to the store, and the control changes once a new state comes back
 * from there. Work in progress is shown by an activity indicator in place of the button.
 */
import { StyleSheet } from 'react-native';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch } from '@/store/hooks';
import { setCurrentEpisode, setIsPlaying } from '@/store/slices/podcasts';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useListingLabelColor, useListingLightLabelColor } from '@/ui/look/listingColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { deleteAudioFile, loadAudioFile } from '../feeds/episodeFiles';
import type { EpisodeState } from '../useEpisodeState';
import { PodcastStoppableActivityIndicator } from './PodcastStoppableActivityIndicator';

type ButtonProps = {
  icon: string;
  size: number;
  color: string;
  /**
   * Used twice: pause gives the spoken text under shell.player.pause and the test id
   * episode_pause. A new label therefore needs a translation too.
   */
  label: string;
  disabled?: boolean;
  onPress: () => void;
};

function EpisodeButton({ icon, size, color, label, disabled, onPress }: ButtonProps) {
  const { disabledTextColor } = useDefaultColors();
  return (
    <PressArea
      size={size}
      disabled={disabled}
      accessibilityLabel={locale(`shell.player.${label}`)}
      style={disabled && styles.disabled}
      onPress={onPress}
      {...buttonTestID(`episode_${label}`)}
    >
      <IconViewConfig name={icon} size={size} color={disabled ? disabledTextColor : color} />
    </PressArea>
  );
}

type Props = { episode: PodcastEpisode; state: EpisodeState };

/**
 * Play hands over the episode, since the player may hold another one; pausing concerns whatever is
 * playing and needs none.
 */
export function PlayControl({ episode, state: { isBuffering, isPlaying, isAvailable } }: Props) {
  const dispatch = useAppDispatch();
  const color = useListingLabelColor();
  const lightColor = useListingLightLabelColor();
  const pause = () => dispatch(setIsPlaying(false));
  const button = { size: 32, disabled: !isAvailable };
  // Comes before the test of isPlaying, so buffering wins if both are true. The indicator ignores
  // isAvailable and can be pressed to pause even when the buttons would be disabled.
  if (isBuffering) return <PodcastStoppableActivityIndicator size={32} innerIcon="cross" onPress={pause} />;
  return isPlaying ? (
    <EpisodeButton {...button} icon="pause-circle" color={color} label="pause" onPress={pause} />
  ) : (
    <EpisodeButton
      {...button}
      icon="play-circle"
      color={lightColor}
      label="play"
      onPress={() => dispatch(setCurrentEpisode(episode))}
    />
  );
}

/**
 * Downloading wins over the other states. Removing a file stays possible when the episode is not
 * available, for instance without a connection, while the download button is disabled then.
 */
export function DownloadControl({ episode, state: { isDownloading, isDownloaded, isAvailable, isReachable } }: Props) {
  const dispatch = useAppDispatch();
  const color = useListingLabelColor();
  if (isDownloading) return <PodcastStoppableActivityIndicator size={20} innerIcon="cross" />;
  return isDownloaded ? (
    <EpisodeButton
      size={20}
      icon="trash"
      color={color}
      label="remove"
      onPress={() => void dispatch(deleteAudioFile(episode))}
    />
  ) : (
    <EpisodeButton
      size={20}
      icon="download"
      color={color}
      label="download"
      disabled={!isAvailable}
      onPress={() => void dispatch(loadAudioFile(episode, isReachable))}
    />
  );
}

// In the dark the colour alone would not look dimmed.
const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });
