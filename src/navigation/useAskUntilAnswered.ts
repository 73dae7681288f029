import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { askUntilAnswered } from '@/foundation/retryPause';
import { useReaction } from '@/ui/useReaction';

/**
 * Asks for something that a screen is made of, with each change of an input. While that fails it is asked for again,
 * with growing pauses and for as long as the screen is on show. `ask` tells whether there was an answer.
 */
export function useAskUntilAnswered(
  name: string,
  inputs: readonly unknown[],
  ask: (isOver: () => boolean) => Promise<boolean>,
): void {
  const [hasFailed, setHasFailed] = useState(false);
  const isResting = !useIsFocused() && hasFailed;

  useReaction(name, [...inputs, isResting], () => {
    if (isResting) return undefined;
    return askUntilAnswered(async (isOver) => {
      const isAnswered = await ask(isOver);
      if (!isOver()) setHasFailed(!isAnswered);
      return isAnswered;
    });
  });
}
