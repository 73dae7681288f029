/*
 * Holds the settings for reading an edition: its pages, table of contents, archive search,
 * bookmarks, picture gallery and full-page ads. They are plain objects built once on import, and
 * the main configuration passes them on, adding `showArrows` to `pdfView` on the way. Shared
 * styles are spread in first and the differences follow, since the later key wins; turning that
 * order round would bring the shared value back. The page reader takes its header buttons from the
 * screens in the same way and replaces the whole `rightNavBar`.
 */
import { color, serif } from './look';
import { headerButtons } from './screens';

/**
 * Shared by the selected and the unselected item, which differ in colour alone. Size, weight and
 * padding belong here, because a heavier weight on just the selected one would change its width
 * and push its neighbours aside.
 */
const section = { fontSize: 14, fontWeight: '600', padding: { horizontal: 12, vertical: 4 } };

/** The reader of an edition's pages. */
export const pdfView = {
  backgroundColor: color('field'),
  usePDF: 'all',
  pdfSettings: [{ system: 'android', values: { pdf: true, maxZoomFactor: 5, compatibilitymode: false } }],
  maxZoomFactor: 5,
  allowDoublePage: true,
  insets: 0,
  scrollViewNeighborCount: 1,
  border: { radius: 4 },
  previewRes: 'medium',
  pageimage: { android: 'HIGHRES' },
  showProgress: 'pdf',
  openArticleOnZoom: false,
  rememberLastPage: true,
  sectionList: {
    enabled: true,
    showInlays: true,
    frame: { height: 44, backgroundColor: color('card') },
    selectedItem: { ...section, color: color('accent') },
    unselectedItem: { ...section, color: color('muted') },
  },
  headerButtons: {
    ...headerButtons,
    rightNavBar: {
      icons: [
        { iconName: 'list', action: 'SectionListScreen', iconSize: 24, color: color('accent'), sectionlist: 'Inhalt' },
        { iconName: 'images', action: 'seiten', iconSize: 24, color: color('accent'), sectionlist: 'Alle Seiten' },
        { iconName: 'share', action: 'share', iconSize: 24, color: color('accent'), sectionlist: 'Seite teilen' },
      ],
    },
  },
  click: { enabled: true, icon: 'bilder/verweis.png', size: 18, hitSlop: 13 },
  clickAd: { icon: 'icons/link.png', size: 24, hitSlop: 8, color: color('accent') },
  readingDirection: 'logic',
  horizontalToleranz: 1500,
  share: {
    typeSettings: [
      {
        type: 'default',
        subject: 'Morgenglocke: %SUBJECT%',
        headerText: 'Diese Seite der Morgenglocke wird dich interessieren. ',
        footerText: 'Gelesen in der App der Morgenglocke.',
      },
    ],
  },
};

/** The table of contents of an edition. */
export const sectionlist = {
  maxWidth: 720,
  color: color('accent'),
  title: { dateFormat: 'dddd, D. MMMM YYYY', fontSize: 15, color: color('muted'), padding: 16 },
  sectionContainer: { margin: { top: 12 } },
  section: {
    border: { top: { width: 1, color: color('line') } },
    title: {
      ...serif,
      fontSize: 19,
      color: color('accent'),
      padding: { vertical: 14 },
      alignItems: 'center',
    },
    openIcon: { iconSize: 16, iconNameOpen: 'chevron-up', iconNameClose: 'chevron-down', color: color('accent') },
    articleItemConfig: {
      padding: { bottom: 16 },
      elements: ['title'],
      title: { ...serif, fontSize: 18, lineHeight: 24, color: color('ink'), lines: 3, margin: { right: 12 } },
      icons: {
        set: ['bookmark'],
        bookmark: {
          iconName: 'bookmark',
          iconNameActive: 'bookmark-filled',
          iconSize: 22,
          color: color('muted'),
          bookmarkColor: color('accent'),
        },
      },
    },
  },
};

/**
 * Base for every text of a search hit. `color` is only a default: the date overrides it with the
 * accent and the excerpt with the muted tone, while `highlightedColor` stays the same throughout,
 * so that found words are marked alike in each line.
 */
const resultText = { margin: { horizontal: 12 }, color: color('ink'), highlightedColor: color('mark') };
// The face needs room for the dots of its capitals.
const resultTitle = { ...resultText, ...serif, lines: 2, fontSize: 17, lineHeight: 23 };

/**
 * The look of a hit is described twice, once directly under `UI` and once in the `elements` of
 * `searchResult.item`, so a change to the date or the excerpt has to be made in both; the title is
 * shared through `resultTitle`. The row height leaves little room: 120 less a padding of 12 above
 * and below is 96, and date, title and excerpt, if stacked, need at least 12 + 2 × 23 + 2 × 14 =
 * 86. A third line of excerpt would not fit.
 */
export const search = {
  query: {
    url: '/epaper/suche',
    blocksize: 30,
    keepSearching: true,
    channel: 'Online',
    stylesheet: 'channelObjectsTidegram',
    locale: 'de_DE',
    onlyWithImage: false,
  },
  UI: {
    searchBarConfig: {
      frame: {
        height: 46,
        margin: { horizontal: 16, vertical: 10 },
        padding: { horizontal: 12 },
        backgroundColor: color('field'),
        border: { radius: 23 },
        alignItems: 'center',
      },
      text: { fontSize: 16, color: color('ink'), placeholder: 'Im Archiv suchen', placeholderColor: color('muted') },
      iconLeft: { name: 'search', size: 20, color: color('muted'), margin: { right: 8 } },
      iconRight: { name: 'search-history', size: 20, color: color('muted') },
    },
    accessible: 'Letzte Suchen',
    // Rows that show the printed page of a hit
    archiveButtonColor: color('accent'),
    archiveButtonIconColor: color('onAccent'),
    imagewidth: 0.35,
    publication: { ...resultText, format: 'dd, DD.MM.YYYY', fontSize: 12, color: color('accent') },
    title: resultTitle,
    text: { ...resultText, lines: 2, fontSize: 14, color: color('muted') },
    editionPage: {
      ...resultText,
      fontSize: 12,
      color: color('muted'),
      edition: true,
      page: true,
      separator: ', Seite ',
    },
    searchResult: {
      item: {
        height: 120,
        padding: 12,
        backgroundColor: color('page'),
        archiveButtonColor: color('accent'),
        archiveButtonColorUnset: color('alarm'),
        archiveButtonIconColor: color('onAccent'),
        elements: [
          { type: 'image', widthFactor: 0.3, maxWidth: 160, border: { radius: 6 }, defaultIconName: 'newspaper' },
          { ...resultText, type: 'publication', format: 'dd, DD.MM.YYYY', fontSize: 12, color: color('accent') },
          { ...resultTitle, type: 'title' },
          { ...resultText, type: 'text', lines: 2, fontSize: 14, color: color('muted') },
        ],
      },
      separator: { height: 1, backgroundColor: color('line') },
    },
  },
};

/**
 * The hint for an empty list tells readers to tap the bookmark, so its large icon uses the same
 * `bookmark` shape that `sectionlist` shows beside an article. If that icon changes, the one here
 * and the wording should follow. The title names no weight because the headline face is bold
 * already.
 */
export const bookmark = {
  enabled: true,
  deleteButtonColor: color('alarm'),
  deleteButtonIconColor: color('onAccent'),
  emptyList: {
    frame: { padding: 32, backgroundColor: color('page') },
    icon: { name: 'bookmark', size: 56, color: color('accent'), margin: { bottom: 16 } },
    title: { text: 'Noch nichts gemerkt', ...serif, fontSize: 22, color: color('ink'), textAlign: 'center' },
    label: {
      text: 'Tippen Sie in einem Artikel auf das Lesezeichen. Dann finden Sie ihn hier wieder, auch ohne Netz.',
      fontSize: 15,
      color: color('muted'),
      textAlign: 'center',
      margin: { top: 8 },
    },
  },
};

/**
 * Background, caption and dots have fixed colours instead of palette names, so pictures stand on
 * the same dark ground in light and dark mode. Only the frame of a thumbnail follows the palette.
 * The caption's light tone depends on that ground and would be hard to read on a pale one.
 */
export const gallery = {
  backgroundColor: '#101416',
  title: '%CURRENT% von %COUNT%',
  zoomAllowed: true,
  maxZoomFactor: 4,
  caption: { color: '#f2efe8', fontSize: 14, padding: 16 },
  thumb: { size: 56, border: { width: 2, color: color('warm'), radius: 4 }, resizeMode: 'cover' },
  pageControl: { indicator: { size: 8, distance: 8, colorActive: '#ffffff', colorInactive: '#6b7679' } },
};

/**
 * An ad fades in without moving, as only `opacity` is enabled. Of the two ways to close it the
 * button is switched on and the icon off, so the icon's size and colour have no effect until its
 * `enabled` is set. At least one of them has to stay on, or readers lose the control that leads
 * back to the page.
 */
export const interstitials = {
  showAsInlay: false,
  animation: { duration: 250, opacity: { enabled: true }, move: { enabled: false } },
  close: {
    delay: 800,
    // With the bar below it, an ad covers the page of a phone.
    button: { enabled: true, height: 104, text: 'Weiterlesen', backgroundColor: color('field') },
    icon: { enabled: false, name: 'cross', type: 'icon', size: 30, color: color('ink') },
  },
};
