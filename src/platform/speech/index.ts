import { maxSpeechInputLength, speak, stop } from 'expo-speech';
import { cutText } from './cutText';
import type { Speech, SpokenText } from './types';

/** Milliseconds after which a voice that hasn't begun counts as missing: Android doesn't say that it has none. */
const PATIENCE = 10_000;

let current: SpokenText | undefined;
let patience: ReturnType<typeof setTimeout> | undefined;

const silence = () => void stop().catch(() => {});

function fail(spoken: SpokenText, error: unknown): void {
  if (spoken !== current) return;
  current = undefined;
  silence();
  spoken.onError(error);
}

/** Engines refuse long texts, so those are said piece by piece. */
function say(spoken: SpokenText, pieces: string[]): void {
  const [piece = '', ...rest] = pieces;
  // One text may be told twice, and only the last time counts.
  clearTimeout(patience);
  patience = setTimeout(() => fail(spoken, new Error('no voice answers')), PATIENCE);
  speak(piece, {
    language: spoken.language,
    rate: spoken.rate,
    onStart: () => {
      clearTimeout(patience);
      if (spoken === current) return;
      // Android keeps what it was told while its engine was starting, also when that was stopped since.
      silence();
      if (current) say(current, cutText(current.text, maxSpeechInputLength));
    },
    onDone: () => {
      if (spoken !== current) return;
      if (rest.length > 0) return say(spoken, rest);
      current = undefined;
      spoken.onDone();
    },
    onError: (error) => fail(spoken, error),
  });
}

export const speech: Speech = {
  speak(spoken) {
    const interrupted = current;
    // First, because some engines call a stopped text done.
    current = spoken;
    if (interrupted) silence();
    say(spoken, cutText(spoken.text, maxSpeechInputLength));
  },
  stop() {
    current = undefined;
    silence();
  },
};
