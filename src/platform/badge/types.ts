/** The number on the app's icon. */
export type Badge = {
  /** What was last set, on Android also by an earlier run. */
  count(): Promise<number>;
  /** 0 takes the number away, and on Android the app's notifications with it. Rejects where icons carry no numbers. */
  set(count: number): Promise<void>;
};
