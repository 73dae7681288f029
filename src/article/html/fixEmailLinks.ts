import { applog } from '@/foundation/log/applog';

const log = applog.extend('ArticleViewContent');

const emailAddress = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** Makes links of which editors have written the bare mail address lead to the mail programme. */
export const fixEmailLinks = (html: string): string =>
  html.replace(/href="([^"]*)"/g, (link, address: string) => {
    if (address.includes(':') || !emailAddress.test(address)) return link;
    log.info(`fixing email link: ${address}`);
    return `href="mailto:${address}"`;
  });
