/*
 * Makes the cover a button that toggles the large player, and lays the moving bars over it while
 * the episode sounds. Both the small player and the large layouts use it, so its spoken label
 * depends on the size the store names.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { toggleLargePlayer } from '@/store/slices/podcasts';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { Cover } from '../components/Cover';
import { PodcastWaveForm } from './PodcastWaveForm';

type Props = { imageUrl: string | undefined; size: number; style?: StyleProp<ViewStyle> };

/** The cover of the episode in the player. It shows when there is sound, and opens and closes the large player. */
export function PlayingCover({ imageUrl, size, style }: Props) {
  const dispatch = useAppDispatch();
  const isLarge = useAppSelector((state) => state.podcasts.largePlayer);
  // isPlaying tells what the reader wants and can stay true while the stream is still filling, so
  // the bars need both conditions.
  const isHeard = useAppSelector(({ podcasts }) => podcasts.isPlaying && !podcasts.isBuffering);
  return (
    <PressArea
      size={size}
      style={style}
      accessibilityLabel={locale(isLarge ? 'shell.player.close' : 'shell.player.open')}
      onPress={() => dispatch(toggleLargePlayer())}
      {...buttonTestID('podcast_cover')}
    >
      <Cover imageUrl={imageUrl} width={size} height={size}>
        {isHeard ? <PodcastWaveForm /> : null}
      </Cover>
    </PressArea>
  );
}
