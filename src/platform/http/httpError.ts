export type HttpFailure = 'status' | 'network' | 'timeout' | 'aborted';

export class HttpError extends Error {
  override name = 'HttpError';

  constructor(
    readonly reason: HttpFailure,
    message: string,
    /** The last answer's status, 0 without an answer. */
    readonly status = 0,
    /** The answer's body: some servers explain a refusal there. */
    readonly body = '',
    /** The server's own words for the status. */
    readonly statusText = '',
  ) {
    super(message);
  }
}
