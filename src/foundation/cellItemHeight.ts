/**
 * Estimates an article item's height by adding up its text blocks, each lines × font size × 1.3
 * plus 6; an empty item gives 21.6 + 21.6 + 52.8 = 96.
 */
type CellItem = {
  title?: { lines?: number; fontSize?: number };
  text?: { lines?: number; fontSize?: number };
  publication?: { show?: boolean; fontSize?: number };
  editionPage?: { fontSize?: number; edition?: boolean; page?: boolean };
};

const textHeight = (lines: number, fontSize: number) => lines * fontSize * 1.3 + 6;

/** The estimated height of one article item in a list cell. */
export function calcCellItemHeight({ title, text, publication, editionPage }: CellItem): number {
  // `??` lets 0 lines stand, which drops the text block; elsewhere 0 falls back to the default.
  const lines = text?.lines ?? 3;
  return (
    textHeight(1, publication?.show === false ? 0 : publication?.fontSize || 12) +
    (editionPage?.edition || editionPage?.page ? textHeight(1, editionPage.fontSize || 10) : 0) +
    textHeight(title?.lines || 1, title?.fontSize || 12) +
    (lines === 0 ? 0 : textHeight(lines, text?.fontSize || 12))
  );
}
