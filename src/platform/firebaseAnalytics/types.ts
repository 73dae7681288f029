/** Firebase Analytics, which is part of Android builds that have the publisher's `google-services.json`. */
export type FirebaseAnalytics = {
  /** Rejects where Firebase Analytics isn't part of the app. */
  switchOnCollection(): Promise<void>;
  /** Rejects like it, and for values that aren't texts. */
  logScreenView(view: Readonly<Record<string, unknown>>): Promise<void>;
};
