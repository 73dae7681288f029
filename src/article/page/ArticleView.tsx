import { memo, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { selectConfig, useConfig } from '@/config/accessors/configValue';
import type { ArticleLayout } from '@/config/formats/articleLayout';
import { assignArticleLayoutImage } from '@/config/loading/article/assignArticleLayoutImage';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getPaddingWidth } from '@/config/look/insets';
import type { ArticleRef } from '@/foundation/records/article';
import type { EditionInfo } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { GridError } from '@/grid/components/GridError';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { trackArticle } from '@/tracking/trackArticle';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { RefreshControl } from '@/ui/kit/RefreshControl';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { selectArticleConfig, useArticleConfig } from '../articleConfig';
import { ArticleViewContent } from './ArticleViewContent';
import type { ArticleImageEntry } from './listArticleImages';
import { ReadProgress } from './ReadProgress';
import { useArticleData } from './useArticleData';
import { useArticleImages } from './useArticleImages';
import { getReadShare, useArticleTracking } from './useArticleTracking';

type Size = { width: number; height: number };

export type ArticleViewProps = {
  article: ArticleRef;
  isVisible: boolean;
  artLayoutConf: ArticleLayout;
  editionInfo: EditionInfo | undefined;
  channel: string;
  pubday: string | undefined;
  pubDateFormat: string;
  locationDateFormat: string;
  viewSize: Size;
  /** The reader tries other text sizes on the article on show. */
  fontViewVisible: boolean;
  headerHeight: number;
  /** How far the header has made room for the text. */
  headerShift: Animated.AnimatedInterpolation<number>;
  /** The article has been drawn, or it is known that it can't be. */
  isLoaded: () => void;
  setImageList: (list: ArticleImageEntry[], uuid: string) => void;
  onHeaderVisibilityChange: (change: number, offset: number) => void;
  openNextArticle: (() => void) | undefined;
  openPreviousArticle: (() => void) | undefined;
};

const UNLIMITED = 9999;
const IMAGE_WIDTH = 500;
/** Milliseconds between two reports of the position. */
const PAUSE = 100;

const reportReading =
  (
    article: ArticleRef,
    edition: string | undefined,
    editionId: string | undefined,
    seconds: number,
    share: number,
  ): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    trackArticle(
      article,
      selectArticleConfig(state)?.elementSettings,
      selectConfig(state, 'analytics'),
      selectConfig(state, 'object'),
      getConfigEdition(state.paperConfig.editions, edition) ?? edition,
      editionId ? state.editionlist.data[editionId]?.pageno : undefined,
      seconds,
      share,
      dispatch,
    );
  };

/** One article of the reader. */
export const ArticleView = memo(function ArticleView(props: ArticleViewProps) {
  const { article, isVisible, artLayoutConf, editionInfo, pubday, viewSize, fontViewVisible } = props;
  const { isLoaded, setImageList } = props;
  const { uuid } = article;
  const config = useArticleConfig();
  const elements = config?.elementSettings;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const edition = article.edition ?? editionInfo?.name;
  const place = { article, pubday, edition };
  const { articleData, hasFailed, ...refresh } = useArticleData({
    ...place,
    channel: article.channel || props.channel,
    isVisible,
  });
  const images = useArticleImages(place, articleData, elements);
  const day = useAppSelector(({ contentData }) => pubday ?? contentData.articlelist[uuid]?.pubday);
  const mainSheet = useAppSelector((state) => state.article.layout);
  const triedSheet = useAppSelector((state) => state.article.layoutCurView);

  const [scrollY] = useState(() => new Animated.Value(0));

  const imageList = images?.imageList;
  useEffect(() => {
    if (imageList || hasFailed) isLoaded();
  }, [isLoaded, imageList, hasFailed]);
  useEffect(() => {
    if (isVisible && imageList) setImageList(imageList, uuid);
  }, [isVisible, imageList, setImageList, uuid]);

  const backgroundColor = getConfigBackgroundColor(customColors, artLayoutConf.mainFrame, scheme);
  const notice = (message: string) => (
    <View style={[styles.notice, { backgroundColor, paddingTop: props.headerHeight }]}>
      <View style={styles.noticeBox}>
        <GridError message={message} />
      </View>
    </View>
  );
  if (!elements) return notice(locale('article.noelementnames'));
  if (hasFailed) return notice(locale('article.networkerror'));

  const sheet = (fontViewVisible && isVisible && triedSheet) || mainSheet;
  if (!articleData || !images || !sheet) return <ViewWait backgroundColor={backgroundColor} />;
  const withImage = assignArticleLayoutImage(sheet, artLayoutConf, customColors, scheme, {
    frame: viewSize,
    ratio: images.ratio ?? 1,
    maxWidth: artLayoutConf.maxWidth || IMAGE_WIDTH,
  });
  const deviceWidth =
    Math.min(viewSize.width, artLayoutConf.maxWidth || UNLIMITED) - getPaddingWidth(artLayoutConf.mainFrame);

  return (
    <View style={[styles.fill, { backgroundColor }]} testID="test_screen_article">
      <ScrolledArticle {...props} {...refresh} edition={edition} scrollY={scrollY}>
        <ArticleViewContent
          article={article}
          articleData={articleData}
          images={images}
          articleLayoutConfig={artLayoutConf}
          myStyles={withImage.sheet}
          editionInfo={editionInfo}
          channel={props.channel}
          pubday={day}
          pubDateFormat={props.pubDateFormat}
          locationDateFormat={props.locationDateFormat}
          deviceWidth={deviceWidth}
          isVisible={isVisible}
          scrollY={scrollY}
          openNextArticle={props.openNextArticle}
          openPreviousArticle={props.openPreviousArticle}
        />
      </ScrolledArticle>
    </View>
  );
});

type ScrolledProps = ArticleViewProps & {
  edition: string | undefined;
  refreshing: boolean;
  onRefresh: () => void;
  scrollY: Animated.Value;
  children: ReactNode;
};

/** What is seen of an article, and for how long. */
function ScrolledArticle({ article, isVisible, edition, refreshing, onRefresh, children, ...props }: ScrolledProps) {
  const { uuid } = article;
  const { viewSize, headerHeight, headerShift, scrollY, onHeaderVisibilityChange } = props;
  const dispatch = useAppDispatch();
  const config = useArticleConfig();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const isSmooth = useConfig('commonGui.animation.imageView') === true;
  const scroller = useRef<ScrollView>(null);
  const [position, setPosition] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [viewHeight, setViewHeight] = useState(0);
  const last = useRef({ offset: 0, time: 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: an article begins at its top whenever it is turned to
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ y: 0, animated: false });
    last.current.offset = 0;
    scrollY.setValue(0);
  }, [isVisible, uuid, scrollY]);

  useArticleTracking(uuid, isVisible, (seconds) =>
    dispatch(
      reportReading(
        article,
        edition,
        props.editionInfo?.uuid,
        seconds,
        getReadShare(contentHeight, viewHeight, position),
      ),
    ),
  );

  const onScroll = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
    const { y } = nativeEvent.contentOffset;
    scrollY.setValue(y);
    const { offset, time } = last.current;
    const now = Date.now();
    if (now - time > PAUSE) {
      setPosition(y);
      last.current.time = now;
    }
    if (isVisible && Math.abs(y - offset) > 0.1) onHeaderVisibilityChange(y - offset, y);
    last.current.offset = y;
  };

  return (
    <>
      <Animated.ScrollView
        ref={scroller}
        style={styles.fill}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={isSmooth ? 10 : 16}
        onScroll={onScroll}
        onContentSizeChange={(_width: number, height: number) => setContentHeight(height)}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => setViewHeight(nativeEvent.layout.height)}
        refreshControl={
          config?.allowRefreshContent !== false && isOnline ? (
            <RefreshControl refreshing={refreshing} onRefresh={onRefresh} progressViewOffset={headerHeight} />
          ) : undefined
        }
      >
        <Animated.View
          style={[
            styles.content,
            {
              minHeight: viewHeight || viewSize.height,
              paddingTop: headerHeight,
              transform: [{ translateY: headerShift }],
            },
          ]}
        >
          {children}
        </Animated.View>
      </Animated.ScrollView>
      <Animated.View
        pointerEvents="none"
        style={[styles.progress, { top: headerHeight, transform: [{ translateY: headerShift }] }]}
      >
        <ReadProgress width={viewSize.width} share={position / (contentHeight - viewHeight)} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { alignItems: 'center' },
  progress: { position: 'absolute', left: 0 },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  noticeBox: { minHeight: 96, width: '100%', maxWidth: 420 },
});
