import { type ConfigHolder, selectConfig } from '@/config/accessors/configValue';

type NewsstandArchive = {
  edition: string;
  tenant: string | undefined;
  paper: string | undefined;
  pubday: string;
  /** The articles alone, or the whole issue with its pages as PDF or as images. */
  type: 'article' | 'pdf' | 'jpg';
};

/** Address of an archive of an issue; nothing when the publisher offers none. */
export function buildNewsstandUrl(state: ConfigHolder, archive: NewsstandArchive): string | undefined {
  const template = selectConfig(state, 'globalPurchase.newsstandzip');
  if (!template) return undefined;
  const server = template.startsWith('http') ? '' : (selectConfig(state, 'globalPurchase.servername') ?? '');
  const { edition, tenant, paper, pubday, type } = archive;
  return Object.entries({ edition, tenant, paper, pubday, type }).reduce(
    (url, [name, value]) => url.replaceAll(`<${name}>`, () => value ?? ''),
    server + template,
  );
}
