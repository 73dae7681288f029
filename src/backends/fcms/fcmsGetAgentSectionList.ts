/*
 * Fetches the section tree of an fCMS server, flattens it by one level and logs the count. It
 * resolves with true for any readable document, even one without sections, and passes failures on
 * to the caller.
 */
import { applog } from '@/foundation/log/applog';
import { createFcmsClient } from './createFcmsClient';
import { getFcmsDocument } from './getFcmsDocument';

const log = applog.extend('fcms');

type Section = { id?: string | number; name?: string; mainUrl?: string; ressortList?: Section[] };

/** Asks for the sections of the paper and logs how many there are. */
export async function fcmsGetAgentSectionList(servername: string, timeout: number, userAgent: string): Promise<true> {
  try {
    const client = createFcmsClient(servername, timeout, userAgent);
    const { ressortList } = await getFcmsDocument<{ ressortList?: Section[] }>(client, 'newsressorts/', log);
    // A section with children is replaced by them, one without stands for itself. Section 1
    // holding 2, next to section 3, gives 2 and 3.
    const sections = ressortList?.flatMap((section) => (section.ressortList?.length ? section.ressortList : section));
    if (sections) log.info(`found ${sections.length} agent section entries.`);
    return true;
  } catch (error) {
    log.error('get agent sections: ', error);
    throw error;
  }
}
