import { createRequire } from 'node:module';
import { type Browser, type CDPSession, chromium, type Page } from 'playwright-core';
import { archive } from '../../publisher/config/grids/archive';
import { buildWeb } from '../../scripts/lib/buildWeb.mjs';
import { median, report } from '../measure';

// What the archive and the issue calendar cost with ten years of issues, compared with one: npm run bench -- archive
const ROUNDS = 5;
const ALLOWED = 1.2;
const YEARS = [1, 10];

const build = await buildWeb({ ENABLE_TEST_IDS: 'true' });
if (build.code !== 0) throw new Error(build.output);
// The newspaper looks for its files beside its own.
const { startPublisher }: typeof import('../../publisher/main') = createRequire(import.meta.url)(
  '../../publisher/main',
);
const publisher = await startPublisher({ port: 0, host: '127.0.0.1' });

/** Has the archive open with so many years. */
async function setYears(years: number): Promise<void> {
  const document = JSON.stringify(archive).replaceAll('"begin":-14', `"begin":${-365 * years}`);
  const answer = await fetch(`http://127.0.0.1:${publisher.ports.zarn}/_desk/documents`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ path: '/config/grids/ausgaben.json', replace: JSON.parse(document) }),
  });
  if (!answer.ok) throw new Error(await answer.text());
}

/** Milliseconds of processor time that the page's main thread takes for some work and what follows from it. */
async function measure(client: CDPSession, work: () => Promise<void>): Promise<number> {
  const read = async () => {
    const { metrics } = await client.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000;
  };
  const before = await read();
  await work();
  return (await read()) - before;
}

async function scroll(screen: Page): Promise<void> {
  await screen.mouse.move(200, 500);
  for (let step = 0; step < 60; step++) {
    await screen.mouse.wheel(0, 100);
    await screen.waitForTimeout(16);
  }
  await screen.waitForTimeout(2000);
}

async function openCalendar(screen: Page): Promise<void> {
  await screen.getByTestId('test_button_text_showCalendar').click();
  await screen.getByTestId('test_button_select_pubday').waitFor();
  await screen.waitForTimeout(500);
}

async function run(browser: Browser, years: number) {
  await setYears(years);
  const context = await browser.newContext({ viewport: { width: 412, height: 915 } });
  const screen = await context.newPage();
  await screen.goto(`http://tidegram.localhost:${publisher.ports.zarn}`);
  await screen.getByTestId('test_edition_remove').waitFor();
  const list = screen.waitForResponse((answer) => answer.url().includes(`&to=${365 * years}`));
  await screen.getByText('Ausgaben', { exact: true }).click();
  await (await list).finished();
  await screen.getByTestId('test_edition_item_7').waitFor();
  await screen.waitForTimeout(2000);

  const client = await context.newCDPSession(screen);
  await client.send('Performance.enable', { timeDomain: 'threadTicks' });
  const scrolling = await measure(client, () => scroll(screen));
  await screen.getByText('Heute', { exact: true }).click();
  // What the change of tabs brings along is no part of the calendar.
  await screen.waitForTimeout(3000);
  const calendar = await measure(client, () => openCalendar(screen));
  await context.close();
  return { scrolling, calendar };
}

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
// The first one has the covers drawn, which the newspaper keeps.
await run(browser, 1);
const results = new Map(YEARS.map((years) => [years, [] as Awaited<ReturnType<typeof run>>[]]));
for (let round = 0; round < ROUNDS; round++) {
  for (const [years, rounds] of results) rounds.push(await run(browser, years));
}
await browser.close();
await publisher.stop();

const [one = [], ten = []] = results.values();
const ratio = (name: 'scrolling' | 'calendar') => {
  const [short, long] = [one, ten].map((rounds) => median(rounds.map((result) => result[name])));
  console.log(`${name}: ${short?.toFixed(0)} ms with one year, ${long?.toFixed(0)} ms with ten`);
  return (long ?? Number.NaN) / (short ?? Number.NaN);
};
report('scrolling the archive, ten years to one', ratio('scrolling'), ALLOWED);
report('opening the calendar, ten years to one', ratio('calendar'), ALLOWED);
