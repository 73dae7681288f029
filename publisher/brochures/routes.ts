/*
 * Offers the brochures as a feed, as a widget and as single pages with a cover. Feed, widget and
 * pages are written for each request; covers go through the file store, which gets a function that
 * paints them.
 */
import { file, typeOf, xml } from '../http/answers';
import { escapeXml } from '../http/escapeXml';
import { htmlPage } from '../http/htmlPage';
import type { Answer, Routes } from '../http/types';
import type { Newsroom } from '../newsroom';
import type { PressFiles } from '../pressFiles';
import { drawCover, findBrochure } from './brochures';
import { brochureFeed } from './feed';
import { widgetPage } from './widget';

const page = (body: string): Answer => ({ type: typeOf('.html'), body });

/** A service with the shops' brochures: as a feed, as a widget, and page by page. */
export function brochureRoutes({ clock, editions, opened }: Newsroom, files: PressFiles): Routes {
  // The clock is asked within the handler, so the feed follows when the desk turns the day.
  return {
    'GET /prospekte/feed.xml': ({ url }) => xml(brochureFeed(editions, clock.today(), url.origin), opened),
    'GET /prospekte/widget-loader': ({ url }) => page(widgetPage(url.searchParams)),
    'GET /prospekte/titel/:id.jpg': async ({ params }) => {
      const brochure = findBrochure(params.id);
      if (!brochure) return undefined;
      // The file name comes from the brochure that was found, not from the address, so only known
      // ids reach the store.
      return file(
        `${brochure.id}.jpg`,
        await files.kept(`brochures/${brochure.id}.jpg`, () => drawCover(brochure)),
        opened,
      );
    },
    'GET /prospekte/prospekt/:id': ({ params }) => {
      const brochure = findBrochure(params.id);
      if (!brochure) return undefined;
      const { id, title, claim, detail } = brochure;
      // The texts are escaped, as they may hold characters that mean something in HTML.
      const content = `<main><img src="/prospekte/titel/${id}.jpg" alt="" style="width: 100%; border-radius: 10px">
<h1>${escapeXml(title)}</h1><p>${escapeXml(claim)}</p><p>${escapeXml(detail)}</p></main>`;
      return page(htmlPage(title, content));
    },
  };
}
