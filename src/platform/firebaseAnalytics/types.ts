/** Firebase Analytics, which is part of Android builds that have the publisher's `google-services.json`. */
export type FirebaseAnalytics = {
  /** Google gets nothing before, and remembers this on the device. Rejects where Firebase Analytics isn't part of the app. */
  switchOnCollection(): Promise<void>;
  switchOffCollection(): Promise<void>;
  /** Rejects like the first, and for values that aren't texts. */
  logScreenView(view: Readonly<Record<string, unknown>>): Promise<void>;
};
