import { useDeferredValue } from 'react';

/** False until the first render is on the screen. What may come a moment later doesn't hold that one up. */
export const useIsDrawn = (): boolean => useDeferredValue(true, false);
