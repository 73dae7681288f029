/*
 * Fetches the text table for the device's language, puts it into the store and hands it to
 * keepTexts under its address. A message and content can come together: the error is then set and
 * the content is applied all the same.
 */
import { applog } from '@/foundation/log/applog';
import { deviceLanguage, type TextTable } from '@/foundation/texts/locale';
import { setLanguage, setLanguageLoadingError } from '@/store/slices/language';
import type { AppThunk } from '@/store/types';
import { fetchConfigDocument } from './fetchConfigDocument';
import { selectLanguageUrl } from './selectLanguageUrl';
import { keepTexts } from './textsAhead';

const log = applog.extend('language');

/** Lays the publisher's texts for the device's language over the built-in ones. */
export const loadRemoteLanguage = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const language = deviceLanguage();
  log.info(`loadRemoteLanguage: language locale=${language}`);
  dispatch(setLanguageLoadingError());
  const url = selectLanguageUrl(getState());
  if (!url) return;
  const { content, message } = await fetchConfigDocument(getState(), url, true);
  if (message) {
    log.error(`an error occured during loading remote config from ${url}: ${message}`);
    dispatch(setLanguageLoadingError(message));
  }
  // Without content the texts in use stay as they are.
  if (!content) return;
  // Whatever else the file holds, the lookup finds texts only.
  const texts = content as TextTable;
  dispatch(setLanguage(language, texts));
  // By now the texts are in use, so a failure here is only logged and the thunk still resolves.
  await keepTexts(url, texts).catch((error) => log.warn('the texts are not kept for the next start: ', error));
};
