export type PushMessage = {
  title?: string;
  body?: string;
  /** What the sender added for the app. */
  data: Readonly<Record<string, string | undefined>>;
};

/** The messages that a publisher sends to the app. Where the build or the browser has no such service, calls reject. */
export type PushService = {
  /** Names this device to whoever sends messages. */
  getToken(): Promise<string>;
  subscribe(topic: string): Promise<void>;
  unsubscribe(topic: string): Promise<void>;

  /** A message came while the app was in front. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** The reader tapped a message while the app was running. */
  onTapped(listener: (message: PushMessage) => void): () => void;
  /** The tapped message that has started the app. */
  getLaunchMessage(): Promise<PushMessage | undefined>;

  /**
   * Names who takes the messages that come while the app isn't in front. On Android it is called for the closed app too,
   * without any screen, so it has to be set while the script loads; the process may end as soon as the promise settles.
   * A closed browser page gets none.
   */
  setBackgroundReceiver(receive: (message: PushMessage) => Promise<void>): void;
  /** Has the system bring messages to the background receiver from now on, also after a restart. */
  enable(): Promise<void>;
  isEnabled(): Promise<boolean>;
};
