/*
 * Derives the colours, type sizes and insets of articles from the day, the page and the place on
 * it. articleLook starts from one plain look, puts in the colour from pageColor and lets the first
 * matching case decide. Its random draws are seeded by day, page number and index, so the same
 * article looks alike each time it is drawn.
 */
import type { Look } from './draw/article';
import { createRandom } from './random';
import type { Box, Issue, Page } from './types';

const plain: Look = { accent: '#0f5c66', ink: '#1c1c1c', soft: '#5c5c5c', titleScale: 1, textSize: 10.5, inset: 0 };

/**
 * Sections without an entry, such as Das Tal or a town's name, fall back to the plain accent.
 */
const accents: Record<string, string> = {
  Meinung: '#7a3b5e',
  Welt: '#1f5f8a',
  Wirtschaft: '#2f6b4a',
  Sport: '#c2401f',
  Kultur: '#8f2f4f',
  Wissen: '#3f4f9a',
  Leben: '#a5661c',
  Rätsel: '#6a3d7a',
  Panorama: '#1f6f7f',
};

const coverColors = ['#0f5c66', '#a8341f', '#39335f', '#2f6b4a', '#1f5f8a', '#8f2f4f', '#9a5a12'];

/** The colour of the day on the cover, of the section inside. */
export function pageColor(issue: Pick<Issue, 'day' | 'edition'>, page: Pick<Page, 'number' | 'section'>): string {
  if (page.number > 1) return accents[page.section] ?? plain.accent;
  // Days since 1970, so that neighbours never share a colour.
  return coverColors[(Date.parse(issue.day) / 86_400_000) % coverColors.length] ?? plain.accent;
}

/** How an article looks follows from its place alone. */
export function articleLook(issue: Pick<Issue, 'day' | 'edition'>, page: Page, box: Box, index: number): Look {
  const accent = pageColor(issue, page);
  const random = createRandom(`${issue.day}${page.number}${index}`);
  const magazine = issue.edition.kind === 'supplement';
  const look = { ...plain, accent, textSize: magazine && box.width > 400 ? 11.5 : 10.5 };
  if (page.number === 1 && index === 0) {
    const dark = magazine || random.next() < 0.4;
    // The page colour becomes the ground here, so the accent has to change too, or it would vanish
    // into it.
    const colors = { inset: magazine ? 36 : 12, ground: accent, accent: '#ffd98a', ink: '#ffffff', soft: '#e8e8e8' };
    return { ...look, titleScale: box.width > 600 ? 1.25 : 1.15, ...(dark ? colors : {}) };
  }
  if (page.section === 'Meinung' && index === 0) return { ...look, inset: 12, ground: '#f5eee6' };
  if (magazine && index === 0) return { ...look, titleScale: 1.2 };
  if (page.number > 1 && index > 0 && random.next() < 0.22) return { ...look, inset: 12, ground: '#eef3f1' };
  return look;
}
