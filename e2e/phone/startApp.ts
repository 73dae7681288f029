/*
 * Puts a running app together. It makes an engine, then the `device` that the native sides share,
 * then the sides themselves, whose modules are merged and handed to the engine before the packed
 * script is loaded. The device's `emit` leads events from the native sides into the script, and
 * what the script throws or misses ends up in the phone's faults.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { createListeners } from '@/platform/listeners';
import { createEngine } from './engine/engine';
import { createAnimations } from './native/animations';
import type { Device, NativeSide } from './native/device';
import { createFiles } from './native/files';
import { createInterface } from './native/interface';
import { createLanguage } from './native/language';
import { createModel } from './native/model';
import { createNetwork } from './native/network';
import { createPictures } from './native/pictures';
import { createPush } from './native/push';
import { createSound } from './native/sound';
import { createStorage } from './native/storage';
import { createSystem } from './native/system';

const sides = [
  createLanguage,
  createSystem,
  createModel,
  createInterface,
  createAnimations,
  createPictures,
  createNetwork,
  createFiles,
  createStorage,
  createSound,
  createPush,
];

/** The script that a Gradle build packs (`scripts/lib/buildAndroid.mjs`). */
const bundle = join(import.meta.dirname, '../../dist/android/index.android.bundle');
let script: Script | undefined;

/**
 * Sides that lack this part add nothing, and if two define the same key, the one later in `sides`
 * wins.
 */
const merge = <Name extends keyof NativeSide>(made: NativeSide[], name: Name): NonNullable<NativeSide[Name]> =>
  Object.assign({}, ...made.map((side) => side[name]));

/** Starts the app on a phone. */
export function startApp(
  given: Pick<Device, 'phone' | 'screen' | 'webViews' | 'link' | 'isAsleep'>,
  clockAhead: number,
) {
  const engine = createEngine();
  const device: Device = {
    ...given,
    emit: (...event) => engine.call('RCTDeviceEventEmitter', 'emit', ...event),
    emitTo: engine.emit,
    finishedTasks: [],
    wakes: createListeners(),
  };
  const made = sides.map((create) => create(device));
  // These names also go into `reactNative` below, with null as their value. They are spread last
  // there, so null would replace a module of the same name.
  const expo = merge(made, 'expo');
  engine.setUp({
    reports: {
      // `Phone.until` checks the faults at each round, so a test that waits for something stops at
      // the first error instead of running out of time.
      thrown: (error) => device.phone.fail(`The app has thrown: ${error}`),
      missing: (name) =>
        device.phone.fail(`The app asks for ${name}, which the stand-in phone doesn't have. See e2e/phone/native/.`),
    },
    clockAhead,
    globals: merge(made, 'globals'),
    reactNative: {
      ...merge(made, 'reactNative'),
      ...Object.fromEntries(Object.keys(expo).map((name) => [name, null])),
    },
    expo,
    expoGlobals: merge(made, 'expoGlobals'),
  });
  // Reading and compiling happen at the first start; later starts in the same process hand the
  // same script to their own engine.
  script ??= new Script(readFileSync(bundle, 'utf8'), { filename: 'index.android.bundle' });
  const startedAt = performance.now();
  engine.load(script);
  return { app: engine, device, startedAt };
}

export type RunningApp = ReturnType<typeof startApp>;
