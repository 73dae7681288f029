import { speak, stop } from 'expo-speech';
import { speech } from './index';

jest.mock('expo-speech', () => ({ speak: jest.fn(), stop: jest.fn(async () => {}), maxSpeechInputLength: 4000 }));

/** What the device's voice was last told, with the ways in which it answers. */
const told = () => jest.mocked(speak).mock.lastCall?.[1];
const say = () => {
  const heard: unknown[] = [];
  const onError = (error: unknown) => heard.push(error);
  speech.speak({ text: 'Moin', language: 'de', rate: 1, onDone: () => heard.push('done'), onError });
  return heard;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('gives up on a device without a voice, which never answers', () => {
  const heard = say();
  jest.advanceTimersByTime(60_000);
  expect(heard).toEqual([new Error('no voice answers')]);
  // An engine that was only slow would begin now.
  jest.mocked(stop).mockClear();
  told()?.onStart?.();
  expect(stop).toHaveBeenCalled();
});

it('lets a voice that has begun take its time', () => {
  const heard = say();
  told()?.onStart?.();
  jest.advanceTimersByTime(60_000);
  told()?.onDone?.();
  expect(heard).toEqual(['done']);
});

it('lets a text take its time that was told anew after one that nobody wants any more', () => {
  say();
  const unwanted = told();
  const heard = say();
  // The engine has started, and begins with the first one that it was told.
  unwanted?.onStart?.();
  told()?.onStart?.();
  jest.advanceTimersByTime(60_000);
  expect(heard).toEqual([]);
});
