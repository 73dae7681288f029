import { applog } from '@/foundation/log/applog';
import { splitLinks } from '@/ui/kit/splitLinks';
import { changePlainText } from './changePlainText';

const log = applog.extend('ArticleViewContent');

/** An ampersand may be part of an address, any other character that is written out ends it. */
const writtenOut = /(&(?!amp;)[#\w]+;)/;

function linkAddresses(text: string): string {
  return splitLinks(text)
    .map((part) => {
      if (!part.url) return part.text;
      log.info(`detect ${part.url.startsWith('mailto:') ? 'email' : 'url'} ${part.text}`);
      return `<a href="${part.url}"> ${part.text}</a>`;
    })
    .join('');
}

/** Turns the web and mail addresses of a text into links. */
export const detectLinks = (html: string): string =>
  changePlainText(html, (text) =>
    text
      .split(writtenOut)
      .map((part, index) => (index % 2 === 0 ? linkAddresses(part) : part))
      .join(''),
  );
