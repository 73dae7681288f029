/*
 * Turns an article layout into a sheet of React Native styles and stores it. The thunk builds the
 * whole sheet, compares it with the one stored for the same view and dispatches it only if they
 * differ. The default style and the tag styles come through memoized helpers that remember just
 * their last call and compare arguments by reference, so they are worked out again when a part of
 * the layout, the colours or the scheme is another object or value.
 */
import { lruMemoize } from '@reduxjs/toolkit';
import type { TextStyle } from 'react-native';
import type { ArticleConfig } from '@/config/formats/articleConfig';
import type { ArticleLayout } from '@/config/formats/articleLayout';
import { type ColorScheme, type CustomColors, getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getFontFamily } from '@/config/look/texts';
import { deepEqual } from '@/foundation/deepEqual';
import { type ArticleStyleSheet, setArticleLayoutConfig, setArticleLayoutConfigCurView } from '@/store/slices/article';
import type { AppThunk } from '@/store/types';
import { type ArticleLook, getDefaultStyle, getMergedTextStyles, getMergedViewStyles, given } from './elementStyles';

type Tags = NonNullable<ArticleLayout['general']>['tags'];

// A new text size leaves both as they are.
const defaultStyleOf = lruMemoize(getDefaultStyle);
const tagsOf = lruMemoize(getTags);

function getTags(
  tags: Tags,
  customColors: CustomColors,
  scheme: ColorScheme,
  articleConfig: ArticleConfig,
): Record<string, TextStyle> | undefined {
  // A layout without tags gives undefined, while an empty list gives an empty record.
  if (!tags) return undefined;
  const styles: Record<string, TextStyle> = {};
  for (const tag of tags) {
    if (!tag.name) continue;
    const { fontWeight, fontStyle, textDecorationLine } = tag;
    // Each entry builds a new object, so a later tag of the same name replaces the earlier one
    // whole: with two entries named p, the first with a color and the second with only a
    // fontWeight, p ends up without that color. Spreading an unset value adds no key. A font
    // family that getFontFamily can't find for the tag falls back on that of the article config.
    styles[tag.name] = {
      ...getMarginStyles(tag),
      ...getPaddingStyles(tag),
      ...given({ fontWeight, fontStyle, textDecorationLine }),
      ...(tag.color && { color: getConfigColor(customColors, tag, scheme) }),
      ...(tag.fontFamily && { fontFamily: getFontFamily(tag) ?? getFontFamily(articleConfig) }),
    };
  }
  return styles;
}

export function createArticleStyleSheet(
  { elements, customStyles, general }: ArticleLayout,
  look: ArticleLook,
): ArticleStyleSheet {
  const { customColors, scheme, articleConfig } = look;
  const defaultStyle = defaultStyleOf(elements, customColors, scheme);
  const text = (name: string) => getMergedTextStyles(elements, name, look, defaultStyle);
  const view = (name: string) => getMergedViewStyles(elements, name, look, defaultStyle);
  const classes: Record<string, TextStyle> = {};
  for (const { name } of customStyles ?? []) {
    if (!name) continue;
    // The view styles are spread last, so they win where both carry the same key.
    classes[name] = {
      ...getMergedTextStyles(customStyles, name, look, defaultStyle),
      ...getMergedViewStyles(customStyles, name, look, defaultStyle),
    };
  }
  return {
    classes,
    tags: tagsOf(general?.tags, customColors, scheme, articleConfig),
    defaultText: text('story'),
    defaultKicker: text('kicker'),
    defaultTitle: text('title'),
    defaultTeaser: text('teaser'),
    defaultAuthor: text('author'),
    pubday: text('pubday'),
    subtitle: text('subtitle'),
    viewSubtitle: view('subtitle'),
    viewPubday: view('pubday'),
    viewAudio: view('audio'),
    viewKicker: view('kicker'),
    viewTitle: view('title'),
    viewTeaser: view('teaser'),
    viewAuthor: view('author'),
    viewStory: view('story'),
    image: { position: 'absolute', width: '100%', top: 0, resizeMode: 'cover', backgroundColor: 'transparent' },
  };
}

/** Builds the article reader's styles. `currentView` keeps them apart while the reader tries another text size. */
export const setArticleLayout =
  (layout: ArticleLayout, look: ArticleLook, currentView: boolean): AppThunk =>
  (dispatch, getState) => {
    const sheet = createArticleStyleSheet(layout, look);
    const { article } = getState();
    // The comparison uses the slot that the dispatch below would fill. It has to go by content,
    // since createArticleStyleSheet returns a new object on each call and a check by reference
    // would never find two sheets equal.
    if (deepEqual(sheet, currentView ? article.layoutCurView : article.layout)) return;
    dispatch(currentView ? setArticleLayoutConfigCurView(sheet) : setArticleLayoutConfig(sheet));
  };
