/*
 * Fetches the definitions of an fCMS server and passes them on through three callbacks, so it does
 * not touch the store itself. Editions are converted, compared with the held ones and handed on
 * only when they differ. Supplements and prospects go out unconverted and uncompared after each
 * readable answer. Failures are logged and thrown again.
 */
import { isObject } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition, PaperConfig } from '@/foundation/records/edition';
import { asText } from '../asText';
import { createFcmsClient } from './createFcmsClient';
import type { FcmsDefinitionsDocument, FcmsEdition } from './documents';
import { getFcmsDocument } from './getFcmsDocument';

const log = applog.extend('fcms');

/**
 * The id serves as name and shortname, because editions are matched and asked for by it; the
 * server's name becomes the title. paper is the ident of the publication, which may differ from
 * the name of the paper that holds the edition.
 */
const buildEdition = (edition: FcmsEdition): EditionDefinition => ({
  readyTime: 0,
  name: String(edition.id),
  shortname: String(edition.id),
  shortcut: edition.shortcut,
  channel: 'Online',
  authname: edition.editioName ?? edition.comment,
  title: edition.name,
  portal: 'unknown',
  free: false,
  default: edition.isMainEdition,
  paper: asText(edition.publication?.ident),
  isDownloadPushActive: edition.isDownloadPushActive,
  isInfoPushActive: edition.isInfoPushActive,
});

/**
 * A change in an edition reaches the store only through a key listed here. The name is left out
 * because the editions are matched by it.
 */
const comparedKeys = [
  'channel',
  'default',
  'free',
  'isDownloadPushActive',
  'isInfoPushActive',
  'portal',
  'readyTime',
  'shortcut',
  'shortname',
  'title',
] as const;

/** The store gives every edition the name of its paper, so that one is compared. */
const compareEditions = ({ name: paper, Editions }: PaperConfig, held: EditionDefinition[]): boolean =>
  Editions.length === held.length &&
  Editions.every((edition) => {
    // Found by name, so a mere change of order is no difference. An edition not held yet gives
    // undefined here and fails the comparison below.
    const known = held.find(({ name }) => name === edition.name);
    return known?.paper === paper && comparedKeys.every((key) => known[key] === edition[key]);
  });

/** Hands on the paper when its editions differ from the held ones, and the supplements and prospects. */
export async function fetchfCMSEditionDefs(
  servername: string,
  authname: string,
  tenant: string,
  setPaperConf: (paper: PaperConfig) => void,
  setSupplementConf: (supplements: unknown[] | undefined) => void,
  setProspectConf: (prospects: unknown[] | undefined) => void,
  editions: EditionDefinition[],
  timeout: number,
  userAgent: string,
): Promise<true> {
  try {
    const client = createFcmsClient(servername, timeout, userAgent);
    // The server's own address is passed as the path. Being absolute, it is not joined to itself.
    const document = await getFcmsDocument<FcmsDefinitionsDocument>(client, servername, log);
    const { editionList, supplementList, prospectList } = document;
    if (editionList) {
      // An edition that doesn't say whether it is virtual counts as a real one.
      const real = editionList.filter((edition) => isObject(edition) && edition.virtualEdition !== true);
      const Editions = real.map(buildEdition);
      const names = { name: authname, authname, title: authname, tenant };
      const paper = { ...names, sortIndex: 1, channel: 'Online', portal: 'unknown', free: 'false', Editions };
      // An empty list must not replace the held editions, so it is caught before the comparison,
      // which would see it as a change.
      if (Editions.length === 0) log.warn('the list of editions is empty, those known so far stay');
      else if (compareEditions(paper, editions)) log.info(`${Editions.length} edition entries up2date.`);
      else {
        setPaperConf(paper);
        log.info(`found ${Editions.length} edition entries.`);
      }
    } else log.warn('fetchfCMSEditionDefs(): no editions found in result: ', document);
    // Reached without an edition list as well. A missing list is handed on as undefined, and the
    // callback decides what that means.
    setSupplementConf(supplementList);
    setProspectConf(prospectList);
    return true;
  } catch (error) {
    log.error('fcmsGetObjects: ', error);
    throw error;
  }
}
