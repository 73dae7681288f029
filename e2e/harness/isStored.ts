import type { Page } from 'playwright-core';

/** Waits for today's edition: its articles arrive after its pages, when it can be opened already. */
export const isStored = (page: Page) =>
  page.waitForEvent('console', {
    predicate: (line) => line.text().includes('Finished for: 2027-01-15'),
    timeout: 60_000,
  });
