import { writeFileSync } from 'node:fs';
import { Harness, testNow } from '../../e2e/harness/app';
import { createPhone } from '../../e2e/phone/phone';
import type { RunningApp } from '../../e2e/phone/startApp';
import { buildAndroid } from '../../scripts/lib/buildAndroid.mjs';
import { median, report } from '../measure';
import { listModules } from './listModules';

// A later start of the Android app on a stand-in phone, from the beginning of its script until it asks for the front
// page's cover, against an empty screen of React Native in the same script: npm run bench -- phoneStart
const ROUNDS = 31;
const ALLOWED = 12;

const LIST = 'dist/phoneStart.txt';

/** What serves later screens only. */
const later =
  /^(react-native-(svg|webview)|src\/(article|cells|pdf|search|media\/(?!podcasts\/player)|settings\/(?!version)))\//;

const built = await buildAndroid();
if (built.code !== 0) throw new Error(built.output);
const harness = new Harness();
await harness.start(testNow.toISOString().slice(0, 10));
const phone = await createPhone(harness);

/** Milliseconds until the screen has what is looked for. */
const timeTo = ({ device, startedAt }: RunningApp, isThere: () => boolean): Promise<number> =>
  new Promise((resolve) => {
    device.screen.onChange(() => {
      if (isThere()) resolve(performance.now() - startedAt);
    });
  });

async function timeCover(): Promise<number> {
  const running = await phone.start();
  const isCover = (source: unknown) => JSON.stringify(source ?? '').includes('/editionPreviews/');
  const time = timeTo(running, () => [...running.device.screen.all()].some(({ props }) => isCover(props.source)));
  running.app.call('AppRegistry', 'runApplication', 'main', { initialProps: {}, rootTag: 1, fabric: true });
  return time;
}

async function timeEmptyScreen(): Promise<number> {
  const running = await phone.start();
  const time = timeTo(running, () => true);
  running.app.call('AppRegistry', 'registerComponent', 'empty', () => () => null);
  running.app.call('AppRegistry', 'runApplication', 'empty', { initialProps: {}, rootTag: 1, fabric: true });
  return time;
}

// What the last run has stored, and the engine's own warming up.
await phone.open();
await phone.see('Ausgabe löschen');
await timeEmptyScreen();
const times = { app: [] as number[], empty: [] as number[] };
for (let round = 0; round < ROUNDS; round++) {
  times.empty.push(await timeEmptyScreen());
  times.app.push(await timeCover());
}
const modules = await listModules(timeCover);
await phone.discard();
await harness.stop();

console.log(`cover: ${median(times.app).toFixed(0)} ms, empty screen: ${median(times.empty).toFixed(0)} ms`);
const ratios = times.app.map((time, round) => time / (times.empty[round] ?? Number.NaN));
report('a later start of the Android app against an empty screen', median(ratios), ALLOWED);

writeFileSync(LIST, `${modules.join('\n')}\n`);
console.log(`${modules.length} modules ran before the cover. ${LIST} names them.`);
const early = modules.filter((name) => later.test(name));
for (const name of early) console.log(`too early: ${name}`);
report('modules of later screens among them', early.length, 0);
