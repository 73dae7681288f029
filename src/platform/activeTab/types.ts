export type ActiveTabOptions = {
  /** True takes the app over from the tab it runs in; otherwise that tab keeps it. */
  takeOver: boolean;
  /**
   * Another tab has taken over. This one has to stop writing at once: reload the page, which also frees the database,
   * and let it claim again.
   */
  onLost: () => void;
};

/**
 * Only one tab may run the app, since two would write over each other's files and settings. Answers whether it is this
 * one; it then stays so until it closes or is taken over. On a device it always is.
 */
export type ClaimActiveTab = (options: ActiveTabOptions) => Promise<boolean>;
