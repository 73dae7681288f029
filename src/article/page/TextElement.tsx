import { useNavigation } from '@react-navigation/native';
import { Pressable, type TextStyle, View, type ViewStyle } from 'react-native';
import { selectArticleUrl } from '@/backends/articles/articleUrl';
import type { ArticleLayout } from '@/config/formats/articleLayout';
import { getMarginWidthFromStyle, getPaddingWidthFromStyle } from '@/config/look/insets';
import { elementDataByName } from '@/foundation/elementData';
import type { ArticleObject, ArticleRef } from '@/foundation/records/article';
import type { EditionInfo } from '@/foundation/records/edition';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import type { ArticleStyleSheet } from '@/store/slices/article';
import type { AppThunk } from '@/store/types';
import { useArticleConfig } from '../articleConfig';
import { ArticleHtml } from '../html/ArticleHtml';
import { detectLinks } from '../html/detectLinks';
import { fixEmailLinks } from '../html/fixEmailLinks';
import { linkifyPhoneNumbers } from '../html/linkifyPhoneNumbers';
import { openArticleLink } from '../html/openArticleLink';
import { hasSpecialStyle } from '../html/specialStyles';

/** Milliseconds after which a press shows the source of the article, where the layout allows it. */
const SOURCE_PRESS = 5000;

/** The article's own address, else the configured one. It holds the reader's ticket. */
const openSource =
  (article: ArticleRef, channel: string, data: ArticleObject, navigation: AppNavigation): AppThunk =>
  (_dispatch, getState) => {
    const url = selectArticleUrl(getState(), article, article.channel || channel);
    if (url) navigation.navigate('ArticleDebugScreen', { url, data });
  };

/** Shows a publisher's developers where their classes apply. */
const markClasses = ({ tags, classes }: ArticleStyleSheet): Pick<ArticleStyleSheet, 'tags' | 'classes'> => {
  const marked = Object.entries(classes ?? {}).map(([name, style]) => [name, { ...style, backgroundColor: 'red' }]);
  return { tags, classes: Object.fromEntries(marked) };
};

type Props = {
  /** Of the layout's element. */
  name: string;
  article: ArticleRef;
  articleData: ArticleObject;
  articleLayoutConfig: ArticleLayout;
  myStyles: ArticleStyleSheet;
  editionInfo: EditionInfo | undefined;
  channel: string;
  width: number;
  textStyle: TextStyle | undefined;
  viewStyle: ViewStyle | undefined;
};

/** A text of the article: its links work, and what looks like one becomes one where the publisher wants it. */
export function TextElement({ name, textStyle, viewStyle = {}, width, ...props }: Props) {
  const { articleData, articleLayoutConfig: layout, editionInfo, myStyles } = props;
  const { elementSettings, linkify } = useArticleConfig() ?? {};
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const value = elementDataByName(articleData, elementSettings, name);
  // Editors' programmes write empty paragraphs like this, which HTML takes for the beginning of one.
  const html = typeof value === 'string' || typeof value === 'number' ? String(value).replaceAll('<p/>', '') : '';
  if (!html) return null;

  const fixed = fixEmailLinks(html);
  const content = (
    <ArticleHtml
      html={linkify === true ? linkifyPhoneNumbers(detectLinks(fixed)) : fixed}
      textStyle={textStyle}
      width={width - getPaddingWidthFromStyle(viewStyle) - getMarginWidthFromStyle(viewStyle)}
      styles={layout.debug ? markClasses(myStyles) : myStyles}
      specialStyles={hasSpecialStyle(html, layout.specialStyles) ? layout.specialStyles : undefined}
      onLink={(link) => dispatch(openArticleLink(link, props.article, editionInfo, navigation))}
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
