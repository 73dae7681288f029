import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { applog } from '@/foundation/log/applog';
import { EmbeddedPlayer } from '@/platform/embeddedPlayer';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { articleTestID } from '@/ui/kit/testIds';
import { ArticleOnShow } from './ArticleOnShow';
import { findVideoId, getPlayerAddress } from './videoAddress';

const log = applog.extend('ArticleViewYoutube');

/**
 * The video that an element of the text embeds. It ends when the article is left. Its place stays empty until there has
 * been a network for it.
 */
export function ArticleViewYoutube({ node }: { node: string }) {
  const isOnShow = useContext(ArticleOnShow);
  const videoId = findVideoId(node);
  const isOffline = useNetInfo()?.isInternetReachable === false;
  const [hasPlayer, setHasPlayer] = useState(!isOffline);
  if (!hasPlayer && !isOffline) setHasPlayer(true);
  useEffect(() => {
    if (!videoId) log.warn(`youtubeVideoHtml: not found: ${node}`);
  }, [videoId, node]);
  return videoId ? (
    <View style={styles.frame} {...articleTestID('video')}>
      {hasPlayer && isOnShow ? (
        <EmbeddedPlayer source={{ uri: getPlayerAddress(videoId) }} style={styles.player} accessibilityLabel="Video" />
      ) : null}
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch', marginVertical: 10, height: 300, backgroundColor: 'rgba(128, 128, 128, 0.15)' },
  player: { height: 300, width: '100%' },
});
