import { type EffectCallback, useDebugValue, useEffect } from 'react';

/**
 * Runs after the first render and whenever an input has changed since, in the order in which reactions are declared. It
 * sees the values of the latest render, also those that are no inputs. May return its clean-up. The name tells readers
 * of the code, and the developer tools, what it does.
 */
export function useReaction(name: string, inputs: readonly unknown[], react: EffectCallback): void {
  useDebugValue(name);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides what it reacts to
  useEffect(react, inputs);
}
