/*
 * Puts together the settings by which the app builds and sets an article. Small functions make the
 * parts that recur, and the exported object joins them with the order of the elements, the
 * breakpoints and the buttons. Several names tie the parts together: the ads 'bild' and 'seite' in
 * the element list are tags of the ad configuration, and the sizes of the layouts are keys of the
 * breakpoints. A name changed in one place has to be changed in the other.
 */
import { articleAds } from './articleAds';
import { color, reading, serif } from './look';
import { headerButtons } from './screens';

/**
 * Size and colour are the same for every button in the bar. The bookmark spreads the result and
 * adds a second icon and colour for its active state.
 */
const icon = (name: string, iconName: string, accessible: string) => ({
  name,
  iconName,
  accessible,
  iconSize: 24,
  iconColor: color('accent'),
});

/**
 * Apart from 'default', each name here also stands in elementSettings, which decides the order on
 * the page, while this list holds only the looks. The parameter is the relative height of the
 * image, the one value that differs between layouts: 0.45 upright, and across 0.7 on a phone and
 * 0.6 on a tablet.
 */
const elements = (image: number) => [
  { name: 'default', textAlign: 'left', alignSelf: 'stretch' },
  { name: 'image', relHeight: image, alignSelf: 'center', margin: { bottom: 8 } },
  { name: 'subtitle', fontSizeFactor: 0.78, lineHeightFactor: 1.35, color: color('muted'), margin: { bottom: 18 } },
  {
    name: 'kicker',
    fontSizeFactor: 0.85,
    fontWeight: '600',
    color: color('accent'),
    margin: { bottom: 6 },
  },
  {
    name: 'title',
    fontFamily: serif.font,
    fontSizeFactor: 1.9,
    lineHeightFactor: 1.14,
    color: color('ink'),
    margin: { bottom: 10 },
  },
  {
    name: 'teaser',
    fontFamily: reading.font,
    fontSizeFactor: 1.3,
    lineHeightFactor: 1.35,
    color: color('ink'),
    margin: { bottom: 12 },
  },
  { name: 'author', fontSizeFactor: 0.85, color: color('muted'), margin: { bottom: 4 } },
  { name: 'pubday', fontSizeFactor: 0.85, color: color('muted'), margin: { bottom: 16 } },
  { name: 'story', fontFamily: reading.font, fontSizeFactor: 1.15, lineHeightFactor: 1.5, color: color('ink') },
];

/**
 * Makes both halves of the bar between articles, so they differ only in title, arrow and
 * alignment. The parameter icon is a name and hides the function icon above.
 */
const neighbour = (title: string, icon: string, textAlign: string) => ({
  padding: 8,
  text: { title, color: color('accent'), textAlign, fontSizeFactor: 0.9, fontFamily: serif.font, padding: 6 },
  icon: { name: icon, color: color('accent'), size: 16 },
});

/**
 * Called once for each pair of orientation and size. The call with 'portrait', ['phone'], 640 and
 * 0.45 gives the description 'portrait, phone', a text column of at most 640 and images of the
 * relative height 0.45. Everything else is the same in all four, so a change made here reaches
 * every device; what should differ needs a parameter of its own. Within this function size means
 * the list of size names, not the helper further down.
 */
const layout = (orientation: string, size: string[], maxWidth: number, image: number) => ({
  description: `${orientation}, ${size.join(', ')}`,
  orientation,
  size,
  maxWidth,
  mainFrame: { backgroundColor: color('page') },
  general: {
    backgroundColor: color('page'),
    margin: 0,
    padding: { horizontal: 20, top: 16, bottom: 40 },
    tags: [
      { name: 'a', color: color('accent'), textDecorationLine: 'underline' },
      // Bold and italic letters are faces of their own, which nothing has to slant or thicken.
      ...['b', 'strong'].map((name) => ({ name, fontFamily: serif.font, fontWeight: 'normal' })),
      ...['i', 'em'].map((name) => ({ name, fontFamily: 'Morgenglocke Kursiv', fontStyle: 'normal' })),
    ],
  },
  elements: elements(image),
  customStyles: [],
  specialStyles: [
    {
      name: 'infobox',
      icon: { name: 'info', size: 26, color: color('accent'), padding: { right: 12 } },
      view: {
        flexDirection: 'row',
        alignItems: 'flex-start',
        padding: 14,
        backgroundColor: color('card'),
        border: { radius: 10, left: { width: 3, color: color('accent') } },
      },
    },
    { name: 'youtubevideo', youtube: true },
  ],
  allowDebugXml: true,
  beyondwords: {
    height: 52,
    alignSelf: 'flex-start',
    margin: { bottom: 12 },
    icon: { name: 'play-circle', size: 28, color: '#2b8c96' },
    text: { label: 'Artikel anhören', color: color('accent'), fontSizeFactor: 0.95, margin: { left: 8 } },
  },
  nextPrev: {
    padding: 0,
    prevView: neighbour('Voriger Artikel', 'chevron-left', 'left'),
    nextView: neighbour('Nächster Artikel', 'chevron-right', 'right'),
    separator: { height: 24, borderRightColor: color('line'), borderRightWidth: 1 },
  },
});

/**
 * For the two icons beside the font size slider, whose fields are called size and color, unlike
 * the iconSize and iconColor of the buttons made by icon.
 */
const size = (name: string) => ({ name, size: 20, color: color('accent') });

/** A bar under the header, which leaves the text to be seen while its size changes. */
const fontSizeModal = {
  height: 52,
  backgroundColor: color('card'),
  modalBackgroundColor: '#00000022',
  sizesList: [80, 90, 100, 110, 120, 135, 150],
  text: { label: 'Normal', fontSize: 15, color: color('accent') },
  slider: {
    width: 220,
    // The icons can be tapped some way around.
    margin: { horizontal: 20 },
    minTrackColor: color('accent'),
    maxTrackColor: color('line'),
    thumbColor: color('accent'),
  },
  iconSmaller: size('minus'),
  iconGreater: size('plus'),
};

/** How an article is built and set. The maps name the fields of all three backends. */
export const articleConfig = {
  elementSettings: [
    { name: 'image' },
    { name: 'subtitle', map: ['Unterschrift', 'caption'] },
    { name: 'kicker', map: ['overline', 'headline'] },
    { name: 'title', map: 'title' },
    { name: 'teaser', map: ['teaser', 'subline'] },
    { name: 'author', map: ['Author', 'author'] },
    { name: 'pubday' },
    { name: 'beyondwords' },
    { name: 'story', map: 'body' },
    { name: 'space', height: 24 },
    { name: 'ad', id: 'bild' },
    { name: 'space', height: 16 },
    { name: 'ad', id: 'seite' },
    { name: 'space', height: 24 },
    { name: 'nextPrev' },
  ],
  breakpoints: {
    phone: { width: 0, height: 0, valueOrientation: 'portrait' },
    tablet: { width: 480, height: 0, valueOrientation: 'portrait' },
  },
  layouts: [
    layout('portrait', ['phone'], 640, 0.45),
    layout('landscape', ['phone'], 640, 0.7),
    layout('portrait', ['tablet'], 720, 0.45),
    layout('landscape', ['tablet'], 720, 0.6),
  ],
  fontFamily: { android: 'sans-serif', ios: 'System', web: 'sans-serif' },
  baseFontSize: { smartphone: 17, tablet: 18, web: 17, stepsModify: 10, fontSizeModal },
  dateFormat: 'dddd, D. MMMM YYYY',
  dateTimeFormat: 'D. MMMM YYYY, HH:mm [Uhr]',
  linkify: true,
  textSelectable: true,
  maxPreloadedNeighbors: 4,
  headerButtons: { ...headerButtons, title: 'section', headerHideOnScroll: true, color: color('accent') },
  navIcons: [
    icon('speech', 'volume-up', 'Vorlesen'),
    icon('settings', 'text-height', 'Schriftgröße'),
    { ...icon('bookmark', 'bookmark', 'Merken'), iconNameActive: 'bookmark-filled', iconColorActive: color('warm') },
    icon('gallery', 'images', 'Bilder'),
    icon('share', 'share', 'Teilen'),
  ],
  badge: { backgroundColor: color('warm'), text: { fontSize: 11, color: color('onAccent') } },
  imageInfo: { backgroundColor: '#ffffffd9', right: 12, bottom: 12, border: { radius: 6 } },
  ads: articleAds,
  readProgress: { enabled: true, height: 3, backgroundColor: color('warm') },
  share: {
    enabled: true,
    url: 'https://morgenglocke.example',
    logo: 'bilder/logo-hell.png',
    paddingPage: 32,
    typeSettings: [
      {
        type: 'default',
        enabled: true,
        subject: '%SUBJECT%',
        headerText: 'Das habe ich in der Morgenglocke gelesen:',
        footerText: '',
      },
    ],
  },
};
