/*
 * Checks the search for a page by a pattern on its areas, against a real store with two issues.
 * Pages are loaded for the earlier day alone, and switching the day shows that they count just
 * while their own issue is chosen.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setMainName } from '@/store/sharedActions';
import { setCalendarData } from '@/store/slices/paperData';
import { setReadingEditionData } from '@/store/slices/readingData';
import { findPage } from './findPage';

test('a query finds the first page with a fitting area, in the issue on show only', async () => {
  const store = await openTestStore({ epaper: { interface: 'zarn' } });
  const days = ['2027-01-02', '2027-01-01'];
  const publicationList = days.map((pubday) => ({ pubday, edition: [{ id: 'stadt', uuid: pubday }] }));
  store.dispatch(setCalendarData({ publicationList, publDates: days }));
  store.dispatch(setMainName({ name: 'stadt', title: 'Stadt', paper: 'p' }));
  store.dispatch(setPublicationDay('2027-01-01'));
  const find = (field: string, regex: string) => findPage(store.getState(), { field, regex });
  // The issue is chosen but its pages aren't loaded yet.
  expect(find('title', 'Rätsel')).toBeUndefined();

  const pages = [
    { id: 'a', page: 1, boxlist: [{ title: 'Rathaus' }] },
    { id: 'b', page: '7', boxlist: [{ title: 'Wetter' }, { title: 'Das große Rätsel' }] },
    { id: 'c', page: 8, boxlist: [{ title: 'Rätsel für Kinder' }] },
  ];
  store.dispatch(setReadingEditionData({ edition: 'stadt', uuid: '2027-01-01', pubday: '2027-01-01', pages }));
  expect(find('title', 'Rätsel')).toEqual({ jumpToPage: '7', jumpToPageId: 'b' });
  // The anchor rules out 'Das große Rätsel' on page 7, so the search goes on to page 8, whose
  // number comes back as a string.
  expect(find('title', '^Rätsel')).toEqual({ jumpToPage: '8', jumpToPageId: 'c' });
  expect(find('name', 'Rätsel')).toBeUndefined();
  // A pattern that is no valid expression finds nothing instead of throwing.
  expect(find('title', '(')).toBeUndefined();

  store.dispatch(setPublicationDay('2027-01-02'));
  expect(find('title', 'Rätsel')).toBeUndefined();
});
