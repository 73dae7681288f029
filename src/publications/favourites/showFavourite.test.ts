/*
 * Plays swipes between favourites against a real test store and looks at what the home screens and
 * the tiles show afterwards. Each swipe is followed by the choice of the issue day, because that
 * choice could undo what the swipe has set. One case starts from a chosen day, the other from the
 * newest.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setMainName } from '@/store/sharedActions';
import { setPaperConfig } from '@/store/slices/paperConfig';
import { addCalendarData } from '@/store/slices/paperData';
import { chooseIssueDay } from '../current/chooseIssueDay';
import { chooseFavouriteIssues } from '../current/pubdayRule';
import { showFavourite } from './showFavourite';

const [daily, weekly] = [{ name: 'daily' }, { name: 'weekly' }];
const issue = (pubday: string, ...names: string[]) => ({ pubday, edition: names.map((id) => ({ id, uuid: id })) });

async function openStore() {
  const { dispatch, getState } = await openTestStore({});
  dispatch(setPaperConfig([{ name: 'p', Editions: [daily, weekly] }]));
  dispatch(setMainName(daily));
  // The newest issue is that of 7 May for daily and that of 6 May for weekly, so the same day can
  // be old for one and newest for the other.
  const publicationList = [issue('2026-05-07', 'daily'), issue('2026-05-06', 'daily', 'weekly')];
  dispatch(addCalendarData({ publicationList }));
  /** Answers with what is on show at home, and side by side. */
  const swipeTo = (name: string, publicationDay: string) => {
    dispatch(showFavourite({ id: name, uuid: name, name, publicationDay }));
    dispatch(chooseIssueDay());
    const { paperData, session, settingsReducer } = getState();
    const { editions: calendar, latestPubday } = paperData;
    const pubday = session.publicationDay;
    // No earlier tiles are passed in, so the result rests on the store alone.
    const tiles = chooseFavouriteIssues({ calendar, pubday, latestPubday, now: Date.now() }, [daily, weekly], []);
    // The order is main edition, day on show, then the days of the tiles for daily and weekly.
    return [settingsReducer.mainEdition?.name, pubday, ...tiles.map((tile) => tile.publicationDay)];
  };
  return { dispatch, swipeTo };
}

it('keeps a chosen day, also if it is the newest of the next favourite', async () => {
  const { dispatch, swipeTo } = await openStore();
  dispatch(setPublicationDay('2026-05-06', true));
  // If the swipe made 6 May count as the newest day because it is weekly's newest, the tile of
  // daily would jump to 7 May.
  expect(swipeTo('weekly', '2026-05-06')).toEqual(['weekly', '2026-05-06', '2026-05-06', '2026-05-06']);
});

it('leads to an issue that has come since the tile was drawn', async () => {
  const { dispatch, swipeTo } = await openStore();
  dispatch(chooseIssueDay());
  // The swipe below still carries 6 May, the day of the tile as it was drawn. As no day was
  // chosen, the choice moves on to 8 May, and daily keeps its own 7 May.
  dispatch(addCalendarData({ publicationList: [issue('2026-05-08', 'weekly')] }));
  expect(swipeTo('weekly', '2026-05-06')).toEqual(['weekly', '2026-05-08', '2026-05-07', '2026-05-08']);
});
