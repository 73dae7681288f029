/*
 * Checks which event trackArticle queues with and without a publisher's configuration, using a
 * small dispatch in place of the store.
 */
import type { AppDispatch, AppThunk } from '@/store/types';
import { trackArticle } from './trackArticle';

const article = { uuid: '1', title: '<b>T</b>', pubday: '2024-05-02' };

function track(analytics?: Parameters<typeof trackArticle>[2]) {
  const events: unknown[] = [];
  // Thunks are run with this same dispatch, so what they dispatch ends up in the list too; from
  // plain actions the value is kept.
  const dispatch = ((action: AppThunk | { value: unknown }) =>
    typeof action === 'function' ? action(dispatch, jest.fn(), undefined) : events.push(action.value)) as AppDispatch;
  trackArticle(article, undefined, analytics, 'paper', { name: 'a', title: 'A' }, 0, 12, 50, dispatch);
  return events;
}

it('queues the reading of an article, in the configured form where there is one', () => {
  expect(track()).toMatchObject([
    {
      screenName: 'ArticleView | 2024-05-02 | T | 1',
      messageInfo: { article: { timeSpent: 12, upscoreInfo: { taxonomy: 'A,02.05.2024,epaper-app' } } },
    },
  ]);
  const trackValues = [
    { label: 'screen', value: '%EDITION%/%ARTID%/%PAGEID%', default: 'x' },
    { label: 'page', value: '%PAGENUMBER%%SECTION%' },
    { label: 'nothing' },
  ];
  const trackTypes = [{ name: 'article', value: 'ART' }];
  // The edition has no shortname, so its name "a" is used; no pageid is supplied, so the default
  // "x" steps in. Page number 0 and the missing section have no default and give "--".
  expect(track({ trackValues, trackTypes })).toMatchObject([{ trackObj: { screen: 'a/1/x', page: '--' } }]);
  expect(track({ trackValues, trackTypes: [] })).toEqual([]);
});
