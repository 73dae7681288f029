/*
 * Describes the settings of the page reader, from the PDF values of each system to the section
 * list, the header and the marks that can be pressed. The pieces are built first and joined in
 * `pdfView`, the one format that leaves the module. Five keys are due at its top level; a nested
 * block lists its own, which count only once that block is present.
 */
import { Type } from '@sinclair/typebox';
import { closed, oneOf } from '../schema';
import { border, colorDef, paddingMargin, shadow } from '../shared';
import { textBlock } from '../textBlock';
import { headerButtonRow, headerKeys } from './headerButtons';

/**
 * One entry holds the values for one system, and `version` may be left out. `{ system: 'ios',
 * values: {} }` logs `values.pdf: missing`, as the other values are optional.
 */
const pdfSetting = closed(
  {
    system: oneOf('android', 'ios'),
    version: Type.Integer(),
    values: closed(
      {
        pdf: Type.Boolean(),
        dpi: Type.Number(),
        maxZoomFactor: Type.Number(),
        compatibilitymode: Type.Boolean(),
      },
      ['pdf'],
    ),
  },
  ['system', 'values'],
);

const sides = { top: Type.Integer(), bottom: Type.Integer(), left: Type.Integer(), right: Type.Integer() };
/**
 * Either one number or an object with all four sides. `{ top: 10 }` fails the number as a whole
 * but the object only through absent keys, so the log names `bottom`, `left` and `right` as
 * missing instead of speaking of another kind of value.
 */
const insets = Type.Union([Type.Number(), closed(sides, ['top', 'bottom', 'left', 'right'])]);

const byDevice = closed({ tablet: Type.Integer(), phone: Type.Integer() }, ['tablet', 'phone']);
/**
 * Serves both `pageimage` and `detailimage`, so a change here reaches both. `smallWidth` is one
 * whole number or a pair by device; `{ tablet: 600 }` logs `smallWidth.phone: missing`.
 */
const pageimage = closed({
  android: Type.String(),
  ios: Type.String(),
  smallWidth: Type.Union([Type.Integer(), byDevice]),
});

/**
 * Taken in as `sectionList`; the lower-case `sectionlist` of the reader is a separate key that
 * holds a text.
 */
const sectionList = closed(
  {
    enabled: Type.Boolean(),
    showInlays: Type.Boolean(),
    height: Type.Number(),
    frame: closed({ height: Type.Number(), backgroundColor: colorDef, padding: paddingMargin, margin: paddingMargin }, [
      'height',
      'backgroundColor',
    ]),
    selectedItem: textBlock,
    unselectedItem: textBlock,
    progressBar: closed({ enabled: Type.Boolean(), height: Type.Number(), backgroundColor: colorDef, border }, [
      'enabled',
      'height',
      'backgroundColor',
    ]),
  },
  ['enabled', 'frame', 'selectedItem', 'unselectedItem'],
);

const logo = closed(
  { url: Type.String(), height: Type.Number(), width: Type.Number(), align: Type.String(), color: colorDef },
  ['url', 'height', 'width', 'align'],
);

/**
 * What `click` and `clickAd` have in common. `clickAd` admits nothing beyond these keys, so
 * `enabled` or `opacity` is unknown there.
 */
const markKeys = {
  icon: Type.String(),
  size: Type.Number(),
  hitSlop: Type.Number(),
  mysteryRegex: Type.String(),
  name: Type.String(),
  color: colorDef,
};
const click = closed(
  {
    ...markKeys,
    enabled: Type.Boolean(),
    javaScriptEnabled: Type.Boolean(),
    allowPress: Type.Boolean(),
    opacity: Type.Number(),
  },
  ['enabled', 'icon', 'size', 'hitSlop'],
);

/**
 * `enabled` is a text here, so a bare `true` is logged.
 */
const shareTexts = closed({
  type: Type.String(),
  subject: Type.String(),
  headerText: Type.String(),
  footerText: Type.String(),
  enabled: Type.String(),
});

/** The reader that shows an edition page by page. */
export const pdfView = closed(
  {
    usePDF: Type.String(),
    pdfSettings: Type.Array(pdfSetting),
    maxZoomFactor: Type.Number(),
    allowDoublePage: Type.Boolean(),
    showAlwaysFullWidth: Type.Boolean(),
    showArrows: Type.Boolean(),
    accessibleLeft: Type.String(),
    accessibleRight: Type.String(),
    insets,
    scrollViewNeighborCount: Type.Union([Type.Integer(), oneOf('all')]),
    border,
    previewRes: oneOf('medium', 'small'),
    pageimage,
    detailimage: pageimage,
    showProgress: oneOf('no', 'pdf', 'all'),
    sectionList,
    headerButtons: closed({ ...headerKeys, rightNavBar: headerButtonRow, logo }, ['rightNavBar']),
    click,
    clickAd: closed(markKeys, ['icon', 'size', 'hitSlop']),
    readingDirection: oneOf('horizontal', 'vertical', 'logic'),
    horizontalToleranz: Type.Number(),
    share: closed({ typeSettings: Type.Array(shareTexts) }, ['typeSettings']),
    accessible: Type.String(),
    backgroundColor: colorDef,
    shadow,
    openArticleOnZoom: Type.Boolean(),
    rememberLastPage: Type.Boolean(),
    showPageTitle: Type.Boolean(),
    showSectionList: Type.Boolean(),
    sectionlist: Type.String(),
    '@include': Type.Array(Type.String()),
  },
  ['usePDF', 'insets', 'pdfSettings', 'openArticleOnZoom', 'rememberLastPage'],
);
