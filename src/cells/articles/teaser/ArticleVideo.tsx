import { useIsFocused } from '@react-navigation/native';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ArticleListContentBox } from '@/config/formats/cells/articleList';
import { documents } from '@/platform/documents';
import { useAppState } from '@/ui/device/AppStateProvider';
import type { Frame } from './teaserRects';

type Props = { layout: NonNullable<ArticleListContentBox['video']>; rect: Frame; file: string };

/** The moving picture of a teaser. It has no sound: nobody has asked for it. */
export function ArticleVideo({ layout, rect, file }: Props) {
  const isFocused = useIsFocused();
  // The player stops by itself in the background, but doesn't go on.
  const isWatched = useAppState() !== 'background' && isFocused;
  const player = useVideoPlayer(documents.toUrl(file), (created) => {
    created.muted = true;
    created.loop = layout.repeat === true;
  });

  useEffect(() => {
    if (isWatched) player.play();
    else player.pause();
  }, [player, isWatched]);

  return (
    <View style={[styles.place, rect]} pointerEvents="none">
      {/* Other surfaces lie over the texts and ignore round corners. */}
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="cover"
        surfaceType="textureView"
        style={styles.fill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute' }, fill: { width: '100%', height: '100%' } });
