import { chromium } from 'playwright-core';
import { browserArgs } from '../../e2e/packed/packedFrame';
import { openPageFrame, storePages } from '../../e2e/packed/pageFrame';
import { buildAndroid } from '../../scripts/lib/buildAndroid.mjs';
import { median, report } from '../measure';

// How much faster than its first page the Android app's page view shows another one: npm run bench -- packedPage
const ROUNDS = 9;
const ALLOWED = 0.3;

const built = await buildAndroid();
if (built.code !== 0) throw new Error(built.output);
const [browser, stored] = await Promise.all([
  chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium', args: browserArgs }),
  storePages(2),
]);
const [first = '', next = ''] = stored.files;

const ratios: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  const frame = await openPageFrame(browser, { source: [first] });
  await frame.ready.atLeast(1);
  const opening = await frame.page.evaluate(() => performance.now());
  // The screen of the reader has other things to do between the two.
  await frame.page.waitForTimeout(500);
  const turned = performance.now();
  await frame.update({ source: [next], pagenr: 2 });
  await frame.ready.atLeast(2);
  ratios.push((performance.now() - turned) / opening);
  await frame.close();
}
await browser.close();
await stored.remove();

report('next page in the same page view against the first one', median(ratios), ALLOWED);
