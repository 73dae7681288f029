import { createQueue } from '../downloads/createQueue';
import { fetchAnswer } from './fetchAnswer';
import type { HttpRequest } from './types';
import { withRetries } from './withRetries';

/** The browser sends six at a time, and the page stands still while it takes a hundred. */
const inTurn = createQueue(4);

export const sendHttpRequest = withRetries((request: HttpRequest) =>
  request.mayWait ? inTurn(() => fetchAnswer(request), { signal: request.signal }) : fetchAnswer(request),
);
