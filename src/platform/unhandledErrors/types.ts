export type UnhandledError = {
  error: unknown;
  /** Of a promise, which may have failed in the background; otherwise something the reader did came to nothing. */
  isRejection: boolean;
};

export type UnhandledErrors = {
  /** Tells of errors that nobody has caught. On Android the app then goes on instead of being ended. */
  onError(listener: (event: UnhandledError) => void): () => void;
};
