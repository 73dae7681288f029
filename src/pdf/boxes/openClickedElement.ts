/*
 * Decides what a tap on a box leads to: the address in its link, the article reader or the ad
 * screen. The branches are tried from top to bottom and the first match wins, so their order is
 * part of the rules. The config entry `pdfView.click` can let the links of ads go before the ad
 * screen.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import type { AppNavigation } from '@/navigation/routes';
import type { AppThunk } from '@/store/types';
import { doTrackInterstitialSelected } from '../tracking/trackInterstitials';
import { doTrackSelected } from '../tracking/trackPages';
import type { ClickedElement } from './clickedElement';
import { openAd } from './openAd';
import { openLandingLink } from './openLandingLink';

const log = applog.extend('openClickedElement');

const adTypes = ['GR', 'G', 'W', 'F'];

/** Follows a tap on an area of a page. */
export const openClickedElement =
  (element: ClickedElement, navigation: AppNavigation): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { box, page, openWebview, readingEdition } = element;
    const { editionInfo, pages } = readingEdition;
    const { type = '', uuid, mediaUrl } = box;
    const click = selectConfig(getState(), 'pdfView.click');
    const adTitle = locale('global.advertisement');

    // Must come before the ad branch: a `GR` box with a link opens its address if the mark was
    // tapped or `click.enabled` is false, and the ad screen otherwise. Articles are kept out, so
    // one with a link falls through to the plain link branch below, whether or not its mark was
    // tapped.
    if (mediaUrl && type !== 'AR' && (openWebview || click?.enabled === false)) {
      const javaScriptEnabled = click?.javaScriptEnabled ?? true;
      await openLandingLink(navigation, mediaUrl, { title: box.title || adTitle, javaScriptEnabled });
    } else if (type === 'AR' && uuid && !mediaUrl) {
      log.info(`openClickedElement, uuid=${JSON.stringify(uuid)}`);
      navigation.navigate('ArticleScreen', {
        editionInfo,
        pages,
        article: box,
        uuid,
        channel: 'Online',
        pubday: editionInfo.publicationDay,
        title: '',
        isEpaperArticle: true,
      });
    } else if (adTypes.includes(type)) {
      await dispatch(openAd(element, navigation));
    } else if (mediaUrl) {
      // Only this branch tracks the tap, and it does so before opening, so an address that is
      // refused or fails is counted as well.
      const { publicationDay } = editionInfo;
      dispatch(
        type === 'inlay'
          ? doTrackInterstitialSelected(page.edition, publicationDay, box.title, page.page, mediaUrl)
          : doTrackSelected(editionInfo, page),
      );
      const title = box.mediaTitle || box.title || adTitle;
      await openLandingLink(navigation, mediaUrl, { title, mainTitle: locale('global.pageview') });
    } else {
      // Ends here, for example, with an article that has neither a `uuid` nor a link.
      log.warn(`unknown box found: ${JSON.stringify(box)}`);
    }
  };
