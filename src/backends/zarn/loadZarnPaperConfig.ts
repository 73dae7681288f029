/*
 * Keeps the list of papers and editions in the store in step with the server. The loader builds
 * the address from the settings, fetches the JSON, has readPapers check and mend it, and replaces
 * the stored list only if isUnchanged finds a difference. After a replacement the reader's main
 * edition is renewed from the new list. Errors at any of these steps end in the store's error
 * field, and unusable content never replaces the stored editions.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchJsonFile } from '@/files/cachedFetch/fetchDocument';
import { deepEqual } from '@/foundation/deepEqual';
import { isObject } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition, PaperConfig } from '@/foundation/records/edition';
import { batch } from '@/store/batch';
import { fillIn } from '@/store/fillIn';
import { setPaperConfig, setPaperConfigError } from '@/store/slices/paperConfig';
import { renewMainEdition } from '@/store/slices/settingsReducer';
import type { AppThunk, RootState } from '@/store/types';

const log = applog.extend('loadPaperConfig');

/**
 * A difference in any other key doesn't count as a change and doesn't reach the store by itself.
 */
const comparedKeys = ['channel', 'free', 'portal', 'readyTime', 'startDate', 'title'] as const;

/**
 * Editions are matched by name, so their order is irrelevant: a, b against b, a is unchanged. The
 * equal length rules out stored editions that are gone from the answer.
 */
function isUnchanged([paper]: PaperConfig[], stored: EditionDefinition[]): boolean {
  const editions = paper?.Editions ?? [];
  return (
    editions.length === stored.length &&
    editions.every((edition) => {
      const known = stored.find(({ name }) => name === edition.name);
      return known && comparedKeys.every((key) => deepEqual(known[key], edition[key]));
    })
  );
}

const isPaper = (value: unknown): value is PaperConfig => isObject(value) && Array.isArray(value.Editions);

/**
 * An edition needs a name because it is found and chosen by it.
 */
const isEdition = (value: unknown) => isObject(value) && typeof value.name === 'string' && value.name !== '';

/** The papers with their editions, which readers choose by name. Throws where nothing is left to choose. */
function readPapers(content: unknown[]): PaperConfig[] {
  // Null entries are dropped, but anything else that isn't a paper with a list makes the whole
  // answer invalid.
  const papers = content.filter((entry) => entry !== null);
  if (!papers.every(isPaper)) throw new Error('a paper has no list of editions');
  const mended = papers.map((paper) => ({ ...paper, Editions: paper.Editions?.filter(isEdition) }));
  // An empty answer passes without an error, and the caller then leaves the stored editions as
  // they are. Papers that hold no usable edition at all do throw.
  if (content.length > 0 && mended.every(({ Editions }) => !Editions?.length)) throw new Error('there are no editions');
  return mended;
}

function selectPapersUrl(state: RootState): string {
  const { servername, getPapersAndEditions, accessid } = selectConfig(state, 'globalPurchase') ?? {};
  if (!getPapersAndEditions) throw new Error('globalPurchase.getPapersAndEditions is not configured');
  const address = `${getPapersAndEditions}?appid=${accessid?.android ?? ''}`;
  // An address with http in it is taken as complete; any other gets the server name in front, so
  // /papers becomes the server name followed by /papers?appid=app.
  return address.includes('http') ? address : `${servername ?? ''}${address}`;
}

/** Loads the papers and their editions from the maker's server and renews the reader's main edition. */
export const loadZarnPaperConfig = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Declared outside the try so that the catch can log it; it is still empty when the settings
  // lack the address.
  let url = '';
  try {
    const state = getState();
    url = selectPapersUrl(state);
    const options = { ...selectRequestSettings(state), online: true, verbose: true, expects: 'list' } as const;
    const { status, content, message } = await fetchJsonFile(url, options);
    if (!content) throw new Error(message);
    // Read after the request, because the store may have changed while it ran.
    const { editions } = getState().paperConfig;
    // An answer that came just before the app was closed may not have reached the store.
    if (status !== 'loaded' && editions.length > 0) return log.info(`status load edtions is ${status}.`);
    // Throws before anything is dispatched, so a bad answer leaves the stored list untouched.
    const papers = readPapers(content);
    batch(() => {
      dispatch(setPaperConfigError());
      // The earlier error is already cleared at this point, even if the list turns out to be the
      // same. The return leaves only the batch callback.
      if (papers.length === 0 || isUnchanged(papers, editions)) return log.info('edtions up2date.');
      dispatch(setPaperConfig(papers));
      // Looked up after setPaperConfig, so that the entry comes from the new list. If the main
      // edition isn't in it, the setting stays as it is.
      const mainName = getState().settingsReducer.mainEdition?.name;
      const mainEdition = getState().paperConfig.editions.find(({ name }) => name === mainName);
      if (mainEdition) fillIn(() => dispatch(renewMainEdition(mainEdition)));
    });
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    log.error(`an error occured during loading remote config from ${url}: ${message}`);
    dispatch(setPaperConfigError(message));
  }
};
