import { appStateEvents } from '../appState';
import type { NextTurn, Pause } from './types';

// A timer would wait for the next frame, and rest while the screen is dark or another app is in front.
export const nextTurn: NextTurn = () => new Promise((resolve) => requestIdleCallback(() => resolve()));

export const pause: Pause = async (milliseconds) => {
  if (appStateEvents.current() !== 'active') return nextTurn();
  let stopListening = () => {};
  await new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds);
    stopListening = appStateEvents.onChange(() => resolve());
  });
  stopListening();
};
