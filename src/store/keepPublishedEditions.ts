import type { EditionDefinition } from '@/foundation/records/edition';
import { batch } from './batch';
import { choosePreferredEdition } from './choosePreferredEdition';
import { fillIn } from './fillIn';
import { setMainName } from './sharedActions';
import { setFavoriteEditionList } from './slices/favEditionListReducer';
import type { AppThunk } from './types';

type Choice = {
  mainEdition?: EditionDefinition;
  favourites?: EditionDefinition[];
  /** The one that push messages are about. */
  preferred?: EditionDefinition;
};

/**
 * What the publisher's editions leave of the reader's choice. Only what is gone goes: the first favourite that is left
 * takes its place. There is always a favourite, the edition on show if no other.
 */
export function chooseAmongPublished(choice: Choice, editions: readonly EditionDefinition[]): Choice {
  const first = editions.find((edition) => edition.default === true) ?? editions[0];
  if (!first) return choice;
  const { mainEdition, favourites = [], preferred } = choice;
  const names = new Set(editions.map(({ name }) => name));
  const keep = (edition: EditionDefinition | undefined, heir: EditionDefinition) =>
    edition && names.has(edition.name) ? edition : heir;
  const left = favourites.filter(({ name }) => names.has(name));
  const [heir = keep(mainEdition, first)] = left;
  return {
    mainEdition: keep(mainEdition, heir),
    favourites: left.length === 0 ? [heir] : left.length < favourites.length ? left : favourites,
    preferred: preferred && keep(preferred, heir),
  };
}

/**
 * Keeps the main edition, the favourites and the edition of push messages to those that are published. Not to be called
 * while somebody is reading: another main edition takes the pages away.
 */
export const keepPublishedEditions = (): AppThunk => (dispatch, getState) => {
  const { paperConfig, settingsReducer, favEditionListReducer } = getState();
  const { mainEdition, newsStandDefEdition: preferred } = settingsReducer;
  const { favoriteEditionList: favourites } = favEditionListReducer;
  const chosen = chooseAmongPublished({ mainEdition, favourites, preferred }, paperConfig.editions);
  fillIn(() =>
    batch(() => {
      if (chosen.mainEdition !== mainEdition) dispatch(setMainName(chosen.mainEdition));
      if (chosen.favourites && chosen.favourites !== favourites) dispatch(setFavoriteEditionList(chosen.favourites));
      if (chosen.preferred && chosen.preferred !== preferred) dispatch(choosePreferredEdition(chosen.preferred));
    }),
  );
};
