/**
 * Milliseconds that a start waits for news of what is stored on the device. Then it goes on with that, and the news is
 * put in place when it comes.
 */
export const PATIENCE = 1000;
