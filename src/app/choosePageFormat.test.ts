/*
 * Checks the choice for a system version of '14.1', which has to match entries for version 14.
 */
import { choosePageFormat } from './choosePageFormat';

const pictures = { usePdf: false, dpi: undefined, maxZoomFactor: 4, compatibilityMode: true };
const pdf = { ...pictures, usePdf: true };

// An empty entry for Android turns PDF on even after 'off', while one for version 9 changes
// nothing. In the last row the first match wins over the general entry behind it.
it.each([
  ['ALL', undefined, pdf],
  ['off', undefined, pictures],
  ['ios', undefined, pictures],
  ['Android', undefined, pdf],
  ['off', [{ system: 'android', values: {} }], pdf],
  ['all', [{ system: 'ios', values: { pdf: false } }], pdf],
  ['all', [{ system: 'android', version: 9, values: { pdf: false } }], pdf],
  [
    'all',
    [
      { system: 'android', version: 14, values: { pdf: false, dpi: 200, maxZoomFactor: 6, compatibilitymode: false } },
      { system: 'android', values: {} },
    ],
    { usePdf: false, dpi: 200, maxZoomFactor: 6, compatibilityMode: false },
  ],
] as const)('%s with %j', (usePDF, pdfSettings, format) => {
  const entries = pdfSettings?.map((entry) => ({ ...entry }));
  expect(choosePageFormat({ usePDF, pdfSettings: entries }, '14.1')).toEqual(format);
});
