import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { isObject } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import { deviceLanguage, type TextTable } from '@/foundation/texts/locale';
import { setLanguage, setLanguageLoadingError } from '@/store/slices/language';
import type { AppThunk } from '@/store/types';
import { fetchConfigDocument } from './fetchConfigDocument';

const log = applog.extend('language');

/** Lays the publisher's texts for the device's language over the built-in ones. Regions have no files of their own. */
export const loadRemoteLanguage = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const language = deviceLanguage();
  log.info(`loadRemoteLanguage: language locale=${language}`);
  const files: unknown = selectConfig(getState(), 'i18n');
  if (!isObject(files)) return;
  dispatch(setLanguageLoadingError());
  const reference = Object.hasOwn(files, language) ? files[language] : undefined;
  const url = typeof reference === 'string' && selectGlobalUrl(getState(), reference);
  if (!url) return;
  const { content, message } = await fetchConfigDocument(getState(), url, true);
  if (message) {
    log.error(`an error occured during loading remote config from ${url}: ${message}`);
    dispatch(setLanguageLoadingError(message));
  }
  // Whatever else the file holds, the lookup finds texts only.
  if (content) dispatch(setLanguage(language, content as TextTable));
};
