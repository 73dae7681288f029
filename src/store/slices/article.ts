/*
 * Holds what the article reader draws with: the article configuration, two style sheets and the
 * error of a failed load. Each action creator carries one value, and the reducer puts it into the
 * one field that belongs to the action type. A value identical to the present one leaves the state
 * object as it is, so code that compares by identity sees no change.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { ArticleConfig } from '@/foundation/records/document';

/** Styles of the article reader, built from the chosen article layout. */
export type ArticleStyleSheet = {
  /** By class name of the article's HTML. */
  classes: Record<string, TextStyle>;
  /** By tag name of the article's HTML. */
  tags?: Record<string, TextStyle>;
  defaultText?: TextStyle;
  defaultKicker?: TextStyle;
  defaultTitle?: TextStyle;
  defaultTeaser?: TextStyle;
  defaultAuthor?: TextStyle;
  pubday?: TextStyle;
  subtitle?: TextStyle;
  viewSubtitle?: ViewStyle;
  viewPubday?: ViewStyle;
  viewAudio?: ViewStyle;
  viewKicker?: ViewStyle;
  viewTitle?: ViewStyle;
  viewTeaser?: ViewStyle;
  viewAuthor?: ViewStyle;
  viewStory?: ViewStyle;
  image?: ImageStyle;
  /** The image's frame, sized; only in copies made for one image. */
  viewImage?: ViewStyle;
};

export type ArticleState = {
  config?: ArticleConfig;
  layout?: ArticleStyleSheet;
  /** The same for the view that is shown now. */
  layoutCurView?: ArticleStyleSheet;
  loadingError?: string;
};

const defaults: ArticleState = {};

export const setArticleConfig = (json?: ArticleConfig) => ({ type: 'SET_ARTICLE_CONFIG', json }) as const;
export const setArticleLayoutConfig = (json?: ArticleStyleSheet) =>
  ({ type: 'SET_ARTICLE_LAYOUT_CONFIG', json }) as const;
export const setArticleLayoutConfigCurView = (json?: ArticleStyleSheet) =>
  ({ type: 'SET_ARTICLE_LAYOUT_CONFIG_CURVIEW', json }) as const;
/**
 * Called without a value it takes the error back; a new configuration does not do that by itself.
 */
export const setArticleConfigError = (value?: string) => ({ type: 'SET_ARTICLE_CONFIG_LOADING_ERROR', value }) as const;

export type ArticleAction = ReturnType<
  | typeof setArticleConfig
  | typeof setArticleLayoutConfig
  | typeof setArticleLayoutConfigCurView
  | typeof setArticleConfigError
>;

export function article(state = defaults, action: ArticleAction): ArticleState {
  switch (action.type) {
    case 'SET_ARTICLE_CONFIG':
      // Compared by identity, not by content: an equal configuration that was parsed anew gives a
      // new state. `undefined` clears the field.
      return state.config === action.json ? state : { ...state, config: action.json };
    case 'SET_ARTICLE_LAYOUT_CONFIG':
      return state.layout === action.json ? state : { ...state, layout: action.json };
    case 'SET_ARTICLE_LAYOUT_CONFIG_CURVIEW':
      // `layout` stays untouched here, so the two sheets can differ.
      return state.layoutCurView === action.json ? state : { ...state, layoutCurView: action.json };
    case 'SET_ARTICLE_CONFIG_LOADING_ERROR':
      return state.loadingError === action.value ? state : { ...state, loadingError: action.value };
    default:
      return state;
  }
}
