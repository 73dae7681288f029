import { useRef } from 'react';
import type { UsePull } from './usePullTypes';

/** The system tells where a drag begins and ends. One in which nothing moved was a pull. */
export const usePull: UsePull = (_isHorizontal, onPull) => {
  const hasMoved = useRef(false);
  return {
    touches: {},
    begin: () => {
      hasMoved.current = false;
    },
    move: () => {
      hasMoved.current = true;
    },
    end: () => {
      if (!hasMoved.current) onPull();
    },
  };
};
