/*
 * Reports what the reader sees or follows on the pages. trackConfigured is asked first; when it
 * answers true, the publisher's own form has dealt with the event and no default is sent.
 * Otherwise a single inlay goes out as an interstitial, any other single page as a page view, and
 * a double page as one event or, for Upscore, as two single ones. quietly wraps the reports, so an
 * error thrown in one is logged and doesn't reach the screen.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import type { AppThunk } from '@/store/types';
import { trackScreen } from '@/tracking/trackScreen';
import { pageValues, trackConfigured } from './configuredEvent';
import { pageUpscoreInfo } from './pageUpscoreInfo';
import { quietly } from './quietly';
import { doTrackInterstitials } from './trackInterstitials';

type Issue = Pick<IssuedEdition, 'name' | 'publicationDay'>;

const sectionOf = ({ section }: PageEntry) => section || '-';

const describePage = (page: PageEntry, { publicationDay }: Issue) => ({
  id: page.id,
  section: sectionOf(page),
  pubday: publicationDay || '-',
});

/**
 * Page 4 of the section Sport gives 'PageSingleView | 2025-03-01 | 4 | Sport'.
 */
const singleTitle = (page: PageEntry, { publicationDay }: Issue) =>
  ['PageSingleView', publicationDay || '-', page.page, sectionOf(page)].join(' | ');

/** The reader sees one page. */
export const doTrackSinglePage = (edition: Issue, page: PageEntry): AppThunk =>
  quietly((dispatch, getState) => {
    const { publicationDay: pubday, name } = edition;
    // The answer is true even when the form has no name for this kind of view. Then nothing is
    // reported at all, since the defaults below are for publishers without a form.
    if (dispatch(trackConfigured('PDFSingleView', page.isInlay ? 'inlay' : 'page', edition, pageValues(page)))) {
      // The publisher's own form says it all.
    } else if (page.isInlay) {
      // The inlay's own edition is passed on, 'ad7' for instance, and not the name of the issue it
      // lies in.
      dispatch(doTrackInterstitials(page.edition, pubday, page.section, page.page, page.landing, page));
    } else {
      const definition = getState().paperConfig.editions.find((entry) => entry.name === name);
      const info = {
        ...describePage(page, edition),
        title: [page.section, page.page].filter(Boolean).join(' - '),
        upscoreInfo: pageUpscoreInfo(page, definition?.title || name, pubday),
      };
      void dispatch(trackScreen('PDFSingleView', singleTitle(page, edition), { page: info }));
    }
    addBreadcrumb('pdf', `PDFSingleView page ${page.page}`);
  });

/**
 * The dash in the middle stays when a side is missing: 12 and 13 give '12-13', no left value gives
 * '--13' and no right value gives '12-'.
 */
const join = (left: unknown, right: unknown) => `${left || '-'}-${right || ''}`;

/** The reader sees two pages side by side. */
export const doTrackDoublePage = (edition: Issue, left: PageEntry, right: PageEntry): AppThunk =>
  quietly((dispatch, getState) => {
    const values = {
      pageid: join(left.id, right.id),
      section: join(left.section, right.section),
      pageno: join(left.page, right.page),
      inlaypos: left.inlayPos,
    };
    // The left page alone decides on the kind, just as it alone supplies inlaypos.
    if (dispatch(trackConfigured('PDFDoubleView', left.isInlay ? 'inlay' : 'page', edition, values))) {
      // The publisher's own form says it all.
    } else if (selectConfig(getState(), 'analytics.upscore.enabled') === true) {
      // This service counts pages, not views.
      dispatch(doTrackSinglePage(edition, left));
      // Both pages are quiet reports of their own, so an error thrown for the left one doesn't
      // keep the right one from being counted.
      dispatch(doTrackSinglePage(edition, right));
    } else {
      const title = [
        'PageDoubleView',
        edition.publicationDay || '-',
        `${left.page}-${right.page}`,
        `${sectionOf(left)}-${sectionOf(right)}`,
      ].join(' | ');
      const info = { leftpage: describePage(left, edition), rightpage: describePage(right, edition) };
      void dispatch(trackScreen('PDFDoubleView', title, info));
    }
    addBreadcrumb('pdf', `PDFDoubleView page ${left.page}/${right.page}`);
  });

/** The reader followed a link on a page. */
export const doTrackSelected = (edition: Issue, page: PageEntry): AppThunk =>
  quietly((dispatch) => {
    // In the publisher's form only the kind, 'ad' or 'inlaySelected', tells a followed link from a
    // view, since the screen type is the same.
    if (!dispatch(trackConfigured('PDFSingleView', page.isInlay ? 'inlaySelected' : 'ad', edition, pageValues(page)))) {
      void dispatch(trackScreen('PDFSingleView', singleTitle(page, edition), { page: describePage(page, edition) }));
    }
    addBreadcrumb('pdf', `PDFSingleView page ${page.page}`);
  });
