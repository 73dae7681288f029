export type Links = {
  /** The address that the app was opened with; null after a plain start, or a reload by the app itself. */
  initial(): Promise<string | null>;
  /** Links that arrive while the app runs: from the system, or from a tab or frame that isn't the active one. */
  onLink(listener: (url: string) => void): () => void;
  /** For such a tab or frame: gives a link to the running app, and answers whether it was taken. */
  handOver(url: string): Promise<boolean>;
};
