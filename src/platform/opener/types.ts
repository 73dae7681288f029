/** Hands addresses to the system, which opens them outside the app. */
export type Opener = {
  /** Whether some app takes addresses of this kind. Browsers don't tell and answer yes. */
  canOpen(address: string): Promise<boolean>;
  /** Rejects when nobody takes it. */
  open(address: string): Promise<void>;
  /** The app's own page in the system's settings. Rejects in the browser, which has none. */
  openAppSettings(): Promise<void>;
};
