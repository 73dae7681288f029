import { mergeDeep } from '@/foundation/deepMerge';
import type { JsonRecord } from '@/foundation/records/document';
import { de } from '@/foundation/texts/de';
import { en } from '@/foundation/texts/en';
import { type FieldAction, reduceField } from '../fieldActions';

export type LanguageState = {
  /** Text tables by language tag. */
  translations: Record<string, JsonRecord>;
  loadingError?: string;
};

const defaults: LanguageState = {
  translations: { de, 'de-CH': de, 'de-DE': de, en, 'en-US': en, 'us-US': en },
};

export const setLanguage = (language: string, json: JsonRecord) =>
  ({ type: 'SET_LANGUAGE', value: { language, json } }) as const;
export const setLanguageLoadingError = (value?: string) => ({ type: 'SET_LANGUAGE_LOADING_ERROR', value }) as const;

const fields = { SET_LANGUAGE_LOADING_ERROR: 'loadingError' } as const;

export type LanguageAction = FieldAction<LanguageState, typeof fields> | ReturnType<typeof setLanguage>;

export function language(state = defaults, action: LanguageAction): LanguageState {
  if (action.type !== 'SET_LANGUAGE') return reduceField(state, fields, action);
  const { language: tag, json } = action.value;
  const table = mergeDeep(json, state.translations[tag] ?? {});
  return { ...state, translations: { ...state.translations, [tag]: table } };
}
