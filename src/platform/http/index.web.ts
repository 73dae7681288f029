import { fetchAnswer } from './fetchAnswer';
import { withRetries } from './withRetries';

export const sendHttpRequest = withRetries(fetchAnswer);
