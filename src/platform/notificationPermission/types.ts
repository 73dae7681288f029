/** Whether the app may show notifications. Both reject when the system can't say. */
export type NotificationPermission = {
  isGranted(): Promise<boolean>;
  /**
   * Opens the system's dialog, unless the reader has answered it for good or refused it in this run. Answers whether it is
   * granted now.
   */
  request(): Promise<boolean>;
};
