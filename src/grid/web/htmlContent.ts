import type { HtmlConfig } from '@/config/formats/cells/html';
import type { WebViewSource } from '@/platform/webView/types';

const FAULT = 'Fehlerhafte Zellenkonfiguration: Parameter ';
const SHORTEST_PAGE = 10;

const hasPage = ({ html }: HtmlConfig) => typeof html === 'string' && html.length >= SHORTEST_PAGE;

/** What a publisher has to mend before the content can be shown. */
export function findHtmlFault(config: HtmlConfig | undefined): string | undefined {
  if (!config?.url && !(config && hasPage(config))) return `${FAULT}'html' oder 'url' fehlt.`;
  return config.size?.width && config.size.height ? undefined : `${FAULT}'size'`;
}

/** The page or its address, told how large it is shown and for which edition. */
export function fillHtmlContent(
  config: HtmlConfig,
  shownHeight: number,
  edition = '',
): Extract<WebViewSource, { html: string }> | string {
  const scale = `${shownHeight / (config.size?.height ?? shownHeight)}`;
  const { url = '', html = '', adid } = config;
  if (!hasPage(config)) {
    const name = adid ? `${edition}/${adid}` : edition;
    return url.replaceAll('<scale>', scale).replaceAll('<ausg>', () => name);
  }
  const page = html.replaceAll('%SCALE%', scale).replaceAll('%EDITION%', () => edition);
  return { html: adid ? page.replaceAll('%ADID%', () => adid) : page };
}

const EMPTY_PAGE = 'about:blank';
const COMPARED = 30;

/** Whether an address belongs to another page than the one at `home`; a page of the app's own making has no home. */
export const isElsewhere = (address: string, home = EMPTY_PAGE): boolean =>
  address !== EMPTY_PAGE && address.slice(0, COMPARED) !== home.slice(0, COMPARED);
