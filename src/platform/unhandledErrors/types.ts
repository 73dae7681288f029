export type UnhandledErrors = {
  /**
   * Tells of errors that nobody has caught, those of promises included. On Android the app then goes on instead of
   * being ended.
   */
  onError(listener: (error: unknown) => void): () => void;
};
