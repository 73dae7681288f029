/*
 * Builds the widget page, whose direction, spacing and titles come from the query. Its links are
 * relative and resolve beside the widget's own address, to the covers and pages under /prospekte.
 */
import { escapeXml } from '../http/escapeXml';
import { type Brochure, brochures } from './brochures';

/**
 * Reads the number at the start, so '12px' gives 12; a missing value, plain text or zero gives the
 * fallback. Only a number can get into the style sheet this way.
 */
const points = (value: string | null, fallback: number) => Number.parseFloat(value ?? '') || fallback;

/** The page of a brochure service that an app shows in a cell; its address tells what it looks like. */
export function widgetPage(query: URLSearchParams): string {
  const isRow = query.get('scrollDirection') === 'h';
  const hasTitles = query.get('showTitle') === 'true';
  const space = points(query.get('hSpace'), 20);
  const color = query.get('titleFontColor') ?? '';
  // The colour goes into the style sheet unescaped, so only a # with three to eight hex digits is
  // let through; 'red' ends as the grey.
  const titleColor = /^#[\da-f]{3,8}$/i.test(color) ? color : '#8e8e8e';
  const item = ({ id, title }: Brochure) =>
    `<a href="prospekt/${id}"><img src="titel/${id}.jpg" alt="">${hasTitles ? `<span>${escapeXml(title)}</span>` : ''}</a>`;
  // In a row the covers take the height of the window, less 24px for titles if they are shown; in
  // a column they take its width.
  return `<!doctype html>
<html lang="de">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Prospekte</title>
<style>
  html { color-scheme: light dark; }
  body { margin: 0; height: 100vh; display: flex; flex-direction: ${isRow ? 'row' : 'column'}; gap: ${space}px;
    overflow: auto; scrollbar-width: none; background: transparent; }
  a { flex: none; display: flex; flex-direction: column; align-items: center; text-decoration: none; }
  img { ${isRow ? `height: calc(100vh - ${hasTitles ? 24 : 0}px)` : 'width: 100%'}; border-radius: 6px; }
  span { font: ${points(query.get('titleFontSize'), 12)}px system-ui; color: ${titleColor}; text-align: center;
    padding-top: ${points(query.get('titlePaddingTop'), 5)}px; }
</style>
${brochures.map(item).join('\n')}`;
}
