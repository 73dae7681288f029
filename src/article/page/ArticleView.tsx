/*
 * Loads one article with its images and draws it in a scrolling frame, or shows a notice or a
 * waiting view instead. Data from useArticleData feeds useArticleImages, and the resulting list
 * triggers the reports to the parent through isLoaded and onShown. The style sheet from the store
 * is fitted to the image's ratio and the view before the content gets it. One scroll value is
 * shared by the scrolling frame and the content, and ArticleOnShow tells the media inside whether
 * this article is the visible one.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { ArticleLayout } from '@/config/formats/articleLayout';
import { assignArticleLayoutImage } from '@/config/loading/article/assignArticleLayoutImage';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getPaddingWidth } from '@/config/look/insets';
import type { ArticleRef } from '@/foundation/records/article';
import type { EditionInfo } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { GridError } from '@/grid/components/GridError';
import { useAppSelector } from '@/store/hooks';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useArticleConfig } from '../articleConfig';
import { ArticleOnShow } from '../media/ArticleOnShow';
import { ArticleViewContent } from './ArticleViewContent';
import type { ArticleImageEntry } from './listArticleImages';
import { ScrolledArticle } from './ScrolledArticle';
import { useArticleData } from './useArticleData';
import { useArticleImages } from './useArticleImages';

type Size = { width: number; height: number };

export type ArticleViewProps = {
  article: ArticleRef;
  isVisible: boolean;
  artLayoutConf: ArticleLayout;
  editionInfo: EditionInfo | undefined;
  channel: string;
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
  /** Tells of the article on show, with the issue that it belongs to. */
  onShown: (article: ArticleRef, images: ArticleImageEntry[]) => void;
  onHeaderVisibilityChange: (change: number, offset: number) => void;
  openNextArticle: (() => void) | undefined;
  openPreviousArticle: (() => void) | undefined;
};

/**
 * Stands for no limit when the layout names no maxWidth, so the width of the view decides.
 */
const UNLIMITED = 9999;
/**
 * Limits the image when the layout names no maxWidth; the text has no such limit then.
 */
const IMAGE_WIDTH = 500;
/** One article of the reader. */
export const ArticleView = memo(function ArticleView(props: ArticleViewProps) {
  const { isVisible, artLayoutConf, editionInfo, viewSize, fontViewVisible } = props;
  // Both callbacks are dependencies of the effects below, and memo compares props shallowly. A
  // parent that passes new functions on each render would redraw the article and run the effects
  // again.
  const { isLoaded, onShown } = props;
  const config = useArticleConfig();
  const elements = config?.elementSettings;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The article's own channel wins for loading its data, while ArticleViewContent receives the
  // channel of the props.
  const channel = props.article.channel || props.channel;
  // The fields not named here are gathered in refresh and handed to ScrolledArticle after the
  // props, so they win over props of the same name.
  const {
    article: found,
    articleData,
    isRenewed,
    hasFailed,
    ...refresh
  } = useArticleData({
    article: props.article,
    channel,
    isVisible,
  });
  // Until the data hook has found the article, the reference from the props stands in for it, so
  // images and effects have something to work with.
  const article = found ?? props.article;
  const images = useArticleImages(article, articleData, isRenewed, elements);
  const mainSheet = useAppSelector((state) => state.article.layout);
  const triedSheet = useAppSelector((state) => state.article.layoutCurView);

  // The initializer runs once, so the value keeps its identity for the life of the component. A
  // new one on each render would reset the position and part the scrolling frame from the content
  // that follows it.
  const [scrollY] = useState(() => new Animated.Value(0));

  const imageList = images?.imageList;
  // A failure counts as loaded too, so the parent doesn't wait for an article that can't be drawn.
  // The effect runs again when the list is replaced, so isLoaded can be called more than once.
  useEffect(() => {
    if (imageList || hasFailed) isLoaded();
  }, [isLoaded, imageList, hasFailed]);
  // Reports when the article becomes visible with its list at hand, and again when the article or
  // the list changes while it is visible.
  useEffect(() => {
    if (isVisible && imageList) onShown(article, imageList);
  }, [isVisible, imageList, onShown, article]);

  const backgroundColor = getConfigBackgroundColor(customColors, artLayoutConf.mainFrame, scheme);
  const notice = (message: string) => (
    <View style={[styles.notice, { backgroundColor, paddingTop: props.headerHeight }]}>
      <View style={styles.noticeBox}>
        <GridError message={message} />
      </View>
    </View>
  );
  // The early returns start here, below the last hook, because hooks may not be skipped between
  // renders.
  if (!elements) return notice(locale('article.noelementnames'));
  if (hasFailed) return notice(locale('article.networkerror'));

  // Only the visible article follows the sizes being tried; others keep the main sheet. Without a
  // tried sheet the main one serves here as well.
  const sheet = (fontViewVisible && isVisible && triedSheet) || mainSheet;
  if (!articleData || !images || !sheet) return <ViewWait backgroundColor={backgroundColor} />;
  // An unknown ratio counts as 1, a square, so that the sheet can be worked out before the image's
  // shape is known.
  const withImage = assignArticleLayoutImage(sheet, artLayoutConf, customColors, scheme, {
    frame: viewSize,
    ratio: images.ratio ?? 1,
    maxWidth: artLayoutConf.maxWidth || IMAGE_WIDTH,
  });
  // The room inside the main frame: a view of 1024 with a maxWidth of 700 and paddings of 40
  // leaves 660.
  const deviceWidth =
    Math.min(viewSize.width, artLayoutConf.maxWidth || UNLIMITED) - getPaddingWidth(artLayoutConf.mainFrame);

  return (
    <View style={[styles.fill, { backgroundColor }]} testID="test_screen_article">
      <ArticleOnShow value={isVisible}>
        <ScrolledArticle
          {...props}
          {...refresh}
          article={article}
          textSize={sheet.defaultText?.fontSize}
          scrollY={scrollY}
        >
          <ArticleViewContent
            article={article}
            articleData={articleData}
            images={images}
            articleLayoutConfig={artLayoutConf}
            myStyles={withImage.sheet}
            editionInfo={editionInfo}
            channel={props.channel}
            pubDateFormat={props.pubDateFormat}
            locationDateFormat={props.locationDateFormat}
            deviceWidth={deviceWidth}
            isVisible={isVisible}
            scrollY={scrollY}
            openNextArticle={props.openNextArticle}
            openPreviousArticle={props.openPreviousArticle}
          />
        </ScrolledArticle>
      </ArticleOnShow>
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  noticeBox: { minHeight: 96, width: '100%', maxWidth: 420 },
});
