/*
 * Describes the search screen for the whole archive as a single cell, used for phones and tablets
 * in both orientations. The search bar comes from the reader's search and the filters from the
 * archive; both are copied with spreads and changed in the copy, so the originals stay as they
 * are. The small constants at the top keep the parts of a search result in line.
 */
import { color, serif } from '../look';
import { search } from '../reader';
import { calendarFilterConfig, editionFilterConfig, lastDays } from './archive';
import { breakpoints, everywhere, page } from './frame';

/**
 * Frame is spread again where the bar is adapted below. With margin alone, the new frame would
 * replace the old one and lose its other settings.
 */
const { searchBarConfig } = search.UI;
/**
 * Returns size and colour but no font, so it can follow serif in a spread without undoing the
 * typeface.
 */
const text = (fontSize: number, name: 'ink' | 'muted' | 'accent') => ({
  fontSize,
  color: color(name),
});
/**
 * Goes into title and text, but not into the reference line.
 */
const marked = { colorHighlighted: color('mark') };
/**
 * The picture is 108 wide and starts at 0, so x 124 leaves a gap of 16. Change the two together.
 * Without a picture the texts move to x 0 and take the full width.
 */
const besidePicture = { x: 124, width: 'max', noImagePos: { x: 0, width: 'max' } };

/** Searches all of the archive, where the search tab keeps to the issue on show. */
export const archiveSearch = {
  breakpoints,
  headerButtons: { title: 'Archivsuche' },
  grids: everywhere(
    page({ rows: 1, columns: 1, maxWidth: 800 }, [
      {
        ...{ x: 0, y: 0, columns: 1, rows: 1 },
        contentType: 'search',
        backgroundColor: color('page'),
        containerTitle: { text: 'Zehn Jahre Morgenglocke', ...serif, ...text(24, 'ink') },
        searchBarConfig: {
          ...searchBarConfig,
          frame: { ...searchBarConfig.frame, margin: { vertical: 10 } },
          iconRight: { name: 'times-circle', size: 20, color: color('muted') },
        },
        content: ['calendarFilter', 'editionFilter'],
        calendarFilterConfig: {
          ...calendarFilterConfig,
          periodList: [
            { ...lastDays('Ganzes Archiv', 3660), default: true },
            { ...lastDays('Letzte 12 Monate', 365), display: '12 Monate' },
            { ...lastDays('Letzte 14 Tage', 14), display: '14 Tage' },
            { label: 'Zeitraum wählen', display: 'Zeitraum', calendar: true },
          ],
        },
        editionFilterConfig,
        mostViewedConfig: { url: '%ORIGIN%/hugo/meistgelesen.xml', title: 'Meistgelesen' },
        searchResultCountConfig: { text: '%COUNT% Treffer', ...text(14, 'muted'), margin: { top: 12, bottom: 4 } },
        circleProgressConfig: { size: 40, width: 4, backgroundWidth: 2, tintColor: color('warm'), rotationAngle: 360 },
        list: { backgroundColor: color('page'), padding: { top: 12, bottom: 8 } },
        articleItemConfig: {
          padding: { vertical: 12 },
          elements: ['image', 'reference', 'title', 'text'],
          image: { left: 0, top: 2, width: 108, height: 96, border: { radius: 6 } },
          reference: { ...besidePicture, ...text(12, 'accent'), label: '%PUBLDATE% %EDITION%', format: 'DD.MM.YYYY' },
          title: {
            ...besidePicture,
            ...serif,
            ...text(18, 'ink'),
            ...marked,
            lineHeight: 24,
            lines: 2,
            margin: { vertical: 3 },
          },
          text: { ...besidePicture, ...text(14, 'muted'), ...marked, lines: 3, minHeight: 58 },
          separationLine: { height: 1, color: color('line') },
        },
      },
    ]),
  ),
};
