import { startSamplePublisher } from '@/backends/samplePublisher.testing';
import type { ServerKind } from '@/config/formats/remoteConfig/interfaceType';
import { db } from '@/files/downloadDatabase';
import { getEditionExistsFile, getPubdayEditionFolder } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { changeAppState } from '@/platform/appState/testing';
import { documents } from '@/platform/documents';
import { changeNetwork } from '@/platform/network/testing';
import { startReader } from './sampleReader.testing';

export type Reader = Awaited<ReturnType<typeof startReader>>;

export const online = { type: 'wifi', isConnected: true, isInternetReachable: true } as const;
export const offline = { type: 'none', isConnected: false, isInternetReachable: false } as const;

/** Issues of another weekday have other pages. */
const TODAY = '2027-01-15';

function moveClock(): void {
  const { now } = Date;
  const ahead = Date.parse(`${TODAY}T09:00:00+01:00`) - now();
  Date.now = () => now() + ahead;
  globalThis.Date = new Proxy(Date, {
    construct: (Real, given, self) => Reflect.construct(Real, given.length > 0 ? given : [Date.now()], self),
  });
}

/**
 * For tests: the sample newspaper of one day, and its readers. Each test begins on an empty device with Wi-Fi, finds the
 * newspaper in order, and leaves no reader behind.
 */
export function setUpReaders() {
  let publisher: Awaited<ReturnType<typeof startSamplePublisher>>;
  let readers: Reader[] = [];

  const deskAddress = (path: string) => `${publisher.originOf('zarn')}/_desk/${path}`;
  const desk = (task: string, order: object) => publisher.desk(task, order);
  const stopAll = async () => {
    await Promise.all(readers.map((reader) => reader.stop()));
    readers = [];
  };

  beforeAll(async () => {
    moveClock();
    publisher = await startSamplePublisher(TODAY);
  });
  afterAll(() => publisher?.stop());
  beforeEach(async () => {
    changeNetwork(online);
    changeAppState('active');
    await documents.remove(`${documents.root}pubdays`);
    await db.deleteModified();
    await desk('reset', {});
  });
  afterEach(async () => {
    jest.restoreAllMocks();
    // What a reader still waits for would hold up the end.
    await desk('reset', {});
    await stopAll();
  });

  return {
    desk,
    stopAll,
    async openApp(kind: ServerKind, options?: Parameters<typeof startReader>[1]): Promise<Reader> {
      const reader = await startReader(publisher.originOf(kind), options);
      readers.push(reader);
      return reader;
    },
    /** Paths that the newspaper was asked for since the last `forgetRequests`. */
    async requests(): Promise<string[]> {
      const entries: { path: string }[] = await (await fetch(deskAddress('requests'))).json();
      return entries.map(({ path }) => path);
    },
    forgetRequests: () => fetch(deskAddress('requests'), { method: 'DELETE' }),
  };
}

/** The device has the mark of a complete edition. */
export const isComplete = ({ publicationDay, name }: IssuedEdition) =>
  documents.exists(getEditionExistsFile(publicationDay, name));

export const filesOf = ({ publicationDay, name }: IssuedEdition, folder: string) =>
  documents.list(`${getPubdayEditionFolder(publicationDay, name)}${folder}`);

export async function returnToApp(): Promise<void> {
  changeAppState('background');
  await new Promise((resolve) => setTimeout(resolve, 20));
  changeAppState('active');
}
