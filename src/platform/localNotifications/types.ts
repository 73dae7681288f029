export type LocalNotification = {
  title: string;
  body: string;
  /** Address of a picture in the documents folder. */
  picture?: string;
  /** Id of the channel. */
  channel: string;
};

/** Notifications that the app itself shows; a tap opens it. */
export type LocalNotifications = {
  /** The group under which the system's settings list them: of high importance, with a sound, without vibration. */
  createChannel(channel: { id: string; name: string }): Promise<void>;
  /** Answers its id. Rejects while the reader has not allowed any. */
  show(notification: LocalNotification): Promise<string>;
};
