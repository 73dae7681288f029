import type { EditionDefinition, EditionInfo } from '@/foundation/records/edition';
import type { EditionRecord } from '@/foundation/records/page';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import type { ArchiveFiles } from '@/platform/zip/types';
import { type EditionElement, getEditionInfoFromXml } from '../zarn/editionList';
import { completePages, getPagesFromPageXml, type PageListElement } from '../zarn/pages';

export type NewsstandArchive = {
  zipEdition: EditionDefinition;
  /** Pages are shown as PDF, else as images. */
  usePdf: boolean;
  /** Page addresses begin with the first of the two that is there. */
  servername: string | undefined;
  globalurl: string | undefined;
  confPageImage: { android?: string } | undefined;
};

type Server = Pick<NewsstandArchive, 'servername' | 'globalurl'>;

/** The archive names pages by their place on the server. The reader's ticket joins an address when it is used. */
export function getEpaperUrl({ servername, globalurl }: Server, url: string | undefined): string | undefined {
  if (!url || /^https?:\/\//.test(url)) return url;
  return (servername || globalurl || '') + url;
}

const EDITION = 'edition.xml';
const PAGES = 'pages.xml';

/** Tells which files of an archive describe its issue. */
export const isDescription = (entry: string) => entry === EDITION || entry === PAGES;

/** What an archive says of its issue. */
export async function readNewsstandArchive(
  files: ArchiveFiles,
  paper: string | undefined,
  options: NewsstandArchive,
): Promise<{ edition: EditionInfo; record: EditionRecord }> {
  const { parseXml } = await import('@/foundation/parseXml');
  const { zipEdition, usePdf, confPageImage } = options;
  const readXml = (name: string) => {
    const content = files.get(name);
    if (!content) throw new Error(`the archive has no ${name}`);
    return parseXml(new TextDecoder().decode(content));
  };

  const { edition: editionElement } = readXml(EDITION) as { edition?: EditionElement };
  const { id, uuid, ...info } = getEditionInfoFromXml(editionElement ?? {}, paper);
  if (!id || !uuid) throw new Error('edition.xml names no edition');
  const edition = { id, uuid, ...info, longEdition: info.longEdition || zipEdition.title };

  const { newsstandedition } = readXml(PAGES) as { newsstandedition?: PageListElement };
  const list = getPagesFromPageXml(newsstandedition ?? {}, usePdf, confPageImage, false);
  if (!list.pubday) throw new Error('pages.xml names no day');
  const record = {
    paper,
    edition: zipEdition.name,
    pubday: list.pubday,
    uuid,
    pages: completePages(list.pages, uuid, (url) => getEpaperUrl(options, url)),
    modified: list.modified,
    usePdf,
  };
  return { edition, record: stripEmptyItemsFromObject(record) as EditionRecord };
}
