/*
 * Takes chooseReadingStep through the stages of a link by dispatching to a test store and changing
 * single fields of the moment. The choose helpers read the state anew at each call, so within a
 * test the order of dispatches and expectations matters. The first group covers links that name an
 * edition, the last test links that name only a day.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import type { RemoteConfig } from '@/foundation/records/document';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setMainName } from '@/store/sharedActions';
import { setNoAuthData, setPurchaseList } from '@/store/slices/loginReducer';
import { setPaperConfig } from '@/store/slices/paperConfig';
import { setCalendarData } from '@/store/slices/paperData';
import { chooseReadingStep } from './readingLink';

const issue = (pubday: string, id: string) => ({ pubday, edition: [{ id, uuid: `${id}/${pubday}` }] });
/**
 * Each day has a single edition, so 'nord' is missing on 3 May. The last test relies on this gap
 * to get 'load day' for a day that the calendar does have.
 */
const publicationList = [issue('2026-05-03', 'sued'), issue('2026-05-02', 'nord'), issue('2026-05-01', 'nord')];

const moment = { isReachable: true, wasAsked: false, isLate: false, wasShown: false };

async function openStore(config: RemoteConfig = {}) {
  // The spread is shallow: an epaper block passed in replaces this one entirely, which is why the
  // banner case below repeats the interface.
  const store = await openTestStore({ epaper: { interface: 'fcms' }, ...config });
  store.dispatch(setPaperConfig([{ name: 'p', Editions: [{ name: 'nord' }, { name: 'sued' }] }]));
  store.dispatch(setCalendarData({ publDates: publicationList.map(({ pubday }) => pubday), publicationList }));
  return store;
}

describe('a link to the pages of an edition', () => {
  const link = { publicationDay: '2026-05-02', edition: 'nord' };

  it('passes the test of a press, once the account has answered', async () => {
    const store = await openStore();
    const choose = (change = {}) => chooseReadingStep(store.getState(), link, { ...moment, ...change });
    // Access is missing, but the account hasn't answered, so the refusal isn't final yet. Only
    // lateness, an answer or a lost network turns it into 'deny'.
    expect(choose()).toBe('wait');
    expect(choose({ isLate: true })).toBe('deny');
    store.dispatch(setNoAuthData({ success: true }));
    expect(choose()).toBe('deny');
    store.dispatch(setPurchaseList([{ edition: 'nord' }]));
    expect(choose()).toBe('open');
  });

  it('opens a preview at once, but not past a preview banner', async () => {
    const previewOptions = { pageCount: 2 };
    const open = await openStore({ previewOptions });
    expect(chooseReadingStep(open.getState(), link, moment)).toBe('open');
    const epaper = { interface: 'fcms', banner: { preview: 'a.png' } };
    const guarded = await openStore({ previewOptions, epaper });
    // With an unsettled account a refusal would show up as 'wait'; isLate makes it a plain 'deny'.
    expect(chooseReadingStep(guarded.getState(), link, { ...moment, isLate: true })).toBe('deny');
  });

  it('asks once for a day that the list lacks', async () => {
    const store = await openStore();
    const choose = (change = {}, edition = 'nord') =>
      chooseReadingStep(store.getState(), { publicationDay: '2020-01-01', edition }, { ...moment, ...change });
    expect(choose()).toBe('load day');
    // Null means that reachability isn't known yet, so the link waits; only false counts as
    // offline.
    expect(choose({ isReachable: null })).toBe('wait');
    expect(choose({ isReachable: false })).toBe('offline');
    expect(choose({ wasAsked: true })).toBe('unavailable');
    // No edition is called 'west', and that is decided before the network is looked at, so no
    // request is made for it.
    expect(choose({}, 'west')).toBe('unavailable');
    // While there are no editions at all, a name can't be told to be wrong, so the link waits
    // instead of failing.
    expect(chooseReadingStep((await openTestStore({})).getState(), link, moment)).toBe('wait');
  });
});

it('a link to an issue day shows the day, then waits for access without a word', async () => {
  const store = await openStore();
  const choose = (publicationDay: string, change = {}) =>
    chooseReadingStep(store.getState(), { publicationDay }, { ...moment, ...change });
  // No main edition is set yet, so a link without an edition has nothing to look up, even though
  // the day is in the list.
  expect(choose('2026-05-01')).toBe('wait');
  store.dispatch(setMainName({ name: 'nord' }));
  expect(choose('2026-05-03')).toBe('load day');
  expect(choose('2026-05-03', { wasAsked: true })).toBe('unavailable');
  expect(choose('2026-05-01')).toBe('show day');
  store.dispatch(setPublicationDay('2026-05-01', true));
  // The day is on show by now, but not through the link, so the step is still 'show day' until
  // wasShown is set.
  expect(choose('2026-05-01')).toBe('show day');
  // Lateness doesn't end this wait: a day link without access is never denied, only opened or
  // forgotten.
  expect(choose('2026-05-01', { wasShown: true, isLate: true })).toBe('wait');
  store.dispatch(setPurchaseList([{ edition: 'nord' }]));
  expect(choose('2026-05-01', { wasShown: true })).toBe('open');
  store.dispatch(setPublicationDay('2026-05-02', true));
  // Access is there, but another day is on show, and that ends the link.
  expect(choose('2026-05-01', { wasShown: true })).toBe('forget');
});
