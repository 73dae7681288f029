import type { Speech, SpokenText } from './types';

let current: SpokenText | undefined;

export const speech: Speech = {
  speak: (spoken) => {
    current = spoken;
  },
  stop: () => {
    current = undefined;
  },
};

/** What is being said; `onDone` brings it to its end. */
export const whatIsSaid = () => current;
