/** Lets the interface draw and answer touches between the steps of long work, which also goes on when nobody looks. */
export type NextTurn = () => Promise<void>;

/** Waits some time before another attempt; shorter when the app leaves the screen. */
export type Pause = (milliseconds: number) => Promise<void>;
