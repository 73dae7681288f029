import { isObject } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition, PaperConfig } from '@/foundation/records/edition';
import { getHugoDocument } from './client';
import type { HugoEditionDef } from './documents';

const log = applog.extend('hugo');

const buildEditionObject = (definition: HugoEditionDef): EditionDefinition => ({
  readyTime: 0,
  name: String(definition.id),
  shortname: definition.editioName ?? definition.comment,
  channel: 'Online',
  authname: definition.editioName ?? definition.comment,
  title: definition.name,
  portal: 'unknown',
  free: definition.trial,
  default: definition.default,
  rangeStartDate: definition.rangeStartDate,
  rangeEndDate: definition.rangeEndDate,
});

/** Hands on the paper with its editions; after a failure the paper known so far stays. */
export async function fetchHugoEditionDefs(
  servername: string,
  name: string,
  tenant: string,
  setPaperConf: (paper: PaperConfig) => void,
  timeout: number,
  token: string,
): Promise<void> {
  const url = `${servername}editionDefs/${name}`;
  try {
    const { document } = await getHugoDocument<{ editionDefs: HugoEditionDef[] }>({ url, token, timeout, log });
    const Editions = document.editionDefs
      .filter((definition) => isObject(definition) && definition.virtualEdition !== true)
      .sort((a, b) => (a.sort ?? 0) - (b.sort ?? 0))
      .map(buildEditionObject);
    if (Editions.length === 0) throw new Error('the list of editions is empty');
    for (const edition of Editions) log.debug('edition entry: ', edition);
    const paper = { name, authname: name, title: name, tenant, channel: 'Online', portal: 'unknown' };
    setPaperConf({ ...paper, sortIndex: 1, free: 'false', Editions });
    log.info(`found ${Editions.length} edition entries.`);
  } catch (error) {
    log.error(`error reading editions with url ${url}: `, error);
  }
}
