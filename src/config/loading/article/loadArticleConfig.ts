/*
 * Fetches the article document from its configured address, merges its include files into it and
 * puts the result in the article slice. The old error is cleared first; without an address the
 * load ends there. Otherwise the document goes through resolve and, if freshly loaded, a format
 * check that isn't awaited. Success and failure both end by setting the session's loaded flag, so
 * the flag tells that the attempt is over, not that it worked.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { replaceIncludes } from '@/config/includes';
import { fetchJsonFile } from '@/files/cachedFetch/fetchDocument';
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import type { JsonRecord } from '@/foundation/records/document';
import { batch } from '@/store/batch';
import { setArticleConfig, setArticleConfigError } from '@/store/slices/article';
import { setArticleConfigLoaded } from '@/store/slices/session';
import type { AppThunk, RootState } from '@/store/types';
import { checkFormat } from '../checkFormat';
import { fetchIncludeEntries } from '../fetchIncludeEntries';
import { selectRequestSettings } from '../requestSettings';

const log = applog.extend('loadArticleConfig');

async function resolve(state: RootState, document: JsonRecord): Promise<JsonRecord> {
  if (!Array.isArray(document.includes)) return document;
  // Caught in loadArticleConfig, where it becomes the stored error. A single missing include file
  // is milder: it is logged and the document is used without it.
  if (!selectConfig(state, 'includeFiles')) throw new Error('the configuration names no includeFiles');
  // Names are looked up in the includeFiles of the main configuration, not in the article
  // document; of two files with one name the later counts.
  const entries = await fetchIncludeEntries(state, document.includes, {
    online: true,
    takes: 'last',
    onMissing: (name) => log.error(`Include file ${name} not found!`),
  });
  return replaceIncludes(document, entries);
}

/** Loads the document that says how articles look. A failed load leaves the one in use. */
export const loadArticleConfig = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  dispatch(setArticleConfigError());
  const url = selectGlobalUrl(state, selectConfig(state, 'articleConfig'));
  if (!url) return;
  try {
    const settings = selectRequestSettings(state);
    const result = await fetchJsonFile(url, { ...settings, online: true, verbose: true, expects: 'object' });
    if (!result.content) throw new Error(result.message);
    const document = await resolve(state, result.content);
    if (result.status === 'loaded') {
      const check = () =>
        import('@/config/formats/articleConfig').then(({ validateArticleConfig }) => validateArticleConfig);
      checkFormat(check, document, 'articles configuration');
    }
    batch(() => {
      // An equal document isn't dispatched, so the object in the store keeps its identity for
      // whoever compares by reference.
      if (!deepEqual(document, getState().article.config)) dispatch(setArticleConfig(document));
      dispatch(setArticleConfigLoaded(true));
    });
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    log.error(`An error occured during loading remote config from ${url}: ${message}`);
    batch(() => {
      dispatch(setArticleConfigError(message));
      dispatch(setArticleConfigLoaded(true));
    });
  }
};
