import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import type { GridDefinition } from '@/config/formats/grid';
import type { Online } from '@/config/loading/fetchConfigDocument';
import { keepFirstGrid, readGridAhead } from '@/config/loading/gridsAhead';
import { getCoverAhead, keepFirstCover } from '@/download/covers/coversAhead';
import { selectStartTab } from '@/navigation/selectTabs';
import { chooseIssueDay } from '@/publications/current/chooseIssueDay';
import type { AppThunk, RootState } from '@/store/types';

/** The document of the tab that the app opens with. */
function selectFirstGrid(state: RootState): string | undefined {
  const tab = selectStartTab(state);
  return tab?.contentType === undefined || tab.contentType === 'grid' ? selectGlobalUrl(state, tab?.url) : undefined;
}

const showsIssue = (definition: GridDefinition) => JSON.stringify(definition).includes('"contentType":"publication"');

/**
 * Has at hand what the first screen shows, while the loading screen is still up: its document, and the cover of the issue
 * of the day. What the device lacks is asked for.
 */
export const readFirstScreen =
  (online: Online): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const address = selectFirstGrid(getState());
    const definition = address && (await dispatch(readGridAhead(address, online)));
    if (!definition || !showsIssue(definition)) return;
    dispatch(chooseIssueDay());
    const edition = selectCurrentEdition(getState());
    if (edition) await dispatch(getCoverAhead(edition));
  };

/** Keeps the first screen's document and its cover at hand for the next start. */
export const keepFirstScreen = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const address = selectFirstGrid(getState());
  const edition = selectCurrentEdition(getState());
  if (address) await keepFirstGrid(address);
  if (edition) await keepFirstCover(edition);
};
