/*
 * Tests the asking hook with fake timers and a mocked focus flag, which is flipped before each new
 * render. Every request appends its input to a list that is emptied each simulated minute, so the
 * letters show how often was asked.
 */
import { act, renderHook } from '@testing-library/react';
import { useAskUntilAnswered } from './useAskUntilAnswered';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('asks again for what has failed while the screen is on show, and for nothing else', async () => {
  const asked: string[] = [];
  let isServerWell = false;
  const { rerender } = renderHook(
    ({ input }) =>
      useAskUntilAnswered('load', [input], async () => {
        asked.push(input);
        return isServerWell;
      }),
    { initialProps: { input: 'a' } },
  );
  const minute = async () => {
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    return asked.splice(0).join('');
  };
  const show = (isFocused: boolean, input = 'a') => {
    mockIsFocused = isFocused;
    rerender({ input });
  };
  expect(await minute()).toBe('aaaaa');
  show(false);
  expect(await minute()).toBe('');
  isServerWell = true;
  show(true);
  expect(await minute()).toBe('a');
  show(false);
  show(true);
  // After a success `hasFailed` is false, so a change of focus alters no input and nothing is
  // asked.
  expect(await minute()).toBe('');
  show(false, 'b');
  // A new input is asked for even out of focus, because only a failed request rests.
  expect(await minute()).toBe('b');
});
