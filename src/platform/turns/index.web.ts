import type { NextTurn, Pause } from './types';

export const nextTurn: NextTurn = () => new Promise((resolve) => setTimeout(resolve));

export const pause: Pause = (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds));
