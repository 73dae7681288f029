/*
 * Builds plain style objects for the weather in three places: a grid cell, a detail screen with
 * forecast, and a pull-out drawer. Small helpers make the shared text and panel styles, and the
 * exported objects are put together once, on import. The cell takes its colours by palette name
 * through `color()`, while the detail screen carries its own fixed day and night pairs, so a
 * palette change reaches the first but not the second.
 */
import { color, serif } from '../look';

/**
 * `more` is spread last and wins: `text(54, { fontWeight: '300' })` gives weight 300, not 500. The
 * merge is shallow, so a nested value such as `margin` is replaced whole.
 */
const text = (fontSize: number, more: object = {}) => ({
  fontSize,
  color: '#12303a',
  nightcolor: '#f2efe8',
  fontWeight: '500',
  ...more,
});
/**
 * `infoArea` and `forecast.view` hold this same object, so changing one at run time changes both.
 * The last two digits of the colours are alpha: b3 is 179 of 255, about 70 percent.
 */
const glass = {
  backgroundColor: '#ffffffb3',
  nightbackgroundColor: '#0b1626b3',
  opacity: 1,
  margin: { horizontal: 14 },
  border: { radius: 14 },
};
/**
 * The icon name must be a key of `shapes`, since the app's icon list is made from those keys.
 */
const sun = (iconname: string) => ({ ...text(18), iconname, margin: { vertical: 12 } });

/** The weather of the valley: today in a cell, the days to come on a screen. */
export const weatherConfig = {
  url: '%ORIGIN%/online/wetter.xml',
  dateFormat: 'dddd, D. MMMM',
  grid: {
    title: { fontSize: 13, fontWeight: '500', color: color('muted'), margin: { vertical: 8 } },
    content: {
      justifyContent: 'center',
      curTemp: {
        ...serif,
        fontSize: 30,
        textAlign: 'center',
        color: color('ink'),
        margin: { left: 14 },
      },
      minMaxTemp: {
        fontSize: 13,
        fontWeight: '500',
        textAlign: 'left',
        color: color('muted'),
        iconnameUp: 'arrow-up',
        iconnameDown: 'arrow-down',
        margin: { left: 20 },
      },
    },
  },
  details: {
    title: text(20, { textAlign: 'center', margin: { vertical: 2 } }),
    content: {
      tabletSizeFactor: 1.2,
      curTemp: text(54, { textAlign: 'center', fontWeight: '300', margin: { vertical: 6 } }),
      infoArea: glass,
      wind: { ...text(16), iconname: 'flag', iconnameDirection: 'arrow-up', margin: { vertical: 10, left: 6 } },
      sunrise: sun('sun'),
      sunset: sun('moon'),
    },
    forecast: {
      view: glass,
      title: text(14, { margin: { left: 10 } }),
      element: {
        ...text(16),
        weekdayFormat: 'dd',
        height: 46,
        rangeHeight: 5,
        dayRangeColor: '#d98a2b',
        margin: { vertical: 6 },
      },
    },
  },
};

/** How much of the drawer can be seen while it is shut. */
export const drawerHeight = 40;

/** The same in a drawer under a screen. */
export const weathertab = {
  url: '%ORIGIN%/online/wetter.xml?tage=4',
  // Wide enough for every screen.
  imagename: { phone: 'wetterlade.png', tablet: 'wetterlade.png' },
  buttonSize: { width: 320, height: drawerHeight },
  distance: 16,
  city: { ...serif, color: '#ffffff', fontSize: 15, padding: { top: 45, left: 18 } },
  temperature: { color: '#ffffff', fontSize: 12 },
  date: { color: '#ffffffcc', fontSize: 11 },
};
