import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { isObject } from '@/foundation/deepMerge';
import { deviceLanguage } from '@/foundation/texts/locale';
import type { RootState } from '@/store/types';

/** The publisher's texts for the device's language. Regions have no files of their own. */
export function selectLanguageUrl(state: RootState): string | undefined {
  const files: unknown = selectConfig(state, 'i18n');
  const language = deviceLanguage();
  const reference = isObject(files) && Object.hasOwn(files, language) ? files[language] : undefined;
  return typeof reference === 'string' ? selectGlobalUrl(state, reference) : undefined;
}
