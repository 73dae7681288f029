export type DeviceKind = 'phone' | 'tablet' | 'desktop' | 'other';

export type DeviceFacts = {
  /** As the owner or the browser calls it. */
  name: string;
  model: string;
  systemName: string;
  systemVersion: string;
  /** Android's API level; 0 in the browser. */
  apiLevel: number;
  /** Decided once at start; in the browser by the window's shorter side, a phone below 600. */
  kind: DeviceKind;
  /** The app window as it is now, in density-independent units. */
  window(): { width: number; height: number; pixelRatio: number };
  /** The web view's own user agent. */
  userAgent(): Promise<string>;
  /** A stable identifier of this installation's device, empty when there is none. */
  deviceId(): Promise<string>;
};
