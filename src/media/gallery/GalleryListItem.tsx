/*
 * Draws one entry of a media list as a tile, with the entry's linked page in a web view inside it.
 * The tile's props go on to MediaTile, and the page itself neither scrolls nor bounces.
 */
import { StyleSheet } from 'react-native';
import { applog } from '@/foundation/log/applog';
import { useAppSelector } from '@/store/hooks';
import { ViewWait } from '@/ui/kit/ViewWait';
import { ZarnWebView } from '@/ui/kit/ZarnWebView';
import { MediaTile, type TileProps } from '../lists/MediaTile';

const log = applog.extend('GalleryListItem');

/** A gallery of the web site, which opens its page. */
export function GalleryListItem(props: TileProps) {
  const { link, title } = props.item;
  const userAgent = useAppSelector((state) => state.session.userAgent);
  // No tile at all until the store has a user agent; the selector then renders it again.
  if (!userAgent) return null;
  return (
    <MediaTile {...props} iconName={props.config.icon?.name} log={log}>
      <ZarnWebView
        source={{ uri: link ?? '' }}
        userAgent={userAgent}
        accessibilityLabel={title}
        style={styles.page}
        scalesPageToFit
        sharedCookiesEnabled
        scrollEnabled={false}
        bounces={false}
        startInLoadingState
        renderLoading={() => <ViewWait />}
      />
    </MediaTile>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
