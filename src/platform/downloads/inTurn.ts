import { createQueue } from './createQueue';

/**
 * Every download goes through here. Browsers and Android open five or six connections to a server: more downloads at
 * once would wait for one of these and count as stalled, and the app's small requests would wait behind them.
 */
export const inTurn = createQueue(5);
