export type SnowplowConfig = {
  namespace: string;
  /** The collector's address. */
  endpoint: string;
  /** "get" or "post", which is the rule. */
  method?: string;
  trackerConfig: { appId: string };
};

/** A screen that a reader has seen; `name` is required by the collector. */
export type ScreenView = Readonly<Record<string, unknown>>;

export type SnowplowTracker = {
  /** Sends at some later time, also after a restart, and tries again while the collector doesn't answer. */
  trackScreenView(view: ScreenView): void;
};

/**
 * Loads the Snowplow client and creates the tracker of a namespace. Answers nothing when the client gives none, and
 * rejects when it can't be loaded.
 */
export type CreateSnowplowTracker = (config: SnowplowConfig) => Promise<SnowplowTracker | undefined>;
