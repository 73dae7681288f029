/*
 * Times two ways of handling the same archive: plain download and unpacking, and the app's
 * processing of an announced edition. The steps stand on globalThis, where run.mts reaches them
 * through page.evaluate. Clearing files stays outside both measured times.
 */
import { downloadAndProcessNewsstandZip } from '@/notifications/newsstand/downloadAndProcessNewsstandZip';
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { unzip } from '@/platform/zip';

const URL = '/edition/issue.zip';
const BARE = `${documents.root}bare`;

async function timed(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

const steps = {
  ready: () => documents.ready(),

  async bare() {
    const time = await timed(async () => {
      await download(URL, `${BARE}/issue.zip`);
      await unzip(`${BARE}/issue.zip`, `${BARE}/files/`);
    });
    await documents.remove(BARE);
    return time;
  },

  async newsstand() {
    // Without this, every call after the first would find the edition of the one before.
    await documents.remove(`${documents.root}pubdays`);
    const options = {
      zipEdition: { name: 'a', title: 'A' },
      usePdf: true,
      servername: '',
      globalurl: '',
      confPageImage: undefined,
      notificationConfig: null,
      currentAppID: 'benchmark',
    };
    const time = await timed(() => downloadAndProcessNewsstandZip({ url: URL, options }, { pubday: '2027-01-15' }));
    // The path repeats the pubday and the edition's name from the call above. If the file is
    // absent, the step fails and gives no time.
    if (!(await documents.exists(`${documents.root}pubdays/2027-01-15/a/2027-01-15_a.exists`))) {
      throw new Error('the edition is incomplete');
    }
    return time;
  },
};

export type Steps = typeof steps;
Object.assign(globalThis, { steps });
