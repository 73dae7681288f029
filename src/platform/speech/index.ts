import { maxSpeechInputLength, speak, stop } from 'expo-speech';
import { cutText } from './cutText';
import type { Speech, SpokenText } from './types';

let current: SpokenText | undefined;

const silence = () => void stop().catch(() => {});

/** Engines refuse long texts, so those are said piece by piece. */
function say(spoken: SpokenText, pieces: string[]): void {
  const [piece = '', ...rest] = pieces;
  speak(piece, {
    language: spoken.language,
    rate: spoken.rate,
    onStart: () => {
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
    onError: (error) => {
      if (spoken === current) spoken.onError(error);
    },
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
