/*
 * Turns the page on show into a view, from its address, its accessibility snapshot and a few
 * details of the DOM. An address under /reading/ makes it an open edition, whatever else is in the
 * document; otherwise the first tab must be selected and not hidden for the home screen to count.
 * The parts that can't be seen are named in `hidden`.
 */
import type { Page } from 'playwright-core';
import { createPaper } from '../../publisher/paper/paper';
import type { View } from '../app';
import { readCover } from '../readCover';

const { editions } = createPaper();
/** Servers call editions by name or by number. */
const titleOf = (name: string) => editions.find(({ id }, index) => id === name || String(101 + index) === name)?.title;

export type Shown = Omit<View, 'thrown' | 'hurried'>;

/** What lies on top. */
export async function readScreen(page: Page): Promise<Shown> {
  const address = decodeURIComponent(new URL(page.url()).pathname);
  const words = await page.locator('body').ariaSnapshot();
  const { tabs, isHome, cover, isDim, isStored, heading } = await page.evaluate(() => {
    const bar = Array.from(document.querySelectorAll('[role=tab][data-testid^=test_bottom_tab]'));
    const home = document.querySelector('[data-testid=test_screen_grid]');
    let opacity = 1;
    let part = home?.querySelector('[data-testid=test_edition_item] img')?.parentElement;
    // Opacity isn't inherited, so that of all ancestors is multiplied: 0.5 within 0.5 gives 0.25.
    // Without a picture the loop doesn't run, and nothing counts as dim.
    for (; part; part = part.parentElement) opacity *= Number(getComputedStyle(part).opacity);
    return {
      tabs: bar.map((tab) => tab.textContent),
      isHome: bar[0]?.ariaSelected === 'true' && bar[0].closest('[aria-hidden=true]') === null,
      cover: home?.querySelector('[data-testid=test_edition_item]')?.ariaLabel,
      isDim: opacity < 1,
      isStored: home?.querySelector('[data-testid=test_edition_remove]') !== null,
      heading: document.querySelector('[data-testid^=test_pdf_page] [role=heading]')?.ariaLabel,
    };
  });
  // Bookmarks aren't read here. Each result names them as hidden, so that the empty list isn't
  // taken for their absence.
  const screen = { tabs, address, words, bookmarks: [] };
  // "/reading/2027-01-16/101" gives the day and "101", which titleOf turns into the title of the
  // first edition.
  const [, day, edition] = /^\/reading\/([^/]+)\/([^/]+)/.exec(address) ?? [];
  if (day && edition) {
    // In a bound-in magazine, the same number stands beside the name of another section.
    const pages = heading?.split('. ') ?? [];
    const reader = { edition: titleOf(edition) ?? edition, day, pages, isReadable: !words.includes('progressbar') };
    return { ...screen, reader, hidden: ['home', 'bookmarks'] };
  }
  if (!isHome) return { ...screen, hidden: ['home', 'reader', 'bookmarks'] };
  return { ...screen, home: cover ? { ...readCover(cover), isDim, isStored } : undefined, hidden: ['bookmarks'] };
}
