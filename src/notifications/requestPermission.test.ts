/*
 * Runs both permission functions against a simulated system: setPermission fixes what it knows and
 * what the reader answers, and countDialogs tells how often the reader was asked. The follow
 * helper records the dispatched actions in order, so a case checks the returned answer, the
 * actions and the dialogs together.
 */
import { countDialogs, setPermission } from '@/platform/notificationPermission/testing';
import { setNotificationAction } from '@/store/slices/session';
import type { AppDispatch } from '@/store/types';
import { requestSinglePermission, requestUserPermission } from './requestPermission';

const on = { enabled: true, type: 'firebase' } as const;
const off = { enabled: false, type: 'cleverpush' } as const;

function follow() {
  const actions: unknown[] = [];
  return { actions, dispatch: ((action: unknown) => void actions.push(action)) as AppDispatch };
}
const dialogOpenedAndClosed = [setNotificationAction(true), setNotificationAction(false)];

test.each([
  { title: 'granted before', state: 'granted', reader: 'refused', answer: true, actions: [] },
  { title: 'granted now', state: 'refused', reader: 'granted', answer: true, actions: dialogOpenedAndClosed },
  { title: 'refused', state: 'refused', reader: 'refused', answer: false, actions: dialogOpenedAndClosed },
  { title: 'no answer', state: 'refused', reader: 'failing', answer: false, actions: dialogOpenedAndClosed },
] as const)('asks the reader only when it has to: $title', async ({ state, reader, answer, actions }) => {
  setPermission(state, reader);
  const followed = follow();
  // The service that is off comes first, so the search has to skip it and ask for the second one.
  expect(await requestUserPermission([off, on], followed.dispatch)).toBe(answer);
  expect(followed.actions).toEqual(actions);
  // A dialog dispatches two actions, true before and false after it: 2 / 2 is one dialog, 0 / 2
  // none.
  expect(countDialogs()).toBe(actions.length / 2);
});

test('a service that is off needs no permission, and a silent system is no refusal', async () => {
  setPermission('refused', 'granted');
  expect(await requestUserPermission([off])).toBe(false);
  expect(await requestSinglePermission(off)).toBe(false);
  expect(countDialogs()).toBe(0);
  setPermission('failing');
  // Here the rejection gets through; requestUserPermission turns it into false, as the row "no
  // answer" expects.
  await expect(requestSinglePermission(on)).rejects.toThrow('no answer');
});
