/**
 * One tag to a line, indented by its depth. A start tag of one letter opens no depth, though every end tag closes one,
 * which keeps the many short tags of a text from running off the screen.
 */
export function formatHTML(html: string): string {
  let result = '';
  let indent = '';
  for (const piece of html.split(/>\s*</)) {
    if (/^\/\w/.test(piece)) indent = indent.slice(1);
    result += `${indent}<${piece}>\r\n`;
    if (/^<?\w[^>]*[^/\\]$/.test(piece) && !piece.startsWith('input')) indent += '\t';
  }
  return result.slice(1, -3);
}

/** The record as text, with its story one tag to a line. */
export function describeRecord({ body, ...fields }: Record<string, unknown>): string {
  const story = body === undefined ? '' : JSON.stringify(body).replaceAll('\\', '');
  return JSON.stringify(fields) + story.replaceAll('<', '\n<').replaceAll('\n</', '</');
}

/** A page that shows a document's source. A closing tag of the frame in it stays text, too. */
export const sourcePage = (source: string): string =>
  `<html><head><meta name="viewport" content="width=device-width, initial-scale=1"></head><body><xmp>${source.replace(
    /<\/(?=xmp)/gi,
    '<\u200b/',
  )}</xmp></body></html>`;
