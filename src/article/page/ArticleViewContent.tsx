import { useNavigation } from '@react-navigation/native';
import { decodeHTML } from 'entities';
import type { ReactNode } from 'react';
import { type Animated, Pressable, type TextStyle, View, type ViewStyle } from 'react-native';
import { selectArticleUrl } from '@/backends/articles/articleUrl';
import type { ElementSetting } from '@/config/formats/articleConfig';
import type { ArticleLayout } from '@/config/formats/articleLayout';
import { getConfigBackgroundColor } from '@/config/look/colors';
import {
  getMarginStyles,
  getMarginWidth,
  getMarginWidthFromStyle,
  getPaddingStyles,
  getPaddingWidth,
  getPaddingWidthFromStyle,
} from '@/config/look/insets';
import { getBeyondWordsApikey } from '@/foundation/buildValues';
import { elementDataByName } from '@/foundation/elementData';
import type { ArticleObject, ArticleRef } from '@/foundation/records/article';
import type { EditionInfo } from '@/foundation/records/edition';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import type { ArticleStyleSheet } from '@/store/slices/article';
import type { AppThunk } from '@/store/types';
import { articleTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useArticleConfig } from '../articleConfig';
import { ArticleHtml } from '../html/ArticleHtml';
import { cleanHtml } from '../html/cleanHtml';
import { detectLinks } from '../html/detectLinks';
import { fixEmailLinks } from '../html/fixEmailLinks';
import { linkifyPhoneNumbers } from '../html/linkifyPhoneNumbers';
import { openArticleLink } from '../html/openArticleLink';
import { hasSpecialStyle } from '../html/specialStyles';
import { ArticleBeyondWords } from '../media/ArticleBeyondWords';
import { ArticleViewAudio } from '../media/ArticleViewAudio';
import { ArticleViewNavigation } from '../tools/ArticleViewNavigation';
import { ArticleViewContentPubday } from './ArticleViewContentPubday';
import { ArticleViewImage } from './ArticleViewImage';
import type { ArticleImages } from './useArticleImages';

type Props = {
  article: ArticleRef;
  articleData: ArticleObject;
  images: ArticleImages;
  articleLayoutConfig: ArticleLayout;
  myStyles: ArticleStyleSheet;
  editionInfo: EditionInfo | undefined;
  channel: string;
  pubday: string | undefined;
  pubDateFormat: string;
  locationDateFormat: string;
  /** The room for the content. */
  deviceWidth: number;
  isVisible: boolean;
  scrollY: Animated.Value;
  openNextArticle: (() => void) | undefined;
  openPreviousArticle: (() => void) | undefined;
};

const LARGEST_WIDTH = 500;
const SPACE = 16;

/** The parts of an article in the order of the layout document. */
export function ArticleViewContent(props: Props) {
  const { articleLayoutConfig: layout, deviceWidth } = props;
  const { elementSettings } = useArticleConfig() ?? {};
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const width = deviceWidth - getPaddingWidth(layout.general) - getMarginWidth(layout.general);
  return (
    <View
      style={[
        { width: '100%', maxWidth: layout.maxWidth || LARGEST_WIDTH, alignItems: 'center', overflow: 'hidden' },
        { backgroundColor: getConfigBackgroundColor(customColors, layout.general, scheme) },
        getPaddingStyles(layout.general),
        getMarginStyles(layout.general),
      ]}
      {...(props.isVisible ? articleTestID('text') : undefined)}
    >
      {elementSettings?.map((element, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an element may come several times, always at its place
        <ArticleElement key={index} {...props} element={element} width={width} />
      ))}
    </View>
  );
}

type ElementProps = Props & { element: ElementSetting; width: number };

function ArticleElement({ element, width, ...props }: ElementProps): ReactNode {
  const { article, images, myStyles, articleLayoutConfig: layout, isVisible } = props;
  const { audioView } = useArticleConfig() ?? {};
  const text = (textStyle: TextStyle | undefined, viewStyle: ViewStyle | undefined) => (
    <TextElement {...props} name={element.name ?? ''} textStyle={textStyle} viewStyle={viewStyle} width={width} />
  );
  const [image] = images.imageList;
  switch (element.name) {
    case 'image':
      return image && myStyles.viewImage ? (
        <ArticleViewImage
          key={image.url}
          imageUrl={image.url}
          styleViewImage={myStyles.viewImage}
          styleImage={myStyles.image}
          imageList={images.imageList}
          isVisible={isVisible}
          scrollY={props.scrollY}
        />
      ) : null;
    case 'subtitle':
      return image?.subtitle ? <Subtitle {...props} text={image.subtitle} width={width} /> : null;
    case 'pubday':
      return (
        <ArticleViewContentPubday
          pubday={props.pubday}
          pubDateFormat={props.pubDateFormat}
          location={article.location}
          locationDateFormat={props.locationDateFormat}
          viewStyle={myStyles.viewPubday}
          textStyle={myStyles.pubday}
        />
      );
    case 'kicker':
      return text(myStyles.defaultKicker, myStyles.viewKicker);
    case 'title':
      return text(myStyles.defaultTitle, myStyles.viewTitle);
    case 'teaser':
      return text(myStyles.defaultTeaser, myStyles.viewTeaser);
    case 'story':
      return text(myStyles.defaultText, myStyles.viewStory);
    case 'author':
      return text(myStyles.defaultAuthor, myStyles.viewAuthor);
    case 'audio':
      return audioView && article.mp3 && isVisible ? (
        <ArticleViewAudio
          conf={audioView}
          url={article.mp3}
          pubday={article.pubday}
          edition={article.edition || props.editionInfo?.name || 'dyn'}
          uuid={article.uuid}
          styleViewAudio={myStyles.viewAudio}
        />
      ) : null;
    case 'beyondwords': {
      const spoken = props.articleData.mediadata?.find(({ type, projectid }) => type === 'audio' && projectid);
      return spoken && layout.beyondwords && isVisible && getBeyondWordsApikey() ? (
        <ArticleBeyondWords
          config={layout.beyondwords}
          deviceWidth={width}
          projectId={String(spoken.projectid)}
          articleId={article.uuid}
        />
      ) : null;
    }
    case 'nextPrev':
      return layout.nextPrev ? (
        <ArticleViewNavigation
          config={layout.nextPrev}
          deviceWidth={width}
          openNextArticle={props.openNextArticle}
          openPreviousArticle={props.openPreviousArticle}
        />
      ) : null;
    case 'space':
      return <Space element={element} width={width} />;
    default:
      return null;
  }
}

function Space({ element, width }: { element: ElementSetting; width: number }) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const backgroundColor = getConfigBackgroundColor(customColors, element, scheme);
  return (
    <View style={{ width, height: Number.parseInt(String(element.height), 10) || SPACE }}>
      <View style={[{ flex: 1, backgroundColor }, getMarginStyles(element)]} />
    </View>
  );
}

/** Milliseconds after which a press shows the source of the article, where the layout allows it. */
const SOURCE_PRESS = 5000;

/** The article's own address, else the configured one. It holds the reader's ticket. */
const openSource =
  (article: ArticleRef, channel: string, data: ArticleObject, navigation: AppNavigation): AppThunk =>
  (_dispatch, getState) => {
    const url = selectArticleUrl(getState(), article, article.channel || channel);
    if (url) navigation.navigate('ArticleDebugScreen', { url, data });
  };

/** The sign stands for a gap in captions. */
const GAP = '⋌';

function Subtitle({ text, myStyles, width }: { text: string; myStyles: ArticleStyleSheet; width: number }) {
  const html = decodeHTML(text).replace(GAP, '  ');
  return html ? (
    <View style={myStyles.viewSubtitle}>
      <ArticleHtml html={html} textStyle={myStyles.subtitle} width={width} styles={myStyles} />
    </View>
  ) : null;
}

type TextProps = Omit<ElementProps, 'element'> & {
  name: string;
  textStyle: TextStyle | undefined;
  viewStyle: ViewStyle | undefined;
};

function TextElement({ name, textStyle, viewStyle = {}, width, ...props }: TextProps) {
  const { articleData, articleLayoutConfig: layout, editionInfo, myStyles } = props;
  const { elementSettings, linkify } = useArticleConfig() ?? {};
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const value = elementDataByName(articleData, elementSettings, name);
  const html = typeof value === 'string' || typeof value === 'number' ? cleanHtml(String(value)) : '';
  if (!html) return null;

  const fixed = fixEmailLinks(html);
  const content = (
    <ArticleHtml
      html={linkify === true ? linkifyPhoneNumbers(detectLinks(fixed)) : fixed}
      textStyle={textStyle}
      width={width - getPaddingWidthFromStyle(viewStyle) - getMarginWidthFromStyle(viewStyle)}
      styles={myStyles}
      specialStyles={hasSpecialStyle(html, layout.specialStyles) ? layout.specialStyles : undefined}
      onLink={(link) => dispatch(openArticleLink(link, editionInfo, navigation))}
    />
  );
  if (!layout.allowDebugXml) return <View style={viewStyle}>{content}</View>;
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={[viewStyle, { cursor: 'auto' }]}
      delayLongPress={SOURCE_PRESS}
      onLongPress={() => dispatch(openSource(props.article, props.channel, articleData, navigation))}
    >
      {content}
    </Pressable>
  );
}
