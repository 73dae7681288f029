import { applog } from '@/foundation/log/applog';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import type { SecureStorage } from '@/platform/secureStorage/types';
import { createPauses } from './pauses';
import { recordLayouts } from './recordLayouts';
import { readLater, secretsOf } from './storedFields';
import { type RestoredStore, StoredRecord } from './storedRecord';
import { StoredSecret } from './storedSecret';

const log = applog.extend('persistence');

const RECORD_TIMEOUT = 4000;
/** Longer: who starts without credentials appears logged out. */
const SECRET_TIMEOUT = 10_000;
/** Changes within this time are written together. */
const WRITE_DELAY = 500;

export type Persistence = {
  /** Settles once all that a first screen needs is in the store or given up; never rejects. */
  restored: Promise<void>;
  /** Has the rest put into the store; never rejects. */
  restoreRest(): Promise<void>;
  isRestored(): boolean;
  /** Writes all changes at once, such as before the app may be ended. */
  flush(): Promise<void>;
};

type PersistedStore = RestoredStore & { subscribe(listener: () => void): () => void };

/** Restores the store's kept state and from then on writes what changes. */
export function startPersistence(
  store: PersistedStore,
  keyValueStore: KeyValueStore,
  secureStorage: SecureStorage,
): Persistence {
  const records = recordLayouts.map((layout) => new StoredRecord(layout, keyValueStore, store));
  const secrets = (['loginReducer', 'hugoReducer'] as const).flatMap((slice) =>
    secretsOf(slice).map((field) => new StoredSecret(slice, field, secureStorage, store)),
  );

  const restoreAll = (some: StoredRecord[]) =>
    some.map((record) => within(RECORD_TIMEOUT, record.name, record.restore()));
  const isForLater = ({ name }: StoredRecord) => readLater.some((slice) => slice === name);

  let isRestored = false;
  const restored = Promise.all([
    ...restoreAll(records.filter((record) => !isForLater(record))),
    ...secrets.map((secret) => within(SECRET_TIMEOUT, secret.name, secret.restore())),
  ]).then(() => {
    isRestored = true;
  });

  let timer: ReturnType<typeof setTimeout> | undefined;
  const pauses = createPauses();
  // Each for itself: a long text must not hold up the bookmark that comes after it.
  const write = async () => {
    clearTimeout(timer);
    timer = undefined;
    await Promise.all([...records, ...secrets].map((entry) => entry.write(pauses.pause)));
  };
  store.subscribe(() => {
    timer ??= setTimeout(write, WRITE_DELAY);
  });
  const flush = () => pauses.without(write);

  const restoreRest = async () => void (await Promise.all(restoreAll(records.filter(isForLater))));

  return { restored, restoreRest, isRestored: () => isRestored, flush };
}

/** Waits for the work, but not for ever: it may still end later. */
async function within(limit: number, name: string, work: Promise<void>): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<void>((resolve) => {
    timer = setTimeout(() => {
      log.error(`${name} was not restored within ${limit} ms`);
      resolve();
    }, limit);
  });
  await Promise.race([work, timeout]);
  clearTimeout(timer);
}
