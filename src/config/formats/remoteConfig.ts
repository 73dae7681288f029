/*
 * Joins the blocks from the remoteConfig folder and some grid cells into the format of the main
 * configuration, and checks documents against it. A document goes through validateConfig, which
 * gets the described format from getSchema and hands both to validateSchema; findings go to the
 * log under the given label. The root is closed, so a misspelt block such as generals is reported.
 * Required blocks are reported when absent, unless the document has an include entry that may
 * bring them.
 */
import { type Static, Type } from '@sinclair/typebox';
import { gridAd } from './cells/ad';
import { calendarPicker } from './cells/calendarPicker';
import { gridCircleProgress } from './cells/circleProgress';
import { gridHtml } from './cells/html';
import { gridSearchBar } from './cells/searchBar';
import { gridSearchResultCount } from './cells/searchResultCount';
import { gridSectionlist } from './cells/sectionList';
import { globalPurchase, sso } from './remoteConfig/account';
import { commonGui } from './remoteConfig/commonGui';
import { calendar, interstitials, previewOptions, supplements } from './remoteConfig/editionView';
import { epaper } from './remoteConfig/epaper';
import { fileKeys } from './remoteConfig/files';
import { customColors, deviceOrientation, initialLoading, listingUI } from './remoteConfig/look';
import { ads, gallery, podcasts, podcastsUI } from './remoteConfig/media';
import { notification, notifications } from './remoteConfig/notifications';
import { pdfView } from './remoteConfig/pdfView';
import { search } from './remoteConfig/search';
import { analytics, consentInfo, feedback, sentry, versioncheck } from './remoteConfig/services';
import { bookmark, login, settings } from './remoteConfig/settings';
import { tabbar } from './remoteConfig/tabbar';
import { titlebar } from './remoteConfig/titlebar';
import { closed, describe, format, open, validateSchema } from './schema';
import * as shared from './shared';

/**
 * Open, so that further languages can be added without a change here: fr passes although it is not
 * listed. German and English have to be there.
 */
const i18n = open(
  {
    de: Type.String(),
    en: Type.String(),
    'de-CH': Type.String(),
    'de-DE': Type.String(),
    'en-GB': Type.String(),
    'en-US': Type.String(),
    sv: Type.String(),
  },
  ['de', 'en'],
);

/**
 * All but zarnThread are required. The numbers must be whole but have no lower bound, so 0 for
 * removeAfterDays passes, and so would a negative number.
 */
const general = closed(
  {
    timeout: Type.Integer(),
    checkMinSpace: Type.Integer(),
    removeAfterDays: Type.Integer(),
    removeMaxDays: Type.Integer(),
    zarnThread: Type.Boolean(),
  },
  ['timeout', 'checkMinSpace', 'removeAfterDays', 'removeMaxDays'],
);

/** config.json, the document that says how the app looks and where its content lies. */
const remoteConfig = format(
  '/SchemaConfig',
  closed(
    {
      version: Type.Number(),
      tenant: Type.String(),
      object: Type.String(),
      registerNewUserUrl: Type.String(),
      passwordResetUrl: Type.String(),
      websiteAccessToken: Type.String(),
      servername: Type.String(),
      locale: Type.String(),
      messagesConfig: Type.String(),
      articleConfig: Type.String(),
      i18n,
      reachability: closed({ url: Type.String(), status: Type.Integer() }, ['url', 'status']),
      general,
      log: closed({ keepDays: Type.Integer() }, ['keepDays']),
      ...fileKeys,
      epaper,
      globalPurchase,
      sso,
      previewOptions,
      calendar,
      interstitials,
      supplements,
      tabbar,
      titlebar,
      commonGui,
      customColors,
      listingUI,
      deviceOrientation,
      initialLoading,
      sectionlist: gridSectionlist,
      pdfView,
      settings,
      search,
      bookmark,
      login,
      gallery,
      podcasts,
      podcastsUI,
      ads,
      notifications,
      notification,
      analytics,
      sentry,
      feedback,
      versioncheck,
      consentInfo,
    },
    [
      'tenant',
      'object',
      'registerNewUserUrl',
      'passwordResetUrl',
      'websiteAccessToken',
      'servername',
      'locale',
      'messagesConfig',
      'reachability',
      'notifications',
      'commonGui',
      'icons',
      'staticFiles',
      'pdfView',
      'versioncheck',
      'general',
      'calendar',
      'articleConfig',
      'i18n',
      'globalPurchase',
      'epaper',
      'log',
      'feedback',
      'titlebar',
      'tabbar',
      'gallery',
      'search',
      'bookmark',
      'listingUI',
      'deviceOrientation',
    ],
  ),
);
/**
 * An interface rather than a type alias, so that the compiler and editors show the short name in
 * place of the whole expanded object. Its members still follow from the format, so new keys belong
 * there and not here.
 */
export interface RemoteConfig extends Static<typeof remoteConfig> {}

/**
 * Lists named formats next to the root, both shared ones and those of grid cells.
 */
export const getSchema = () =>
  describe(remoteConfig, [
    shared.colorItem,
    shared.colorDef,
    shared.fontWeight,
    shared.fontStyle,
    shared.paddingMargin,
    shared.shadow,
    shared.border,
    shared.breakingText,
    shared.opsysFonts,
    gridCircleProgress,
    calendarPicker,
    gridSearchBar,
    gridSearchResultCount,
    shared.justifyContent,
    shared.alignItems,
    shared.textDecorationLine,
    shared.frame,
    shared.icon,
    shared.textAlign,
    shared.containerTitle,
    gridAd,
    gridHtml,
  ]);

/**
 * Returns nothing, so a caller cannot tell from the result whether the document was valid. The
 * label opens each warning and tells the documents apart in the log.
 */
export const validateConfig = (document: unknown, label: string): void => validateSchema(document, label, getSchema());
