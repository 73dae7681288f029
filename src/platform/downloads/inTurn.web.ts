import { createQueue } from './createQueue';

/**
 * Browsers open six connections to a server. One stays free for the app's small requests, unless files that may wait take
 * it: of those, the browser sends none while another request is waiting.
 */
export const inTurn = createQueue(5, 1);
