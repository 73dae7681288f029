/*
 * Asks the speech service for the player that belongs to an article and builds a small HTML page
 * around it. The request yields a JSON answer, its id goes into the address of the frame, and the
 * finished page is returned as a string. A failed request or an unusable answer is logged and ends
 * in undefined.
 */
import { getBeyondWordsAddresses, getBeyondWordsApikey } from '@/foundation/buildValues';
import { applog } from '@/foundation/log/applog';
import { sendHttpRequest } from '@/platform/http';

const log = applog.extend('ArticleBeyondWords');

/**
 * The ampersand has to come first, or the entities written by the later steps would be escaped
 * again and a quote would end as "&amp;quot;".
 */
const escapeAttribute = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/</g, '&lt;');

/** The service's player stands in a frame that its script makes visible. */
const playerPage = (playerId: string, { player, script }: { player: string; script: string }) =>
  '<html><head><meta http-equiv="Content-Type" content="text/html; charset=UTF-8">' +
  '<meta name="viewport" content="width=device-width, initial-scale=1.0"></head>' +
  '<body style="margin: 0; padding: 0;">' +
  '<iframe allowfullscreen="false" scrolling="no" frameborder="0" id="speechkit-io-iframe" style="display: none" ' +
  `data-src="${escapeAttribute(`${player}/e/${encodeURIComponent(playerId)}`)}"></iframe>` +
  `<script type="text/javascript" src="${escapeAttribute(script)}"></script></body></html>`;

/** The page with the player for an article's spoken version; nothing when the service has none. */
export async function fetchPlayerPage(
  projectId: string,
  articleId: string,
  timeout: number,
): Promise<string | undefined> {
  const addresses = getBeyondWordsAddresses();
  const apiKey = getBeyondWordsApikey();
  // Without addresses or a key no request is sent, and nothing is logged.
  if (!addresses || !apiKey) return undefined;
  const path = `/v1/projects/${encodeURIComponent(projectId)}/content/${encodeURIComponent(articleId)}`;
  const url = addresses.api + path;
  try {
    const { status, text } = await sendHttpRequest({ url, headers: { 'X-Api-Key': apiKey }, timeout, retries: 3 });
    // The body is parsed only for status 200. A body that isn't JSON throws and is handled by the
    // catch below.
    const answer: unknown = status === 200 ? JSON.parse(text) : undefined;
    const id = typeof answer === 'object' && answer !== null && 'id' in answer ? answer.id : undefined;
    // An id that is a number or an empty string counts as missing, since the page needs a text for
    // its address.
    if (typeof id !== 'string' || !id) {
      log.warn(`could not read audio player id: ${status}`);
      return undefined;
    }
    log.info(`read audio player id from ${url}: ${id}`);
    return playerPage(id, addresses);
  } catch (error) {
    log.error(`cannot read player with url ${url}: `, error);
    return undefined;
  }
}
