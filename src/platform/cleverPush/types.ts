export type CleverPushEvent = 'opened' | 'received' | 'subscribed';
export type CleverPushTopic = { id: string; name: string };

/** The push service of that name. Calls throw or reject in builds without it. */
export type CleverPush = {
  /** Starts the client for a channel and subscribes the device to it. */
  start(channel: { id: string; language: string; country: string }): void;
  /** One listener for each event: a new one takes the place of the last. */
  setListener(event: CleverPushEvent, listener: ((notification: unknown) => void) | undefined): void;
  /** Those that the channel offers. */
  listTopics(): Promise<CleverPushTopic[]>;
  addTopic(id: string): void;
  removeTopic(id: string): void;
};
