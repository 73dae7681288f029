/*
 * Puts the schema of the article configuration together from the pieces of its neighbouring
 * modules, and takes the TypeScript types from it. `getSchema` joins the document's schema with
 * the pieces it is described with, and `validateArticleConfig` holds a document against the
 * result. The types exist for the compiler only, so a document is compared with them nowhere but
 * in that validation.
 */
import { type Static, Type } from '@sinclair/typebox';
import type { GridBreakpoint } from '../gridVariant';
import { articleAds } from './articleAds';
import { audioView, badge, baseFontSize, imageInfo, readProgress } from './articleControls';
import {
  articleLayout,
  beyondWords,
  factor,
  general,
  generalTags,
  layoutElement,
  nextPrev,
  separatorLine,
  specialStyles,
} from './articleLayout';
import { articleHeader, articleNavigation, navIcon, navigationIsland } from './articleNavigation';
import { share, shareType } from './articleShare';
import { closed, describe, format, mapOf, validateSchema } from './schema';
import * as shared from './shared';

/**
 * `map` may be one name or a list of names, so code that reads it has to handle both.
 */
const elementSetting = closed(
  {
    name: Type.String(),
    map: Type.Union([Type.String(), Type.Array(Type.String())]),
    height: Type.Number(),
    backgroundColor: shared.colorDef,
    margin: shared.paddingMargin,
    id: Type.String(),
    paddingPage: shared.paddingMargin, // without effect
  },
  ['name'],
);
/** A part of the article and the field of the article record that holds it. */
export type ElementSetting = Static<typeof elementSetting>;

/**
 * `breakpoints` has its static type set by hand: `Type.Unsafe` gives it `GridBreakpoint` values,
 * while the schema underneath is a map of `shared.size`. The compiler doesn't compare the two, so
 * a change to one has to be made in the other as well.
 */
const articleConfig = format(
  '/SchemaConfigArticles',
  closed(
    {
      includes: Type.Array(Type.String()),
      elementSettings: Type.Array(elementSetting),
      breakpoints: Type.Unsafe<Record<string, GridBreakpoint>>(mapOf(shared.size)),
      layouts: Type.Array(articleLayout),
      layout: articleLayout,
      fontFamily: shared.fontFamily,
      baseFontSize,
      dateFormat: Type.String(),
      dateTimeFormat: Type.String(),
      locationDateTimeFormat: Type.String(),
      linkify: Type.Boolean(),
      textSelectable: Type.Boolean(),
      ignoredDomTags: Type.Array(Type.String()),
      maxPreloadedNeighbors: Type.Integer(),
      allowRefreshContent: Type.Boolean(),
      allowRoundPaging: Type.Boolean(),
      regexIsRssFeedArticle: Type.String(),
      headerButtons: articleHeader,
      navIcons: Type.Array(navIcon),
      badge,
      imageInfo,
      readProgress,
      navigation: articleNavigation,
      navigationIsland,
      audioView,
      share,
      ads: articleAds,
      headerHideOnScroll: Type.Boolean(), // without effect
    },
    [
      'elementSettings',
      'fontFamily',
      'baseFontSize',
      'dateFormat',
      'dateTimeFormat',
      'linkify',
      'maxPreloadedNeighbors',
      'navIcons',
      'share',
    ],
  ),
);
/** The document that says which parts articles have and how they look. */
export type ArticleConfig = Static<typeof articleConfig>;

/**
 * A function, so that the description is put together when it is asked for and not on import; each
 * call runs `describe` again.
 */
export const getSchema = () =>
  describe(articleConfig, [
    navIcon,
    shared.modal,
    shared.frame,
    shareType,
    articleLayout,
    layoutElement,
    specialStyles,
    separatorLine,
    nextPrev,
    beyondWords,
    general,
    generalTags,
    shared.resizeMode,
    shared.alignItems,
    shared.alignSelf,
    shared.rectElement,
    factor,
    shared.colorItem,
    shared.colorDef,
    shared.fontWeight,
    shared.fontStyle,
    shared.paddingMargin,
    shared.textDecorationLine,
    shared.textTransform,
    shared.textAlign,
    shared.border,
    shared.fontFamily,
    shared.opsysFonts,
  ]);

/**
 * Nothing is returned and the signature narrows nothing: after the call `document` is still
 * `unknown` to the compiler, and a caller who wants an `ArticleConfig` has to say so.
 */
export function validateArticleConfig(document: unknown, label: string): void {
  validateSchema(document, label, getSchema());
}
