import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { applog } from '@/foundation/log/applog';
import { EmbeddedPlayer } from '@/platform/embeddedPlayer';
import { articleTestID } from '@/ui/kit/testIds';
import { findVideoId, getPlayerAddress } from './videoAddress';

const log = applog.extend('ArticleViewYoutube');

/** The video that an element of the text embeds. */
export function ArticleViewYoutube({ node }: { node: string }) {
  const videoId = findVideoId(node);
  useEffect(() => {
    if (!videoId) log.warn(`youtubeVideoHtml: not found: ${node}`);
  }, [videoId, node]);
  return videoId ? (
    <View style={styles.frame} {...articleTestID('video')}>
      <EmbeddedPlayer source={{ uri: getPlayerAddress(videoId) }} style={styles.player} accessibilityLabel="Video" />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch', marginVertical: 10 },
  player: { height: 300, width: '100%' },
});
