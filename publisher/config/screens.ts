/*
 * Describes the look of the app's frame and its standard screens as plain data: tab bar, title
 * bar, header buttons, lists, settings and calendar. Colours are asked for by role through
 * color(), so a palette change in look reaches them here without edits. Small helpers and the
 * shared row supply repeated parts, and the spread order decides which value wins when a key
 * occurs twice. Nothing runs later: the objects are complete once the module has loaded.
 */
import { color, serif } from './look';

/**
 * Gives the defaults of a tab. Entries that need more spread the result and add keys after it, so
 * their pullToRefresh: true replaces the false set here. Written before the spread, it would be
 * lost.
 */
const tab = (name: string, urlPath: string, contentType: string, iconName: string) => ({
  name,
  urlPath,
  contentType,
  iconName,
  pullToRefresh: false,
  vibrationMethod: 'impactLight',
});

/**
 * Tabs with the content type "grid" carry a url, relative to /config/, that must match a key in
 * the documents table of the routes. The others have no url. Exactly one tab is marked as default.
 */
export const tabbar = {
  showLabel: true,
  unmountOnBlur: false,
  devicelimit: { smartphone: 4, tablet: 6 },
  colors: {
    active: color('accent'),
    inactive: color('muted'),
    background: color('card'),
    border: color('line'),
    more: color('accent'),
  },
  tabs: [
    { ...tab('Heute', 'heute', 'grid', 'newspaper'), url: 'grids/heute.json', default: true, pullToRefresh: true },
    { ...tab('Ausgaben', 'ausgaben', 'grid', 'calendar-alt'), url: 'grids/ausgaben.json', pullToRefresh: true },
    tab('Merkliste', 'merkliste', 'bookmark', 'bookmark'),
    tab('Suche', 'suche', 'search', 'search'),
    tab('Podcasts', 'podcasts', 'podcasts', 'podcast'),
    tab('Konto', 'konto', 'login', 'user'),
    { ...tab('Einstellungen', 'einstellungen', 'grid', 'settings'), url: 'grids/einstellungen.json' },
    tab('Mehr', 'mehr', 'more', 'more'),
  ],
};

/**
 * The logo's address leads to the pictures route, so logo.png must exist there. "headerColors" is
 * named as a string, which means that the compiler won't notice if the block it refers to is
 * renamed.
 */
export const titlebar = {
  logo: { url: 'bilder/logo.png', width: 190, height: 38, align: 'center', color: color('ink'), touchable: true },
  statusbar: { type: 'auto' },
  colors: { '@include': ['headerColors'], foreground: color('ink'), background: color('page') },
};

/**
 * Exported by itself and also placed in commonGui. Both are the same object, so an edit here shows
 * in both places.
 */
export const headerButtons = {
  noborder: true,
  backgroundColor: color('page'),
  back: { iconName: 'chevron-left', iconSize: 22, color: color('accent'), title: '' },
  breaks: [{ size: { width: 0, height: 0 }, margin: { horizontal: 8 }, headerButtons: { margin: { horizontal: 8 } } }],
};

/**
 * Several numbers belong together. The frame's radius of 17 is half its size of 34, which makes it
 * a circle, and the ring of 30 leaves 2 on each side. Whoever changes one size has to adjust the
 * others. The button gradients name the same colour twice, which gives an even surface.
 */
export const commonGui = {
  customBackgroundColor: color('accent'),
  customColor: color('onAccent'),
  buttonGradientBackgroundColor: [color('accent'), color('accent')],
  buttonAlarmGradientBackgroundColor: [color('alarm'), color('alarm')],
  progressBar: color('warm'),
  progressCircle: {
    frame: {
      size: 34,
      bottom: 10,
      backgroundColorDownload: color('card'),
      backgroundColorDownloaded: color('card'),
      opacity: 0.95,
      // Covers are mostly white too.
      border: { radius: 17, width: 1, color: color('line') },
    },
    circle: { size: 30, width: 2, color: color('warm') },
    iconDownload: { name: 'download', size: 16, color: color('accent') },
    iconDownloaded: { name: 'check', size: 16, color: color('ready') },
  },
  animation: {
    fadeInTime: 180,
    imageView: false,
    imageMove: { mode: 'scaleIn', value: 1.06, duration: 6000 },
  },
  headerButtonMarginHorizontal: 10,
  headerButtons,
  displayDate: 'DD.MM.YYYY',
  articleFontSize: 17,
};

/**
 * Without a name the text is in ink: text(16) is size 16 in the "ink" colour. The type admits just
 * three roles, which is why entries in other colours, such as "onAccent", are written out below.
 */
const text = (fontSize: number, name: 'ink' | 'muted' | 'accent' = 'ink') => ({ fontSize, color: color(name) });

export const listingUI = {
  main: { backgroundColor: color('page') },
  area: { backgroundColor: color('page') },
  item: { backgroundColor: color('card'), padding: { vertical: 12, horizontal: 16 } },
  label: text(16),
  navigationLabel: text(18),
  lightLabel: { color: color('muted') },
  value: text(15, 'muted'),
  icon: { color: color('accent') },
  link: { color: color('accent') },
  border: { color: color('line') },
  successInfo: { color: color('ready') },
  textInput: { backgroundColor: color('field'), border: { radius: 8, width: 1, color: color('line') } },
};

/**
 * Spread first into the entries of settings that share this height and background, which then add
 * their labels. The copy is shallow, so they hold the same padding and border objects. Section
 * headings don't use it: they are lower, at 40, and have the page's background.
 */
const row = {
  height: 52,
  padding: { horizontal: 16 },
  backgroundColor: color('card'),
  border: { bottom: { width: 1, color: color('line') } },
};

/** Rows of list screens. */
export const settings = {
  select: {
    ...row,
    label: { enabled: text(16), disabled: text(16, 'muted') },
    value: text(15, 'muted'),
    iconRight: { name: 'chevron-right', size: 18, color: color('muted') },
  },
  text: { ...row, label: text(16), content: text(15, 'muted'), largeContent: text(17) },
  button: { ...row, label: text(16, 'accent') },
  section: { height: 40, padding: { horizontal: 16 }, backgroundColor: color('page'), label: text(14, 'muted') },
  slider: { ...row, label: text(16) },
  switch: { ...row, label: text(16), hint: { ...text(13, 'muted'), padding: 0 } },
};

const arrow = (name: string) => ({ name, size: 22, color: color('accent'), padding: 8 });

/**
 * In the title, text(20) comes after serif, so size and colour are those of text(20) whatever
 * serif holds. Today is marked in "warm", but takes the same colours as other days once it is
 * selected.
 */
export const calendar = {
  dotColorBuy: color('muted'),
  dotColorDownload: color('warm'),
  dotColorRead: color('ready'),
  showPreview: true,
  backgroundColor: color('card'),
  margin: 12,
  border: { radius: 14 },
  title: {
    text: 'Ausgabe wählen',
    ...serif,
    ...text(20),
    padding: 12,
    icon: { name: 'calendar-alt', size: 20, color: color('accent'), margin: { right: 8 } },
  },
  previous: arrow('chevron-left'),
  next: arrow('chevron-right'),
  picker: {
    day: { ...text(15), backgroundColor: 'transparent' },
    selectedDay: { fontSize: 15, color: color('onAccent'), backgroundColor: color('accent') },
    today: { color: color('warm'), backgroundColor: color('field') },
    selectedToday: { color: color('onAccent'), backgroundColor: color('accent') },
    disabledDay: { fontSize: 15, color: color('line') },
    weekdays: text(13, 'muted'),
    monthHeader: { ...text(17), fontWeight: '600' },
    yearHeader: { ...text(17), fontWeight: '600' },
    monthYearSelection: text(16),
  },
  selectedDayBackgroundColor: color('accent'),
};
