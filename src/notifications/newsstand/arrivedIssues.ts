import { pathSegment } from '@/foundation/pathSegment';
import type { EditionInfo } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';

/** An issue that came to the device while nobody was there to put it into the list. */
export type ArrivedIssue = {
  pubday: string;
  /** The edition's `name`, which its folder has. */
  name: string;
  edition: EditionInfo;
};

const FOLDER = `${documents.root}newsstand/`;

/** One file for each issue: several may arrive before the app is opened. */
const fileOf = ({ pubday, name }: ArrivedIssue) => FOLDER + pathSegment(`${pubday}_${name}.json`);

export const noteArrivedIssue = (issue: ArrivedIssue): Promise<void> =>
  documents.write(fileOf(issue), JSON.stringify(issue));

export const hasArrivedIssues = async (): Promise<boolean> => (await documents.list(FOLDER)).length > 0;

export async function readArrivedIssues(): Promise<ArrivedIssue[]> {
  const names = await documents.list(FOLDER);
  return Promise.all(names.map(async (name) => JSON.parse(await documents.readText(FOLDER + name))));
}

export const forgetArrivedIssue = (issue: ArrivedIssue): Promise<void> => documents.remove(fileOf(issue));
