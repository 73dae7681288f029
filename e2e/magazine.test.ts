/*
 * Opens an issue with a bound-in magazine and checks that the reader keeps its place there. The
 * selected section serves as the sign of that place while page data trickles in, the screen turns,
 * a reload fails, and the user goes through the overview and the contents. The steps build on one
 * another in a single page, so each starts where the one before left the reader.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { setUpHarness } from './harness/app';
import { leaveAndReturn } from './harness/visibility';

const harness = setUpHarness();

/** Its section tells a page of the magazine from the newspaper's page of the same number. */
const sectionOnShow = (page: Page, name: string) =>
  page.getByTestId('test_pdf_section_list').getByRole('tab', { selected: true }).getByText(name, { exact: true });

test('the reader of a bound-in magazine stays in it', async (t) => {
  await harness.openToAll();
  // `path` is a pattern, hence the escaped dot. The delay spreads the arrival of the archives over
  // the checks below.
  await harness.desk('faults', { path: '/seite\\.zip', delay: 1000 });
  const page = await harness.open(t, { backend: 'hugo', path: '/reading/2027-01-09/101' });
  await page.getByTestId('test_pdf_section_list').getByText('Reise', { exact: true }).tap();
  const travel = sectionOnShow(page, 'Reise');
  await travel.waitFor();
  // The titles of articles arrive page by page.
  for (let check = 0; check < 30; check++) {
    // 30 checks 200 ms apart watch the section for about 6 s, so a jump that is soon undone can be
    // caught too.
    await page.waitForTimeout(200);
    assert.equal(await travel.count(), 1, `after ${check / 5} s`);
  }
  for (const viewport of [
    { width: 915, height: 412 },
    { width: 412, height: 915 },
  ]) {
    await page.setViewportSize(viewport);
    await page.waitForTimeout(500);
    assert.equal(await travel.count(), 1);
  }

  // The fault is set before the return, so that a reload on returning fails; the 3 s leave time
  // for the failure to have an effect.
  await harness.desk('faults', { path: '/hugo/editions/104/', status: 500 });
  await leaveAndReturn(page);
  await page.waitForTimeout(3000);
  assert.equal(await travel.count(), 1);

  await page.getByTestId('test_pdf_header_seiten').tap();
  await page.getByTestId('test_pdf_overview_3_inlay').and(page.locator('[aria-current=true]')).waitFor();
  await page.goBack();
  await page.getByTestId('test_pdf_header_SectionListScreen').tap();
  const contents = page.getByTestId('test_screen_section_list');
  await contents.getByRole('button', { name: 'Küche', exact: true }).tap();
  await contents.getByText('Ein Topf für alle').tap();
  await page.getByTestId('test_article_text').waitFor();
  // Two steps back lead from the article to the contents and then to the reader. Waiting for the
  // contents in between keeps the second step from overtaking the first. The reader then stands at
  // the section of the article that was read.
  await page.goBack();
  await contents.waitFor();
  await page.goBack();
  await sectionOnShow(page, 'Küche').waitFor();
});
