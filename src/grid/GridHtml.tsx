/*
 * Shows web content in a cell, fitted into the measured room in the proportions that the config
 * gives. GridHtml checks the config and works out the box, then hands over to Player for video or
 * to Content for everything else. Both wait until it is known whether the network can be reached.
 * Content loads the page, keeps a picture of it after loading and shows that picture when offline.
 * Once the first page has loaded, top-level requests that lead elsewhere are opened by openPage
 * instead of in the cell.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGlobalUrl } from '@/config/accessors/globalUrl';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import type { HtmlConfig } from '@/config/formats/cells/html';
import { applicationNameForUserAgent } from '@/foundation/headers';
import { offlineAlert } from '@/foundation/offlineAlert';
import { locale } from '@/foundation/texts/locale';
import type { AppNavigation } from '@/navigation/routes';
import { EmbeddedPlayer } from '@/platform/embeddedPlayer';
import { Picture } from '@/platform/picture';
import { useAppSelector } from '@/store/hooks';
import { useReachable } from '@/ui/device/useReachable';
import { HeaderView } from '@/ui/kit/HeaderView';
import { NoConnection } from '@/ui/kit/NoConnection';
import { PressArea } from '@/ui/kit/PressArea';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { ZarnWebView } from '@/ui/kit/ZarnWebView';
import { GridError } from './components/GridError';
import { useBoxLook } from './components/useBoxLook';
import type { Size } from './layoutPage';
import { fillHtmlContent, findHtmlFault, isElsewhere } from './web/htmlContent';
import { layoutHtml } from './web/layoutHtml';
import { openPage } from './web/openPage';
import { keepOfflinePicture, useOfflinePicture } from './web/useOfflinePicture';

/** The part of a cell that web content reads; entries of lists have it too. */
type HtmlCell = Pick<GridCellConfig, 'htmlConfig' | 'containerTitle' | 'backgroundColor'>;

type Props = {
  /**
   * Just these three fields are read, which lets entries of lists be drawn like whole cells.
   */
  config: HtmlCell;
  /** The HTML is a page around the player of a video service, which needs an origin of its own. */
  isPlayer?: boolean;
};

/** A web page or a piece of HTML in its own proportions. What it leads to opens on a screen of its own. */
export function GridHtml({ config, isPlayer }: Props) {
  const { htmlConfig, containerTitle } = config;
  const { size, measured } = useMeasuredSize();
  const { backgroundColor } = useBoxLook(config);
  // The edition is also the key of Content below: changing it mounts a new web view with an empty
  // home, so the first page of the new edition may be redirected again.
  const edition = useAppSelector((state) => state.settingsReducer.mainEdition?.name);
  const fault = findHtmlFault(htmlConfig);
  // The second test tells the type checker that the config is there from here on.
  if (fault || !htmlConfig) return <GridError message={fault ?? ''} />;

  const { alignSelf } = htmlConfig;
  // Without a size the content counts as 1 by 1 and becomes a square.
  const { width = 1, height = 1 } = htmlConfig.size ?? {};
  // Undefined until the room is measured, so no web view is mounted before its box is known.
  const box = size && layoutHtml(size, { width, height }, alignSelf);
  // Content at the left edge takes its heading along. With any other alignment the heading keeps
  // its own.
  const title = { ...containerTitle, alignSelf: alignSelf === 'flex-start' ? alignSelf : containerTitle?.alignSelf };
  return (
    <View style={styles.fill}>
      {containerTitle?.text ? <HeaderView titleConfig={title} /> : null}
      <View {...measured} style={styles.fill}>
        {box ? (
          <View style={[styles.box, box, { backgroundColor }]}>
            {isPlayer ? (
              <Player config={htmlConfig} />
            ) : (
              <Content key={edition} config={htmlConfig} size={box} edition={edition} />
            )}
          </View>
        ) : null}
      </View>
    </View>
  );
}

function Player({ config }: { config: HtmlConfig }) {
  const isReachable = useReachable();
  // Undefined means not known yet. Drawing nothing avoids a short flash of the offline notice at
  // the start.
  if (isReachable === undefined) return null;
  if (!isReachable) return <NoConnection />;
  return <EmbeddedPlayer source={{ html: config.html ?? '' }} style={styles.fill} accessibilityLabel={config.title} />;
}

function Content({ config, size, edition }: { config: HtmlConfig; size: Size; edition: string | undefined }) {
  const navigation = useNavigation<AppNavigation>();
  const deviceUserAgent = useAppSelector((state) => state.session.userAgent);
  const isReachable = useReachable();
  // True just when the network is known to be out of reach, not while that is still open.
  const picture = useOfflinePicture(config, isReachable === false);
  // Gives either an address as a string or a source that the web view takes as it is. The hook
  // below runs in both cases, with undefined for the second, because hooks may not depend on a
  // condition.
  const filled = fillHtmlContent(config, size.height, edition);
  const url = useGlobalUrl(typeof filled === 'string' ? filled : undefined);
  // Until the first page is there, the server may send the cell on to where the content really is.
  const home = useRef<string>(undefined);
  // The view that keepOfflinePicture is given. It is marked as not collapsable, since Android may
  // otherwise leave out a native view that merely wraps another.
  const view = useRef<View>(null);

  if (isReachable === undefined) return null;
  if (!isReachable) {
    // Undefined draws nothing for now, while any other empty value means that there is no picture
    // to fall back on.
    if (picture === undefined) return null;
    if (!picture) return <NoConnection />;
    return (
      <PressArea style={styles.fill} accessibilityLabel={config.title} onPress={() => void offlineAlert()}>
        <Picture source={picture} style={styles.fill} contentFit="contain" accessibilityLabel="" />
      </PressArea>
    );
  }

  const title = config.title || locale('global.advertisement');
  // Opens an address outside the cell, with the cell's title and script setting and the user agent
  // built from that of the device.
  const leave = (address: string) =>
    openPage(navigation, {
      url: address,
      title,
      userAgent: applicationNameForUserAgent(deviceUserAgent),
      sharingAllowed: true,
      javaScriptEnabled: config.javaScriptEnabled,
    });
  return (
    <View ref={view} collapsable={false} style={styles.fill}>
      <ZarnWebView
        source={typeof filled === 'string' ? { uri: url ?? '' } : filled}
        style={styles.page}
        accessibilityLabel={config.title}
        onLoad={({ nativeEvent }) => {
          // Set once, by the first load. Later loads within the cell leave it alone, so requests
          // are compared with where the content began.
          if (!home.current) home.current = nativeEvent.url;
          // Runs after each load and is not waited for.
          void keepOfflinePicture(config, view.current);
        }}
        onShouldStartLoadWithRequest={({ url: address, isTopFrame }) => {
          // Requests of inner frames and those before the first load stay in the cell. After that
          // a top-level request stays unless isElsewhere tells it apart from home. Returning false
          // stops the web view from loading it, and leave takes over.
          const isOwn = !isTopFrame || !home.current || !isElsewhere(address, home.current);
          if (!isOwn) leave(address);
          return isOwn;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  box: { position: 'absolute', overflow: 'hidden' },
  page: { flex: 1, backgroundColor: 'transparent' },
});
