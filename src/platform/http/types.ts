export type HttpRequest = {
  url: string;
  method?: 'GET' | 'HEAD' | 'POST' | 'PUT' | 'DELETE';
  headers?: Record<string, string>;
  body?: string;
  /** Milliseconds for each attempt; none by default. */
  timeout?: number;
  /** Further attempts after a network error, a time-out or a status from 500 on; 0 by default. */
  retries?: number;
  signal?: AbortSignal;
  /** Lets other requests go first where connections are few. */
  mayWait?: boolean;
};

export type HttpResponse = {
  status: number;
  statusText: string;
  /** Names in lower case. */
  headers: Record<string, string>;
  text: string;
};

/**
 * Answers with every status below 400 and rejects with an `HttpError` otherwise. The error holds status and message
 * only, never headers or body of the request, so that it can be logged.
 */
export type SendHttpRequest = (request: HttpRequest) => Promise<HttpResponse>;
