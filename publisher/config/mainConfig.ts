/*
 * Joins the settings of the other modules into one object and fills in what depends on the caller.
 * Some blocks pass through unchanged, others are built by functions from the origin, the kind of
 * backend and the key, and the lists of icons and static files are derived from the keys of
 * `shapes` and `pictures`. An entry added to either of those appears here without an edit. The
 * object is new on each call, but the blocks passed through are shared between calls, so changing
 * one in a result would change it for later callers too.
 */
import type { BackendKind } from '../http/types';
import { analytics } from './analytics';
import { account, epaper } from './backends';
import { fontFiles } from './fonts';
import { consentInfo } from './grids/brochures';
import { shapes } from './icons/shapes';
import { identity } from './identity';
import { color, customColors } from './look';
import { notifications } from './notifications';
import { pictures } from './pictures/pictures';
import { podcastConfig } from './podcasts';
import { bookmark, gallery, interstitials, pdfView, search, sectionlist } from './reader';
import { calendar, commonGui, listingUI, settings, tabbar, titlebar } from './screens';

type Place = { kind: BackendKind; origin: string; publicKey: string; isPhone: boolean };

/** config.json: what the app reads first. Addresses without a slash in front lie beside it. */
export const mainConfig = ({ kind, origin, publicKey, isPhone }: Place) => ({
  version: 1,
  tenant: identity.tenant,
  object: identity.paper,
  registerNewUserUrl: `${origin}/konto/angebot`,
  passwordResetUrl: `${origin}/konto/passwort`,
  websiteAccessToken: '',
  servername: origin,
  locale: 'de',
  messagesConfig: 'messages.json',
  articleConfig: 'artikel.json',
  i18n: { de: 'sprachen/de.json', en: 'sprachen/en.json' },
  reachability: { url: `${origin}/cache-test-object.html`, status: 200 },
  general: { timeout: 8000, checkMinSpace: 100, removeAfterDays: 14, removeMaxDays: 60 },
  log: { keepDays: 3 },
  includes: ['looks'],
  includeFiles: [{ name: 'looks', url: 'bausteine.json' }],
  icons: Object.keys(shapes).map((name) => ({ name, filename: `icons/${name}.png` })),
  staticFiles: Object.keys(pictures).map((name) => `bilder/${name}`),
  fontFiles,
  gridscreens: [
    { name: 'nachrichten', url: 'grids/nachrichten.json' },
    { name: 'ausgabenwahl', url: 'grids/ausgabenwahl.json', close: true },
    { name: 'archivsuche', url: 'grids/archivsuche.json' },
    { name: 'titelseiten', url: 'grids/titelseiten.json' },
    { name: 'hilfe', url: 'grids/hilfe.json' },
    { name: 'seiten', url: 'grids/seiten.json', close: true },
    { name: 'medien', url: 'grids/medien.json' },
    { name: 'merkzettel', url: 'grids/merkzettel.json' },
  ],
  overlays: [
    {
      name: 'angebot',
      url: 'grids/angebot.json',
      modal: true,
      bottom: true,
      duration: 250,
      modalBackgroundColor: '#0008',
      dismissible: true,
    },
  ],
  epaper: epaper(kind, origin, publicKey),
  globalPurchase: account(origin, identity.application),
  sso: { zarnlogin: true },
  previewOptions: { pageCount: 2, sectionList: 'Wetter', blur: 40, showArticle: true },
  calendar,
  interstitials,
  supplements: { openAsSubscriber: false },
  consentInfo,
  tabbar,
  titlebar,
  commonGui,
  customColors,
  listingUI,
  deviceOrientation: {
    portrait: { tablet: true, smartphone: true },
    landscape: { tablet: true, smartphone: true },
  },
  initialLoading: {
    backgroundColor: color('page'),
    circle: { size: 120, width: 4, tintColor: color('accent'), backgroundColor: color('line') },
    loadingText: 'Die Morgenglocke wird ausgetragen …',
    logo: { show: true, color: color('ink') },
  },
  sectionlist,
  // Phones are swiped, and the arrows would lie over the text there.
  pdfView: { ...pdfView, showArrows: !isPhone },
  settings,
  search,
  bookmark,
  gallery,
  ...podcastConfig(origin),
  notifications,
  analytics: analytics(origin),
  feedback: { email: ['leserservice@morgenglocke.example'], logFilter: '', timeFilter: '' },
  versioncheck: {
    enabled: true,
    androidStore: `${origin}/laden/morgenglocke`,
    iosStore: `${origin}/laden/morgenglocke`,
  },
});
