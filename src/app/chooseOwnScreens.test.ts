/*
 * Runs one pair of lists through the choice, with names that are missing, repeated, built in or
 * shared by both lists.
 */
import { chooseOwnScreens } from './chooseOwnScreens';

it('gives each name to one screen: the app’s own, else the first', () => {
  const gridscreens = [
    { name: 'a', url: '1' },
    { url: '2' },
    { name: 'a', url: '3' },
    { name: 'LoginScreen' },
    { name: 'b' },
  ];
  const overlays = [{ name: 'b' }, { name: 'c', url: '4' }, { name: 'c', url: '5' }, {}];
  const chosen = chooseOwnScreens(gridscreens, overlays, ['LoginScreen']);
  // The index is the place in the configured list: 'b' keeps 4 although only two screens remain.
  expect(chosen.gridScreens).toEqual([
    { name: 'a', url: '1', index: 0 },
    { name: 'b', index: 4 },
  ]);
  expect(chosen.overlays).toEqual([{ name: 'c', url: '4' }]);
  expect(chooseOwnScreens(undefined, undefined, [])).toEqual({ gridScreens: [], overlays: [] });
});
