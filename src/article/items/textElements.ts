/*
 * Finds what a row of the article list shows as text and where it stands. The record's fields and
 * the configured layouts meet in findTextElement, which yields a pair only if the name has a
 * layout and its text is a non-empty string. placeText then reads position and size from such a
 * layout.
 */
import type { ArticleItemConfig, ArticleItemTextElement } from '@/config/formats/cells/articleItem';
import { writeIssueDay } from '@/foundation/writeIssueDay';
import type { ArticleItemRecord } from './articleRecord';

export type RowTexts = ArticleItemRecord & { editionTitle?: string };
type TextElement = { layout: ArticleItemTextElement; value: string };

const writeDay = (pubday: string | undefined, format: string | undefined) =>
  pubday ? writeIssueDay(pubday, format) : '';

function writeReference(
  { label, format }: ArticleItemTextElement,
  { pubday, edition, editionTitle }: RowTexts,
): string {
  // The replacements are functions because a plain replacement string would give "$&" or "$$" in
  // an edition's title a special meaning. A mark without a value becomes an empty text.
  return (label ?? '')
    .replaceAll('%PUBLDATE%', () => writeDay(pubday, format))
    .replaceAll('%EDITION%', () => editionTitle || edition || '');
}

/** The layout and the text of an element of a row; undefined for one that isn't drawn. */
export function findTextElement(name: string, config: ArticleItemConfig, texts: RowTexts): TextElement | undefined {
  const element = (layout: ArticleItemTextElement | undefined, write: (layout: ArticleItemTextElement) => unknown) => {
    const value = layout && write(layout);
    return layout && typeof value === 'string' && value !== '' ? { layout, value } : undefined;
  };
  switch (name) {
    case 'pubday':
      return element(config.publication, ({ format }) => writeDay(texts.pubday, format));
    case 'reference':
      return element(config.reference, (layout) => writeReference(layout, texts));
    case 'kicker':
    case 'title':
    case 'text':
    case 'story':
    case 'author':
      return element(config[name], () => texts[name]);
    default:
      return undefined;
  }
}

/** Where a text stands: rows without a picture have places of their own. */
export function placeText(layout: ArticleItemTextElement, hasImage: boolean, contentWidth: number) {
  // A width of 'max' reaches from x to the right edge: a contentWidth of 300 and an x of 20 give
  // 280. Without noImagePos, a row that has no picture gets undefined for each value.
  const { x, y, width, height, minHeight } = (hasImage ? layout : layout.noImagePos) ?? {};
  return { left: x, top: y, width: width === 'max' ? contentWidth - (x ?? 0) : width, height, minHeight };
}
