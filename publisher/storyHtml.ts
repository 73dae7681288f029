import { escapeXml } from './http/escapeXml';
import type { Article } from './paper/types';

/** The story as all backends send it. */
export const storyHtml = ({ html, paragraphs }: Article): string =>
  html ?? paragraphs.map((paragraph) => `<p>${escapeXml(paragraph)}</p>`).join('');
