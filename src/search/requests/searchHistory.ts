import { setSearchWordList } from '@/store/slices/settingsReducer';
import type { AppThunk } from '@/store/types';

const KEPT_WORDS = 10;

/** The words with a new one in front. A word that is there already keeps its place, whatever its case. */
export function updateSearchWordList(words: string[], word: string): string[] {
  const isKnown = words.some((known) => known.toUpperCase() === word.toUpperCase());
  return !word || isKnown ? words : [word, ...words.slice(0, KEPT_WORDS - 1)];
}

export const addSearchWord =
  (word: string): AppThunk =>
  (dispatch, getState) => {
    const words = getState().settingsReducer.searchWordList ?? [];
    const list = updateSearchWordList(words, word);
    if (list !== words) dispatch(setSearchWordList(list));
  };
