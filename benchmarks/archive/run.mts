import type { Page } from 'playwright-core';
import { archive, lastDays } from '../../publisher/config/grids/archive';
import { median, report, timeBusy } from '../measure';
import { startApp } from '../startApp.mjs';

// What the archive and the issue calendar cost with ten years of issues, compared with one: npm run bench -- archive
const ROUNDS = 5;
/** The calendar takes a tenth of a second, which other work of the browser changes by half. */
const ALLOWED = { scrolling: 1.2, calendar: 2 };
const YEARS = [1, 10];

const app = await startApp();

/** Has the archive open with so many years. */
async function setYears(years: number): Promise<void> {
  const document = JSON.stringify(archive).replaceAll(`"begin":${lastDays('', 14).begin}`, `"begin":${-365 * years}`);
  await app.desk('documents', { path: '/config/grids/ausgaben.json', replace: JSON.parse(document) });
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

async function run(years: number) {
  await setYears(years);
  const context = await app.browser.newContext({ viewport: { width: 412, height: 915 } });
  const screen = await context.newPage();
  await screen.goto(app.address());
  await screen.getByTestId('test_edition_remove').waitFor();
  const list = screen.waitForResponse((answer) => answer.url().includes(`&to=${365 * years}`));
  await screen.getByText('Ausgaben', { exact: true }).click();
  await (await list).finished();
  await screen.getByTestId('test_edition_item_7').waitFor();
  await screen.waitForTimeout(2000);

  const scrolling = await timeBusy(screen, () => scroll(screen));
  await screen.getByText('Heute', { exact: true }).click();
  // What the change of tabs brings along is no part of the calendar.
  await screen.waitForTimeout(3000);
  const calendar = await timeBusy(screen, () => openCalendar(screen));
  await context.close();
  return { scrolling, calendar };
}

// The first one has the covers drawn, which the newspaper keeps.
await run(1);
const results = new Map(YEARS.map((years) => [years, [] as Awaited<ReturnType<typeof run>>[]]));
for (let round = 0; round < ROUNDS; round++) {
  for (const [years, rounds] of results) rounds.push(await run(years));
}
await app.stop();

const [one = [], ten = []] = results.values();
const ratio = (name: 'scrolling' | 'calendar') => {
  const [short, long] = [one, ten].map((rounds) => median(rounds.map((result) => result[name])));
  console.log(`${name}: ${short?.toFixed(0)} ms with one year, ${long?.toFixed(0)} ms with ten`);
  return (long ?? Number.NaN) / (short ?? Number.NaN);
};
report('scrolling the archive, ten years to one', ratio('scrolling'), ALLOWED.scrolling);
report('opening the calendar, ten years to one', ratio('calendar'), ALLOWED.calendar);
