import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { applog } from '@/foundation/log/applog';
import { getTempFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { EmptyAnswerError } from '@/platform/downloads/emptyAnswerError';
import { createUuid } from '@/platform/uuid';
import { sendNewsstandNotificationWithPreview } from '../local/sendNewsstandNotificationWithPreview';
import type { NewsstandZipPlan } from './planNewsstandZip';
import { type ProcessedNewsstandZip, processNewsstandZipFile } from './processNewsstandZipFile';
import type { NewsstandPushData } from './readNewsstandPush';

const log = applog.extend('newsstandzip');

async function fetchArchive(url: string, archive: string, appId: string): Promise<void> {
  const headers = { Accept: 'application/json', 'Content-Type': 'application/json', 'X-MARLEX-APP-ID': appId };
  const { status } = await download(url, archive, { headers }).catch((error) => {
    if (!(error instanceof EmptyAnswerError)) throw error;
    log.warn('Zip file not loaded');
    throw new Error('Zip file is empty');
  });
  if (status === 200) return;
  log.warn(`file not loaded: ${url} ${archive}, status ${status}`);
  throw new Error('File not loaded');
}

/** Senders may repeat a message, and may write its day with or without hyphens. */
const issueOf = (pubday: string, edition: string) => `${edition}/${pubday.replaceAll('-', '')}`;
const underWay = new Map<string, Promise<unknown>>();

async function fetchAndProcess(
  { url, options }: NewsstandZipPlan,
  push: NewsstandPushData,
): Promise<ProcessedNewsstandZip> {
  const archive = getTempFolder() + createUuid();
  try {
    addBreadcrumb('newsstand', `newsstand download started: ${JSON.stringify(push)}`);
    await fetchArchive(url, archive, options.currentAppID);
    return await processNewsstandZipFile(archive, push, options);
  } catch (error) {
    log.error(`could not download url ${url}: ${error}`);
    throw error;
  } finally {
    await documents.remove(archive).catch((error) => log.warn(`could not delete file ${archive}: ${error}`));
  }
}

/**
 * Fetches the archive of an issue, puts the issue on the device and tells the reader. Rejects when that fails. Gives
 * nothing when the same issue was being fetched already, and waits for it: Android repeats the task of a message that it
 * has interrupted, and may stop the app as soon as the task ends.
 */
export async function downloadAndProcessNewsstandZip(
  plan: NewsstandZipPlan,
  push: NewsstandPushData,
): Promise<ProcessedNewsstandZip | undefined> {
  if (!plan.url) {
    log.warn('Broken newsstandUrl.');
    throw new Error('Invalid newsstand URL');
  }
  const issue = issueOf(push.pubday, plan.options.zipEdition.name);
  for (let other = underWay.get(issue); other; other = underWay.get(issue)) {
    log.info(`is being fetched already: ${issue}`);
    const hasArrived = await other.then(
      () => true,
      () => false,
    );
    if (hasArrived) return undefined;
  }
  const work = async () => {
    const processed = await fetchAndProcess(plan, push);
    const { cover, edition } = processed;
    const { notificationConfig } = plan.options;
    await sendNewsstandNotificationWithPreview(cover, notificationConfig, edition.longEdition ?? '', log);
    return processed;
  };
  const done = work().finally(() => underWay.delete(issue));
  underWay.set(issue, done);
  return done;
}
