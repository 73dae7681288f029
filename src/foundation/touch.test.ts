/*
 * Checks with fake timers when `handsOff` lets waiting work go on. The module keeps its timer and
 * waiting list between tests, so each test runs its timers out.
 */
import { handsOff, noteTouch } from './touch';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('waits for a finger to be lifted and not to come back at once', async () => {
  await handsOff();
  const moved = jest.fn();
  noteTouch(true);
  void handsOff().then(moved);
  await jest.advanceTimersByTimeAsync(5000);
  noteTouch(false);
  // 300 ms are less than the rest of 700 ms, so the next touch restarts the wait.
  await jest.advanceTimersByTimeAsync(300);
  noteTouch(true);
  await jest.advanceTimersByTimeAsync(3000);
  expect(moved).not.toHaveBeenCalled();
  noteTouch(false);
  await jest.advanceTimersByTimeAsync(1000);
  expect(moved).toHaveBeenCalled();
});

it('does not wait for ever when the end of a touch is never told', async () => {
  const moved = jest.fn();
  noteTouch(true);
  void handsOff().then(moved);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(moved).toHaveBeenCalled();
});
