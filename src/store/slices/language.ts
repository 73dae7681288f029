/*
 * Keeps the text tables by language tag, starting with the built-in ones, and the error of loading
 * them. Loaded texts are merged into the table of their tag; the error is left to the generic
 * field reducer.
 */
import { mergeDeep } from '@/foundation/deepMerge';
import { builtInTranslations, type TextTable, type Translations } from '@/foundation/texts/locale';
import { type FieldAction, reduceField } from '../fieldActions';

export type LanguageState = {
  translations: Translations;
  loadingError?: string;
};

const defaults: LanguageState = { translations: builtInTranslations };

export const setLanguage = (language: string, json: TextTable) =>
  ({ type: 'SET_LANGUAGE', value: { language, json } }) as const;
export const setLanguageLoadingError = (value?: string) => ({ type: 'SET_LANGUAGE_LOADING_ERROR', value }) as const;

const fields = { SET_LANGUAGE_LOADING_ERROR: 'loadingError' } as const;

export type LanguageAction = FieldAction<LanguageState, typeof fields> | ReturnType<typeof setLanguage>;

export function language(state = defaults, action: LanguageAction): LanguageState {
  if (action.type !== 'SET_LANGUAGE') return reduceField(state, fields, action);
  const { language: tag, json } = action.value;
  // A tag without a table yet is merged with an empty one.
  const table = mergeDeep(json, state.translations[tag] ?? {});
  // Tables of other tags are carried over, and a loadingError stays until its own action changes
  // it.
  return { ...state, translations: { ...state.translations, [tag]: table } };
}
