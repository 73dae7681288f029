/*
 * Shows the pages in the app's own document, without a web view between them. Callbacks therefore
 * get the box objects themselves, not places in a list. The views and `preparePages` use the same
 * `pageLibrary`, so pictures drawn ahead are kept where the views draw from.
 */
import { StyleSheet, View } from 'react-native';
import { pageLibrary } from '../pageDrawing/storedPages.web';
import { markUrl } from './markUrl';
import { Pages } from './Pages.dom';
import { broadcastPageTap } from './pageTaps';
import type { KeptViews, PreparePages, ZarnPDFView } from './types';

export { onPageTap } from './pageTaps';

export const ZarnPDF: ZarnPDFView = ({ style, onReady, ...props }) => (
  <View style={[styles.view, style]}>
    <Pages
      {...props}
      clickicon={markUrl(props.clickicon)}
      library={pageLibrary}
      onReady={(event) => onReady?.(event)}
      onTap={broadcastPageTap}
      onZoom={() => undefined}
    />
  </View>
);

/**
 * Sets no upper limit to the number of views.
 */
export const keptViews: KeptViews = Number.POSITIVE_INFINITY;

export const preparePages: PreparePages = async ({ source, style }, signal) => {
  const frame = { ...style, density: window.devicePixelRatio };
  const pictures = await pageLibrary.drawPages(source, frame, { urgency: 'ahead', signal });
  // The result can have empty entries, which are skipped.
  for (const picture of pictures) if (picture) pageLibrary.keep(picture);
};

const styles = StyleSheet.create({ view: { overflow: 'hidden' } });
