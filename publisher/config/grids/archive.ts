/*
 * Lays out the archive, a scrolling list of front pages with three filters above it, and the
 * screen on which editions are chosen. issues describes the list, list wraps it in a page for one
 * orientation and size class, and archive calls list four times. The filters share one look
 * through the constants at the top. The calendar and edition filters and lastDays are exported
 * because the archive search uses them too, so a change to them shows on both screens.
 */
import { cardShadow, color, serif } from '../look';
import { calendar, headerButtons } from '../screens';
import { breakpoints, everywhere, page, phones, tablets } from './frame';

/**
 * The radius is half the height, 20 of 40, which makes the ends of the button round. A new height
 * needs a new radius.
 */
const filterFrame = {
  height: 40,
  padding: { horizontal: 12 },
  margin: { right: 8 },
  backgroundColor: color('field'),
  border: { radius: 20 },
  alignItems: 'center',
};
const filterText = { fontSize: 14, color: color('ink') };
const opens = { name: 'chevron-down', size: 12, color: color('accent'), margin: { left: 6 } };
/**
 * Serves the calendar filter and the filter for loaded editions. text and selectedText have the
 * same padding and size, so a row keeps its place when it is selected and changes only in colour
 * and weight. '#0008' is black at 8/15, about 53 per cent opacity.
 */
const modal = {
  modalBackgroundColor: '#0008',
  backgroundColor: color('card'),
  position: 'bottom',
  text: { padding: 14, fontSize: 16, color: color('ink') },
  selectedText: { padding: 14, fontSize: 16, color: color('accent'), fontWeight: 'bold' },
  checkedIcon: { name: 'check', size: 18, color: color('accent') },
  maxWidth: 560,
};
/** Up to today. */
export const lastDays = (label: string, count: number) => ({ label, begin: 1 - count, end: 0 });

/**
 * lastDays counts today as one of the days: 14 gives begin -13 and end 0, and 31 gives begin -30.
 * The last period has no begin or end, since its calendar flag leaves the range to the reader. The
 * archive search replaces periodList and keeps the rest.
 */
export const calendarFilterConfig = {
  periodList: [
    { ...lastDays('Letzte 14 Tage', 14), display: '14 Tage', default: true },
    lastDays('Letzter Monat', 31),
    { label: 'Zeitraum wählen', display: 'Zeitraum', calendar: true },
  ],
  frame: filterFrame,
  text: filterText,
  iconRight: opens,
  modal,
  calendar: {
    backgroundColor: color('card'),
    padding: 12,
    border: { radius: 12 },
    previous: calendar.previous,
    next: calendar.next,
    picker: calendar.picker,
  },
};

/**
 * Has no modal, unlike its two neighbours: its action names 'ausgabenwahl', the same target as the
 * link beside the favourites on the covers screen.
 */
export const editionFilterConfig = {
  action: 'ausgabenwahl',
  iconText: '<edition>',
  multiIconText: '<editioncount> Ausgaben',
  frame: filterFrame,
  text: filterText,
  iconRight: opens,
};

/**
 * The names in filter.content match the keys below plus "Config": 'calendarFilter' goes with
 * calendarFilterConfig. Add or rename them in pairs. The layouts differ in editionCount alone and
 * share the filter objects.
 */
const issues = (editionCount: number) => ({
  scrolldirection: 'vertical',
  editionCount,
  backgroundColor: color('page'),
  list: { backgroundColor: color('page') },
  title: { text: 'Alle Ausgaben', ...serif, fontSize: 24, color: color('ink'), margin: 8 },
  filter: {
    content: ['calendarFilter', 'editionFilter', 'editionOptionFilter'],
    flexDirection: 'row',
    margin: { bottom: 12, left: 4 },
  },
  calendarFilterConfig,
  editionFilterConfig,
  editionOptionFilterConfig: {
    optionList: [
      { value: 'ALL', label: 'Alle Ausgaben', display: 'Alle', default: true },
      { value: 'LOADED', label: 'Nur geladene Ausgaben', display: 'Geladen' },
    ],
    frame: filterFrame,
    text: filterText,
    iconRight: opens,
    modal,
  },
  element: {
    height: 1,
    pubdaytitle: {
      format: 'dd, D. MMM YYYY',
      textAlign: 'center',
      android: { fontSize: 14 },
      color: color('ink'),
      margin: { top: 6, bottom: 4 },
      stateIcon: { read: { iconName: 'check', color: color('ready') }, size: 14, margin: { left: 6 } },
    },
    editiontitle: { fontSize: 12, color: color('muted'), textAlign: 'center', justifyContent: 'center' },
    preview: { shadow: { ...cardShadow, radius: 4 } },
    viewDefault: { heightFactor: 1.4 },
    margin: 6,
  },
  delete: {
    frame: { padding: 8, justifyContent: 'center', alignItems: 'center' },
    icon: { name: 'trash', size: 18, color: color('alarm') },
    text: { title: 'Löschen', fontSize: 13, color: color('alarm'), margin: { left: 6 } },
  },
});

/**
 * The page has a single cell that fills it. columns must be given as 1, because page falls back to
 * 12 and the cell would then cover a twelfth of the width.
 */
const list = (orientation: string, size: string[], editionCount: number) => ({
  orientation,
  size,
  description: `${editionCount} Titelseiten nebeneinander`,
  pages: [
    page({ rows: 1, columns: 1 }, [
      {
        x: 0,
        y: 0,
        columns: 1,
        rows: 1,
        contentType: 'filteredPublicationList',
        filteredPublicationListConfig: issues(editionCount),
      },
    ]),
  ],
});

/**
 * The number of front pages in a row grows with the width: 2 on upright phones, 4 across, 3 on
 * upright tablets, 5 across.
 */
export const archive = {
  breakpoints,
  headerButtons: {
    breaks: headerButtons.breaks,
    rightNavBar: {
      icons: [
        {
          iconName: 'search',
          iconSize: 24,
          color: color('accent'),
          action: 'archivsuche',
          accessibilityLabel: 'Archivsuche',
        },
        {
          iconName: 'images',
          iconSize: 24,
          color: color('accent'),
          action: 'titelseiten',
          accessibilityLabel: 'Titelseiten',
        },
      ],
    },
  },
  grids: [
    list('portrait', phones, 2),
    list('landscape', phones, 4),
    list('portrait', tablets, 3),
    list('landscape', tablets, 5),
  ],
};

/** The choice behind the archive's edition filter. */
export const editionChoice = {
  breakpoints,
  headerButtons: { title: 'Ausgaben wählen' },
  grids: everywhere(
    page({ rows: 1, columns: 1, maxWidth: 560 }, [
      {
        x: 0,
        y: 0,
        columns: 1,
        rows: 1,
        contentType: 'multiEditionList',
        editionSelectionConfig: {
          multiSelection: true,
          edition: {
            padding: 14,
            alignItems: 'center',
            backgroundColor: color('card'),
            selectedBackgroundColor: color('field'),
            checkedIcon: { name: 'check-circle', size: 22, color: color('accent') },
            uncheckedIcon: { name: 'circle', size: 22, color: color('muted') },
            icon: { margin: { right: 12 } },
            fontSize: 17,
            color: color('ink'),
            border: { bottom: { width: 1, color: color('line') } },
          },
        },
      },
    ]),
  ),
};
