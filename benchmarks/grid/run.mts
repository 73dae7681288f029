import type { CDPSession, Page } from 'playwright-core';
import { breakpoints, everywhere, page } from '../../publisher/config/grids/frame';
import { median, report } from '../measure';
import { startApp } from '../startApp.mjs';

// How long a grid page of many cells holds up a frame while a reader scrolls: npm run bench -- grid
const CELLS = 200;
const ROUNDS = 3;
const ALLOWED = 50;

const kinds = [
  { contentType: 'text', text: 'Ein Text', fontSize: 16, backgroundColor: '%card%', padding: 8, border: { radius: 8 } },
  { contentType: 'link', linkConfig: { text: 'Ein Verweis', iconName: 'star', navigateTo: 'ausgaben' } },
  {
    contentType: 'link',
    linkConfig: { imageUrl: 'bilder/hilfe.jpg', title: 'Bild', navigateTo: 'ausgaben', layout: { title: {} } },
  },
  { contentType: 'ad', adConfig: { imageURL: 'bilder/hilfe.jpg', destinationURL: '/konto/angebot' } },
];
const cells = Array.from({ length: CELLS }, (_, index) => ({
  ...{ x: index % 4, y: Math.floor(index / 4), columns: 1, rows: 1 },
  ...(kinds[index % kinds.length] ?? { contentType: 'empty' }),
}));
const content = page({ columns: 4, rows: 7 }, cells);

type TraceEvent = { name: string; tid: number; tdur?: number };

/** The processor time of the longest task on the page's main thread, in milliseconds. */
async function longestTask(client: CDPSession, work: () => Promise<void>): Promise<number> {
  await client.send('Tracing.start', { transferMode: 'ReturnAsStream', categories: 'devtools.timeline,toplevel' });
  await work();
  const ended = new Promise<{ stream?: string }>((done) => client.once('Tracing.tracingComplete', done));
  await client.send('Tracing.end');
  const { stream: handle = '' } = await ended;
  let text = '';
  for (let isOver = false; !isOver; ) {
    const { data, eof } = await client.send('IO.read', { handle });
    text += data;
    isOver = eof;
  }
  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse(text);
  const main = traceEvents.find(({ name }) => name === 'FunctionCall')?.tid;
  const tasks = traceEvents.filter(({ name, tid }) => tid === main && name.endsWith('RunTask'));
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur / 1000));
}

async function scrollThrough(screen: Page): Promise<void> {
  await screen.mouse.move(200, 400);
  for (let step = 0; step < 60; step++) {
    await screen.mouse.wheel(0, 120);
    await screen.waitForTimeout(16);
  }
}

const app = await startApp();
await app.desk('documents', { path: '/config/grids/heute.json', replace: { breakpoints, grids: everywhere(content) } });

const times: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  const context = await app.browser.newContext({ viewport: { width: 412, height: 915 } });
  const screen = await context.newPage();
  await screen.goto(app.address());
  await screen.getByText('Ein Text').first().waitFor();
  await screen.waitForTimeout(1000);
  times.push(await longestTask(await context.newCDPSession(screen), () => scrollThrough(screen)));
  const drawn = await screen.getByText('Ein Text').count();
  if (drawn !== CELLS / kinds.length) throw new Error(`${drawn} texts are there.`);
  await context.close();
}
await app.stop();
report(`milliseconds of the longest frame while ${CELLS} cells scroll by`, median(times), ALLOWED);
