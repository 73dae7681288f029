import { columnGap } from '../grid';
import { fitText } from '../type/fitText';
import { type Font, textWidth } from '../type/metrics';
import { wrap } from '../type/wrap';
import type { Article, Box } from '../types';
import { type Mark, rect } from './marks';
import { pictureMark } from './picture';

const captionSize = 7.8;

export type Look = {
  accent: string;
  ink: string;
  /** Authors and captions. */
  soft: string;
  /** Bigger titles, e.g. on the cover. */
  titleScale: number;
  textSize: number;
  /** A coloured ground, e.g. for opinions. */
  ground?: string;
  /** Between the edge of the box and its content. */
  inset: number;
};

/** Title sizes by the number of columns. */
const titleSizes = [16.5, 23, 28, 34];

/** Kicker, title, teaser and author, one below the other. */
function setHead(article: Article, x: number, top: number, width: number, columns: number, look: Look) {
  const marks: Mark[] = [];
  let y = top;
  const write = (text: string, font: Font, size: number, lineHeight: number, color: string, after: number) => {
    if (!text) return;
    for (const line of wrap(text, { font, size, width })) {
      marks.push({ kind: 'text', text: line.text, x, y: y + size * 0.8, font, size, color });
      y += lineHeight;
    }
    y += after;
  };
  const titleSize = (titleSizes[Math.min(columns, 4) - 1] ?? 17) * look.titleScale;
  const teaserSize = (columns > 2 ? 1.15 : 0.95) * look.textSize;
  write(article.kicker, 'Helvetica-Bold', 8.5, 10, look.accent, 2);
  write(article.title, 'Times-Bold', titleSize, titleSize * 1.06, look.ink, 4);
  write(article.teaser, columns > 2 ? 'Helvetica' : 'Helvetica-Bold', teaserSize, teaserSize * 1.3, look.ink, 4);
  write(article.author && `Von ${article.author}`, 'Helvetica', 8, 10, look.soft, 4);
  return { marks, height: y - top };
}

/**
 * Sets an article into its box. Text that finds no room is left out of the print, whole sentences at a time; room that
 * the text leaves goes to the picture, so that the box is always full.
 */
export function setArticle(article: Article, outer: Box, look: Look): Mark[] {
  const { inset } = look;
  const x = outer.x + inset;
  const top = outer.y + inset;
  const width = outer.width - 2 * inset;
  const height = outer.height - 2 * inset;
  const leading = look.textSize * 1.25;
  const columns = Math.max(1, Math.round((width + columnGap) / (look.textSize * 16.7)));
  const columnWidth = (width - columnGap * (columns - 1)) / columns;

  const headHeight = setHead(article, x, top, width, columns, look).height;
  const rows = Math.floor((height - headHeight + 3) / leading);
  const place = article.place && `${article.place}.`;
  const firstIndent = place ? textWidth(place, 'Helvetica-Bold', 8.5) + 4 : 0;
  const fit = (count: number) =>
    fitText(article.paragraphs, { size: look.textSize, width: columnWidth, rows: count, firstIndent });

  // The picture spans all columns, or leaves the last one to the text when there is enough of it.
  const picture = article.pictures[0];
  // Neighbours should not all look alike, but an article must always look the same.
  const pictureOnTop = (article.title.length + columns) % 3 === 0;
  const whole = fit(Number.POSITIVE_INFINITY);
  const spare = columns * rows - whole.length;
  const besides = columns > 2 && !pictureOnTop && spare / (columns - 1) < rows - 4;
  const span = !picture ? 0 : besides ? columns - 1 : columns;
  const pictureWidth = span * (columnWidth + columnGap) - columnGap;
  const caption = picture ? wrap(picture.caption, { font: 'Helvetica', size: captionSize, width: pictureWidth }) : [];
  const captionHeight = caption.length * 9.5 + 9;
  const smallest = Math.ceil((pictureWidth / 3 + captionHeight) / leading);
  let pictureRows = span ? Math.min(rows - 3, Math.max(smallest, Math.floor(spare / span))) : 0;
  const capacity = columns * rows - span * pictureRows;
  const lines = whole.length <= capacity ? whole : fit(capacity);
  if (span) pictureRows += Math.floor((capacity - lines.length) / span);

  const marks: Mark[] = [];
  if (look.ground)
    marks.push({ kind: 'path', d: rect(outer.x, outer.y, outer.width, outer.height), fill: look.ground });
  marks.push(...setHead(article, x, top + (pictureOnTop ? pictureRows * leading : 0), width, columns, look).marks);
  if (picture) {
    const y = pictureOnTop ? top : top + headHeight;
    const pictureHeight = pictureRows * leading - captionHeight;
    marks.push(pictureMark(picture.id, { x, y, width: pictureWidth, height: pictureHeight }));
    caption.forEach((line, i) => {
      const baseline = y + pictureHeight + 9.5 * (i + 1);
      marks.push({
        kind: 'text',
        text: line.text,
        x,
        y: baseline,
        font: 'Helvetica',
        size: captionSize,
        color: look.soft,
      });
    });
  }

  const firstRow = (column: number) => (column < span ? pictureRows : 0);
  // Without a picture the columns end on the same line instead of leaving the last one short.
  const lastRow = span ? rows : Math.min(rows, Math.ceil(lines.length / columns));
  let column = 0;
  let row = firstRow(0);
  lines.forEach((line, i) => {
    while (row >= lastRow && column < columns - 1) {
      column++;
      row = firstRow(column);
    }
    const left = x + column * (columnWidth + columnGap);
    const y = top + headHeight + row * leading + look.textSize * 0.85;
    if (i === 0 && place) {
      marks.push({ kind: 'text', text: place, x: left, y, font: 'Helvetica-Bold', size: 8.5, color: look.accent });
    }
    const fill = line.last ? undefined : columnWidth - line.indent;
    const text = { text: line.text, x: left + line.indent, y, fill };
    marks.push({ kind: 'text', ...text, font: 'Times-Roman', size: look.textSize, color: look.ink });
    row++;
  });
  return marks;
}
