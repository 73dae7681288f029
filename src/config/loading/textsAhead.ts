import { isObject } from '@/foundation/deepMerge';
import { deviceLanguage, type TextTable } from '@/foundation/texts/locale';
import { keyValueStore } from '@/platform/keyValueStore';
import { setLanguage } from '@/store/slices/language';
import type { AppThunk } from '@/store/types';
import { selectLanguageUrl } from './selectLanguageUrl';

/** The download database takes long to open, and what a screen has written stands, so the texts lie beside it too. */
const TEXTS = 'texts';

/** Keeps the publisher's texts for the next start. */
export const keepTexts = (address: string, texts: TextTable): Promise<void> =>
  keyValueStore.set(TEXTS, JSON.stringify({ address, texts }));

/** Has the publisher's texts of the last run at hand for the first screen, also without a network. */
export const takeKeptTexts =
  (restored: Promise<void>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const [text] = await Promise.all([keyValueStore.get(TEXTS), restored]);
    const kept: unknown = JSON.parse(text ?? 'null');
    if (!isObject(kept) || !isObject(kept.texts) || kept.address !== selectLanguageUrl(getState())) return;
    dispatch(setLanguage(deviceLanguage(), kept.texts as TextTable));
  };
