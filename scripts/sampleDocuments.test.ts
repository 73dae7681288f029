/*
 * Starts the sample publisher on free ports and runs the documents it serves through the
 * validators of the app. The mocked log gathers their warnings in one shared array, and the test
 * passes when that array is still empty once the checks have gone quiet. Grids are found by
 * following the urls in config.json, so one that the config does not name goes unchecked here.
 */
import { validateArticleConfig } from '@/config/formats/articleConfig';
import { validateCell } from '@/config/formats/cells/cell';
import { type GridDefinition, validateGrid } from '@/config/formats/grid';
import { validateMessagesConfig } from '@/config/formats/messages';
import { validateConfig } from '@/config/formats/remoteConfig';
import { replaceIncludes } from '@/config/includes';
import { expandCellConfig } from '@/config/templates';
import { type Publisher, startPublisher } from '../publisher/main';

/**
 * Jest lifts jest.mock above the imports and lets its factory use an outer variable only if the
 * name begins with "mock".
 */
const mockWarnings: string[] = [];
jest.mock('@/foundation/log/applog', () => {
  const log = { warn: (text: string) => mockWarnings.push(text) };
  return { applog: { extend: () => log } };
});

let publisher: Publisher;
beforeAll(async () => {
  publisher = await startPublisher({ port: 0, host: '127.0.0.1', today: '2026-12-30' });
});
afterAll(() => publisher.stop());

/** The check runs in slices; it is done when nothing new comes. */
async function departures(): Promise<string[]> {
  // Starting at -1 makes it wait at least once, even with no warning yet. If three arrive during
  // the first pause, a second pause follows before the loop ends.
  for (let seen = -1; seen < mockWarnings.length; ) {
    seen = mockWarnings.length;
    await new Promise((done) => setTimeout(done, 60));
  }
  return mockWarnings.splice(0);
}

const load = async (port: number, path: string) => (await fetch(`http://127.0.0.1:${port}/config/${path}`)).json();

type Named = { url?: string };

test("the sample newspaper's documents keep to the formats of the app", async () => {
  const { zarn, hugo, fcms } = publisher.ports;
  for (const port of [zarn, hugo, fcms]) validateConfig(await load(port, 'config.json'), 'config.json');
  const config = await load(zarn, 'config.json');
  const named: Named[] = [...config.tabbar.tabs, ...config.gridscreens, ...config.overlays];
  const grids = named.flatMap(({ url }) => url ?? []);
  // Without this, a config that names no grids would pass with nothing checked.
  expect(grids.length).toBeGreaterThan(5);
  const { includes } = await load(zarn, config.includeFiles[0].url);
  for (const url of grids) {
    const grid: GridDefinition = replaceIncludes(await load(zarn, url), includes);
    validateGrid(grid, url);
    for (const { pages } of grid.grids ?? []) {
      for (const cell of pages?.flatMap(({ cells }) => cells ?? []) ?? []) {
        validateCell(expandCellConfig(cell, grid.templates), `${url}/${cell.x}/${cell.y}`);
      }
    }
  }
  validateArticleConfig(await load(zarn, config.articleConfig), config.articleConfig);
  validateMessagesConfig(await load(zarn, config.messagesConfig), config.messagesConfig);
  expect(await departures()).toEqual([]);
});
