/*
 * Reports full-page ads, once when they are shown and once when they are tapped. Both reports put
 * '-' where a value is missing, queue one screen event and leave a breadcrumb. They run inside
 * quietly, so an error thrown on the way is logged and doesn't reach the caller.
 */
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import type { PageEntry } from '@/foundation/records/page';
import type { AppThunk } from '@/store/types';
import { trackScreen } from '@/tracking/trackScreen';
import { pageUpscoreInfo } from './pageUpscoreInfo';
import { quietly } from './quietly';

type PageNo = string | number | undefined;

/** A full-page ad was shown, over the pages or as one of them (`pageEntry`). */
export const doTrackInterstitials = (
  edition: string | undefined,
  pubday: string,
  title: string | undefined,
  page: PageNo,
  landing: string | undefined,
  pageEntry?: PageEntry,
): AppThunk =>
  quietly((dispatch) => {
    // An empty value must not drop out, or those after it would move up a place. Without a landing
    // page the name ends in '-': 'InterstitialView | Stadt | 2025-03-01 | Möbel | 6 | -'.
    const values = [edition, pubday, title, page, landing].map((value) => value || '-');
    // Without a pageEntry, as for an ad over the pages, upscoreInfo is still built, but has no
    // url, id or section.
    const article = {
      edition: edition || '-',
      pubday: pubday || '-',
      landing: landing || '-',
      title: title || '-',
      page: page || '-',
      upscoreInfo: pageUpscoreInfo(pageEntry, edition, pubday),
    };
    void dispatch(trackScreen('PDFInterstitial', ['InterstitialView', ...values].join(' | '), { article }));
    addBreadcrumb('pdf', `show interstitial (${edition}/${pubday}/${page})`);
  });

/** The reader tapped a full-page ad. */
export const doTrackInterstitialSelected = (
  edition: string | undefined,
  pubday: string,
  title: string | undefined,
  page: PageNo,
  landing: string | undefined,
): AppThunk =>
  quietly((dispatch) => {
    // The name of a tap is shorter than that of a view: title and page are left out here and
    // travel in the article only.
    const values = [edition, pubday, landing].map((value) => value || '-');
    const article = {
      edition: edition || '-',
      pubday: pubday || '-',
      landing: landing || '-',
      title: title || '-',
      page: page || '-',
    };
    void dispatch(trackScreen('PDFInterstitialSelected', ['InterstitialSelected', ...values].join(' | '), { article }));
    addBreadcrumb('pdf', `show interstitital url (${edition}/${pubday}/${page}: ${landing})`);
  });
