/*
 * Checks how calendar days, the list of stored issues and a renewed issue list judge the same set
 * of issues. `open` builds the shared ground: a store with two editions, issues on six days, and
 * traces of storage partly on disk and partly in the state. The expected values of each test
 * follow from that mix, so a change in `open` has to be traced through all of them.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { getEditionExistsFile } from '@/foundation/paths';
import type { EditionInfo } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import { setEditionIsInFilesystem } from '@/store/slices/editionlist';
import { setPurchaseList } from '@/store/slices/loginReducer';
import { setPaperConfig } from '@/store/slices/paperConfig';
import { addCalendarData, setCalendarData } from '@/store/slices/paperData';
import { findStoredIssues } from './archive/findStoredIssues';
import { renewIssueList } from './archive/renewIssueList';
import { findDayEntries } from './calendar/findDayEntries';

const edition = { name: 'a', startDate: '2026-05-02' };
/**
 * The day is put behind a fixed zero, so it has to be a single digit. `issue(3)` gets the uuid
 * 'a3', which the filesystem flag in `open` must match.
 */
const issue = (day: number, id = 'a') => ({
  pubday: `2026-05-0${day}`,
  edition: { id, uuid: `${id}${day}` } satisfies EditionInfo,
});

/** Issues of the first week in May; the first one lies before the edition's start. Two are on the device. */
async function open() {
  const store = await openTestStore({});
  store.dispatch(setPaperConfig([{ name: 'p', Editions: [edition, { name: 'b' }] }]));
  const issues = [issue(6, 'b'), issue(5), issue(4), issue(3), issue(2), issue(1)];
  const publicationList = issues.map(({ pubday, edition: info }) => ({ pubday, edition: [info] }));
  store.dispatch(addCalendarData({ publicationList }));
  // Day 1 has a marker as well, but lies before the edition's start on day 2. It proves that a
  // file alone does not make an issue count.
  for (const day of ['2026-05-01', '2026-05-02']) await documents.write(getEditionExistsFile(day, 'a'), 'exists');
  // Day 3 has a folder without a marker; the flag in the state is what tells that it is stored.
  await documents.makeFolder(`${documents.root}pubdays/2026-05-03`);
  store.dispatch(setEditionIsInFilesystem('2026-05-03', 'a', 'a3', true));
  // The purchase starts on day 5, which makes day 5 'allowed' and day 4 merely 'available' when
  // online. Offline both are 'disabled', while the stored days 2 and 3 stay 'loaded'.
  store.dispatch(setPurchaseList([{ edition: 'a', fromDay: '20260505' }]));
  return { store, issues };
}

it.each([
  [true, ['disabled', 'loaded', 'loaded', 'available', 'allowed', 'disabled', 'disabled']],
  [false, ['disabled', 'loaded', 'loaded', 'disabled', 'disabled', 'disabled', 'disabled']],
])('tells what can be done with each day of a month (online: %s)', async (isOnline, expected) => {
  const { store } = await open();
  const days = await store.dispatch(findDayEntries('2026-05', edition, isOnline));
  expect(days).toHaveLength(31);
  // Day 6 belongs to edition 'b' alone and day 7 has no issue, so both are disabled for edition
  // 'a'.
  expect(days.slice(0, 7).map(({ access }) => access)).toEqual(expected);
});

it('finds the issues on the device and looks only into days that have a folder', async () => {
  const { store, issues } = await open();
  const exists = jest.spyOn(documents, 'exists');
  const found = await store.dispatch(findStoredIssues(issues));
  expect(found.map(({ pubday }) => pubday)).toEqual(['2026-05-03', '2026-05-02']);
  // The single look is for day 2. Day 3 is known from the state, day 1 is before the start, and
  // days 4 to 6 have no folder.
  expect(exists).toHaveBeenCalledTimes(1);
});

it('keeps older issues that are on the device when a new list names only the last ones', async () => {
  const { store } = await open();
  await store.dispatch(renewIssueList());
  const publicationList = [{ pubday: '2026-05-06', edition: [issue(6).edition] }];
  store.dispatch(setCalendarData({ publDates: ['2026-05-06'], publicationList }));
  const days = store.getState().paperData.editions.publicationList?.map(({ pubday }) => pubday);
  // Day 6 comes from the new list, days 3 and 2 stay because they are stored. Days 5 and 4 are
  // neither listed nor stored and drop out.
  expect(days).toEqual(['2026-05-06', '2026-05-03', '2026-05-02']);
});
