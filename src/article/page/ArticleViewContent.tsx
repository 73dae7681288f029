/*
 * Draws an article by walking through the element settings of the configuration and turning each
 * into a component. ArticleViewContent works out the common width, and ArticleElement chooses by
 * name, taking the styles from myStyles and the values from the article, its data or its images.
 * An element whose value or configuration is missing yields null and takes no room. Sound and
 * speech players exist only while the article is visible, whereas the image and the ad are told of
 * the visibility and stay mounted.
 */
import { decodeHTML } from 'entities';
import type { ReactNode } from 'react';
import { type Animated, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ElementSetting } from '@/config/formats/articleConfig';
import type { ArticleLayout } from '@/config/formats/articleLayout';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getMarginWidth, getPaddingStyles, getPaddingWidth } from '@/config/look/insets';
import { getBeyondWordsApikey } from '@/foundation/buildValues';
import { NO_EDITION } from '@/foundation/paths';
import type { ArticleObject, ArticleRef } from '@/foundation/records/article';
import type { EditionInfo } from '@/foundation/records/edition';
import type { ArticleStyleSheet } from '@/store/slices/article';
import { ArticleViewContentAd } from '@/tracking/ads/ArticleViewContentAd';
import { articleTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useArticleConfig } from '../articleConfig';
import { ArticleHtml } from '../html/ArticleHtml';
import { ArticleBeyondWords } from '../media/ArticleBeyondWords';
import { ArticleViewAudio } from '../media/ArticleViewAudio';
import { ArticleViewNavigation } from '../tools/ArticleViewNavigation';
import { ArticleViewContentPubday } from './ArticleViewContentPubday';
import { ArticleViewImage } from './ArticleViewImage';
import { TextElement } from './TextElement';
import type { ArticleImages } from './useArticleImages';

type Props = {
  article: ArticleRef;
  articleData: ArticleObject;
  images: ArticleImages;
  articleLayoutConfig: ArticleLayout;
  myStyles: ArticleStyleSheet;
  editionInfo: EditionInfo | undefined;
  channel: string;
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
  // Without a configuration there are no settings to walk through, and only the empty frame is
  // drawn.
  const { elementSettings } = useArticleConfig() ?? {};
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The frame's own paddings and margins come off once here, so that each element gets the room
  // that is really left: 660 less 32 and 8 gives 620.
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
  const { audioView, ads } = useArticleConfig() ?? {};
  // The texts share one component, which receives the element's name along with the styles. The
  // cases below differ just in the style of the letters and the style of the frame around them.
  const text = (textStyle: TextStyle | undefined, viewStyle: ViewStyle | undefined) => (
    <TextElement {...props} name={element.name ?? ''} textStyle={textStyle} viewStyle={viewStyle} width={width} />
  );
  // The first image stands for the article, and its subtitle is the one that is drawn. With an
  // empty list it is undefined, and both elements are left out.
  const [image] = images.imageList;
  switch (element.name) {
    case 'image':
      // The url as key makes React mount a new component when the first image changes, so no state
      // of the former image is carried over.
      return image && myStyles.viewImage ? (
        <ArticleViewImage
          key={image.url}
          imageUrl={image.url}
          styleViewImage={myStyles.viewImage}
          styleImage={myStyles.image}
          imageList={images.imageList}
          isAwaited={images.isAwaited}
          isVisible={isVisible}
          scrollY={props.scrollY}
        />
      ) : null;
    case 'subtitle':
      return image?.subtitle ? <Subtitle {...props} text={image.subtitle} width={width} /> : null;
    case 'pubday':
      return (
        <ArticleViewContentPubday
          pubday={article.pubday}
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
      // Testing isVisible here unmounts the player when the reader moves on, which ends the sound.
      // It also keeps articles drawn ahead from downloading theirs, because the download starts on
      // mounting.
      return audioView && article.mp3 && isVisible ? (
        <ArticleViewAudio
          conf={audioView}
          url={article.mp3}
          pubday={article.pubday}
          edition={article.edition || NO_EDITION}
          uuid={article.uuid}
          styleViewAudio={myStyles.viewAudio}
        />
      ) : null;
    case 'beyondwords': {
      // The first audio entry that has a project id is used; an entry without one can't be
      // requested from the speech service.
      const spoken = props.articleData.mediadata?.find(({ type, projectid }) => type === 'audio' && projectid);
      // The key is tested before drawing because fetchPlayerPage returns nothing without it, and
      // the button would open an empty box.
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
    case 'ad':
      // The key contains the id, so another tag at the same place gets a component of its own
      // instead of taking over the state of the previous ad.
      return element.id && ads ? (
        <ArticleViewContentAd key={`adtag-${element.id}`} adsConfig={ads} tag={element.id} isVisible={isVisible} />
      ) : null;
    case 'space':
      return <Space element={element} width={width} />;
    // Unknown names and settings without a name draw nothing, so a configuration may hold elements
    // that this switch doesn't handle.
    default:
      return null;
  }
}

/**
 * The height is that of the whole gap, and the coloured part lies inside it, less its margins: a
 * height of 16 with margins of 7 above and below leaves a line of 2. A height such as "24px" is
 * read as 24, while a missing height, an unreadable one or 0 becomes 16.
 */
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

/** The sign stands for a gap in captions. */
const GAP = '⋌';

function Subtitle({ text, myStyles, width }: { text: string; myStyles: ArticleStyleSheet; width: number }) {
  // Decoding comes first so that a gap sign written as an entity is found as well. The result is
  // handed on as HTML, so markup that was written with entities takes effect in the caption.
  const html = decodeHTML(text).replace(GAP, '  ');
  // An empty caption leaves out the frame too, and with it the frame's margins and paddings.
  return html ? (
    <View style={myStyles.viewSubtitle}>
      <ArticleHtml html={html} textStyle={myStyles.subtitle} width={width} styles={myStyles} />
    </View>
  ) : null;
}
