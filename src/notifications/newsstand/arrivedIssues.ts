import { pathSegment } from '@/foundation/pathSegment';
import type { EditionInfo } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import { createListeners } from '@/platform/listeners';

/** An issue that a push message has brought onto the device, perhaps while no app was there to put it into the list. */
export type ArrivedIssue = {
  pubday: string;
  /** The edition's `name`, which its folder has. */
  name: string;
  edition: EditionInfo;
};

const FOLDER = `${documents.root}newsstand/`;

/** One file for each issue: several may arrive before the app is opened. */
const fileOf = ({ pubday, name }: ArrivedIssue) => FOLDER + pathSegment(`${pubday}_${name}.json`);

const arrivals = createListeners<void>();

/** Tells of each issue that arrives while the app is running. */
export const onArrivedIssue = arrivals.add;

export async function noteArrivedIssue(issue: ArrivedIssue): Promise<void> {
  await documents.write(fileOf(issue), JSON.stringify(issue));
  arrivals.tell();
}

export const hasArrivedIssues = async (): Promise<boolean> => (await documents.list(FOLDER)).length > 0;

export async function readArrivedIssues(): Promise<ArrivedIssue[]> {
  const names = await documents.list(FOLDER);
  return Promise.all(names.map(async (name) => JSON.parse(await documents.readText(FOLDER + name))));
}

export const forgetArrivedIssue = (issue: ArrivedIssue): Promise<void> => documents.remove(fileOf(issue));
