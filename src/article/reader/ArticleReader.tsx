/*
 * Runs the reading of a list of articles: a pager with the pages, a header laid over it, and tools
 * for font size, speech, bookmarks and turning. The position comes from useArticleNavigation;
 * swipes and turns by button both end in setArticleIndex, and list[index] then decides which
 * article the rest deals with. A page reports its article and images through onShown, and until
 * the first such report the navigator's header stays up instead of the reader's own. Speech and
 * images are matched by uuid, so those of one article don't show up with another.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { NavIcon, NavigationIslandIcon } from '@/config/formats/articleNavigation';
import { getBreakData } from '@/config/look/getBreakData';
import { applog } from '@/foundation/log/applog';
import type { ArticleRef } from '@/foundation/records/article';
import { GridError } from '@/grid/components/GridError';
import type { AppNavigation, ArticleParams } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { setArticleAlreadyRead } from '@/store/slices/articleReadList';
import type { PagerHandle } from '@/ui/kit/ZarnViewPager';
import { useArticleConfig, useArticleLayout } from '../articleConfig';
import type { ArticleImageEntry } from '../page/listArticleImages';
import { DATE_FORMAT } from '../page/writePubday';
import { ShareButton } from '../share/ShareButton';
import { ArticleNavigation } from '../tools/ArticleNavigation';
import { ArticleNavigationIsland } from '../tools/ArticleNavigationIsland';
import { FontSizeComp } from '../tools/FontSizeComp';
import { SpeechControls } from '../tools/SpeechControls';
import { ArticleHeader } from './ArticleHeader';
import { ArticleHeaderButtons } from './ArticleHeaderButtons';
import { ArticleViewPager } from './ArticleViewPager';
import { findNeighbour } from './articleList';
import { useArticleBookmark } from './useArticleBookmark';
import { DEFAULT_CHANNEL, useArticleNavigation } from './useArticleNavigation';
import { useArticleStyles } from './useArticleStyles';
import { useReaderHeaderHeight } from './useHeaderHeight';
import { useHeaderHiding } from './useHeaderHiding';
import { useNeighbourTitles } from './useNeighbourTitles';

const log = applog.extend('ArticleScreen');

type Props = {
  navigation: AppNavigation;
  params: Readonly<ArticleParams>;
  viewSize: { width: number; height: number };
};

/**
 * Applies when the configured margin is missing or 0.
 */
const BUTTON_MARGIN = 11;

/**
 * E-paper articles are dated with dateFormat, others with dateTimeFormat, and only the others can
 * have a format that names the place. Both results are always filled: with nothing configured,
 * each is DD.MM.YYYY.
 */
function useDateFormats(isEpaperArticle: boolean | undefined) {
  const { dateFormat, dateTimeFormat, locationDateTimeFormat } = useArticleConfig() ?? {};
  const pubDateFormat = (isEpaperArticle ? dateFormat : dateTimeFormat) || DATE_FORMAT;
  return {
    pubDateFormat,
    locationDateFormat: (isEpaperArticle ? undefined : locationDateTimeFormat) || pubDateFormat,
  };
}

/** Articles to swipe through, with the header and the tools around them. */
export function ArticleReader({ navigation, params, viewSize }: Props) {
  const { editionInfo, pages, channel = DEFAULT_CHANNEL, caller } = params;
  const dispatch = useAppDispatch();
  const config = useArticleConfig();
  // generation is the pager's key: when it changes, the pager is built anew and starts at the
  // index of that moment.
  const { navigationData, getArtIndex, setArticleIndex, generation } = useArticleNavigation(params);
  const { list, index } = navigationData;
  // Missing if the index has no entry, as in an empty list; uuid is then undefined, and the code
  // below has to allow for that.
  const entry = list[index];
  const uuid = entry?.uuid;
  const pager = useRef<PagerHandle>(null);
  const [isFontSizeShown, setShowFontSize] = useState(false);
  /** The article that is read aloud; another one on show ends that. */
  const [spoken, setSpoken] = useState<string>();
  // Derived by comparison, so no effect has to reset it when the article changes. The first check
  // keeps two undefined values from passing as a match.
  const isSpeechShown = uuid !== undefined && spoken === uuid;
  const startSpeech = () => setSpoken(uuid);
  const stopSpeech = () => setSpoken(undefined);
  // The latest report of a page. After a turn it can still be that of the previous article, so its
  // uuid is compared before its images are used.
  const [shown, setShown] = useState<{ article: ArticleRef; images: ArticleImageEntry[] }>();
  const layout = useArticleLayout(viewSize);
  // Undefined both while there is no layout and when the layout is an error; the error itself is
  // dealt with after the last hook.
  const artLayoutConf = layout && !('error' in layout) ? layout : undefined;
  useArticleStyles(artLayoutConf, isFontSizeShown);
  const formats = useDateFormats(params.isEpaperArticle);

  // Titles are looked up only where a navigation bar is configured, and the bar waits until they
  // are there.
  const titles = useNeighbourTitles({
    ...navigationData,
    isEnabled: config?.navigation !== undefined,
  });

  const hidesHeader = config?.headerButtons?.headerHideOnScroll === true;
  // Breaks a circle: the header's height depends on whether the status bar is hidden, that depends
  // on useHeaderHiding, and useHeaderHiding needs the height.
  const [isStatusBarHidden, setIsStatusBarHidden] = useState(false);
  const { headerHeight, top } = useReaderHeaderHeight(isStatusBarHidden);
  const { isHidden, onHeaderVisibilityChange, headerShift, ...slide } = useHeaderHiding(
    hidesHeader,
    index,
    headerHeight,
  );
  // Setting state while rendering makes React render this component again at once, before its
  // children. The comparison is what ends this: without it the component would render forever.
  if (isHidden !== isStatusBarHidden) setIsStatusBarHidden(isHidden);
  // A reader that lies under another screen gives up its hidden StatusBar, which would otherwise
  // apply to that screen too.
  const isFocused = useIsFocused();

  useEffect(() => {
    log.info(`opened by ${caller?.name}`);
    return () => log.info('closed');
  }, [caller?.name]);

  // Marks each article that comes on show, whether by swipe, by button or as the first one.
  useEffect(() => {
    if (uuid) dispatch(setArticleAlreadyRead(uuid));
  }, [dispatch, uuid]);

  // shown is never cleared, so a later turn doesn't bring the navigator's header back while the
  // next article is loading.
  const isReady = shown !== undefined && artLayoutConf !== undefined;
  // A layout effect runs before the new frame is painted, which keeps the two headers from being
  // seen together.
  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: !isReady });
  }, [navigation, isReady]);

  // Both sides have to agree: the configuration does so unless it says false, while the params
  // must say true.
  const isRound = config?.allowRoundPaging !== false && params.doRoundPaging === true;
  // For the buttons and the pages, which know only a direction. At an end without round paging
  // there is no target: the font size panel still closes, but the position stays.
  const turn = (step: 1 | -1) => {
    setShowFontSize(false);
    const current = getArtIndex();
    const target = findNeighbour(list.length, current, step, isRound);
    if (target === undefined) return;
    // The flag is true only for pages next to each other. From 3 to 4 the distance is 1; going
    // round from 9 to 0 in a list of 10 it is 9, so the flag is false.
    pager.current?.setPage(target, Math.abs(target - current) === 1);
    setArticleIndex(target);
  };
  const onSelected = (position: number) => {
    // A report of the position already held is no change, and must not close the font size panel.
    if (position === getArtIndex()) return;
    setShowFontSize(false);
    setArticleIndex(position);
  };

  const buttonMargin = useConfig('commonGui.headerButtonMarginHorizontal') || BUTTON_MARGIN;
  const { marginLeft, marginRight, buttonStyle } = getBreakData(config?.headerButtons?.breaks, viewSize, buttonMargin);
  const canBookmark = useConfig('bookmark.enabled') === true;
  /** Unset while the article isn't there, if only because it can't be had. */
  const { article = entry, images: imageList } = (shown?.article.uuid === uuid && shown) || {};
  // Until the page on show has reported, this gets the bare list entry and no images.
  const { artIsBookmarked, toggleBookmark } = useArticleBookmark({ article, channel, images: imageList });

  // Shared by the header and the island; only the header passes a style. Without an article there
  // is nothing to share, and null lets the header leave the button out.
  const shareButton = (shareIcon: NavIcon | NavigationIslandIcon, style?: typeof buttonStyle) =>
    article ? (
      <ShareButton
        article={article}
        pubDateFormat={formats.pubDateFormat}
        imageList={imageList}
        shareIcon={shareIcon}
        buttonStyle={style}
      />
    ) : null;

  // Has to stay below the last hook, since React needs the same hooks in each render.
  if (layout && 'error' in layout) return <GridError message={layout.error} />;
  return (
    <View style={styles.fill}>
      {artLayoutConf ? (
        <ArticleViewPager
          key={generation}
          pagerRef={pager}
          list={list}
          index={index}
          isRound={isRound}
          onSelected={onSelected}
          turn={turn}
          onMove={stopSpeech}
          bottom={config?.navigation?.height ?? 0}
          page={{
            ...formats,
            artLayoutConf,
            editionInfo,
            channel,
            viewSize,
            fontViewVisible: isFontSizeShown,
            headerHeight,
            headerShift,
            onHeaderVisibilityChange,
            // Each report replaces the one before as a whole, so article and images always belong
            // together.
            onShown: (found, foundImages) => setShown({ article: found, images: foundImages }),
          }}
        />
      ) : null}
      {isReady ? (
        <ArticleHeader
          list={list}
          index={index}
          headerTitle={params.headerTitle}
          pagename={params.pagename}
          height={headerHeight}
          top={top}
          marginLeft={marginLeft}
          {...slide}
        >
          {config?.navigationIsland?.enabled ? null : (
            <ArticleHeaderButtons
              navIconConfig={config?.navIcons}
              containerMarginRight={marginRight}
              buttonStyle={buttonStyle}
              articleBadge={config?.badge}
              imageCount={imageList?.length}
              articleIsBookmarked={artIsBookmarked}
              bookmarks={params.bookmarks}
              pages={pages}
              editionInfo={editionInfo}
              showSpeech={startSpeech}
              showFontSize={() => setShowFontSize(!isFontSizeShown)}
              openGallery={() => navigation.navigate('GalleryScreen', { imagelist: imageList ?? [] })}
              shareButton={(icon) => shareButton(icon, buttonStyle)}
              toggleBookmark={canBookmark ? toggleBookmark : undefined}
            />
          )}
        </ArticleHeader>
      ) : null}
      {config?.navigation && titles ? (
        <ArticleNavigation
          settings={config.navigation}
          viewSize={viewSize}
          previousTitle={titles.previous}
          nexttitle={titles.next}
          goPrevious={() => turn(-1)}
          goNext={() => turn(1)}
        />
      ) : null}
      {config?.navigationIsland?.enabled && !(isSpeechShown && imageList) ? (
        <ArticleNavigationIsland
          conf={config.navigationIsland}
          viewSize={viewSize}
          openPrevious={() => turn(-1)}
          openNext={() => turn(1)}
          showFontSize={() => setShowFontSize(!isFontSizeShown)}
          showSpeech={startSpeech}
          toggleBookmark={toggleBookmark}
          articleIsBookmarked={artIsBookmarked}
          shareButton={(icon) => shareButton(icon)}
        />
      ) : null}
      {isFontSizeShown ? (
        <FontSizeComp
          confFontSizeModal={config?.baseFontSize?.fontSizeModal}
          viewSize={viewSize}
          setShowFontSize={setShowFontSize}
          headerHeight={headerHeight}
        />
      ) : null}
      {isSpeechShown && article ? (
        <SpeechControls article={article} headerHeight={headerHeight} onStop={stopSpeech} />
      ) : null}
      {isHidden && isFocused ? <StatusBar hidden animated /> : null}
    </View>
  );
}

/**
 * Without it the View would shrink to its contents and leave the pager's own flex no height to
 * fill.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
