import { useEffect, useEffectEvent } from 'react';

/** Does what the last render asked for when the screen closes. */
export function useOnLeave(action: () => void): void {
  const leave = useEffectEvent(action);
  useEffect(() => () => leave(), []);
}
