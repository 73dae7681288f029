/*
 * Opens the ad screen for a tapped box. Unless the internet is known to be reachable, it first
 * checks that the device holds something to show the ad from, and otherwise shows the offline
 * alert and stays on the page. The file paths found for the page serve both this check and the
 * parameters of the screen.
 */
import { selectServer } from '@/backends/backends';
import { issueOf } from '@/foundation/issueOf';
import { offlineAlert } from '@/foundation/offlineAlert';
import type { AppNavigation } from '@/navigation/routes';
import type { AppThunk, RootState } from '@/store/types';
import { localAdFile } from '../ads/localAdFile';
import { getPageFile } from '../pages/pageFiles';
import { getPageSize } from '../pageViews/pageGeometry';
import type { ClickedElement } from './clickedElement';

/**
 * The maker's server draws pictures of its pages, so the ad is cut out of one of those. Others don't: there the page's
 * own file has to do.
 */
function findPageFiles(state: RootState, { page, readingEdition }: ClickedElement) {
  const isStored = state.contentData.pagelist[page.id]?.pdfLoaded === true;
  const localPreview = isStored ? getPageFile(readingEdition.editionInfo, page) : undefined;
  const isFromServer = selectServer(state).drawsPages;
  return { localPreview, pdfUrl: isFromServer ? page.pdf : localPreview };
}

/** Shows a printed ad by itself. */
export const openAd =
  (element: ClickedElement, navigation: AppNavigation): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const { box, boxes, page, pageStart, network, readingEdition } = element;
    // Spread over the edition's info in the parameters below, so the screen receives the same day
    // and name as the check for a kept picture uses here.
    const issue = issueOf(page, readingEdition.editionInfo);
    const files = findPageFiles(getState(), element);
    if (network?.isInternetReachable !== true) {
      // Where the server draws no pages, both paths are the same and no server is needed. If both
      // are undefined this is false too, which is why `localPreview` is checked again below.
      const needsServer = getState().session.usePdf === true && files.pdfUrl !== files.localPreview;
      const { info } = await localAdFile(issue.publicationDay, issue.name, page.id);
      const isOnDevice = info.exists || (!needsServer && files.localPreview !== undefined);
      if (!isOnDevice) {
        await offlineAlert();
        return;
      }
    }
    navigation.navigate('AdScreen', {
      ...files,
      pdfId: page.id,
      box,
      boxes,
      pageStart,
      ...getPageSize(page),
      editionInfo: { ...readingEdition.editionInfo, ...issue },
    });
  };
