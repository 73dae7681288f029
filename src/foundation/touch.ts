/** A finger that was lifted often comes back at once, as between two swipes. */
const REST = 700;
/** The system doesn't tell the end of every touch. */
const LONGEST = 15_000;

let timer: ReturnType<typeof setTimeout> | undefined;
let waiting: (() => void)[] = [];

function letGo(): void {
  timer = undefined;
  const resumed = waiting;
  waiting = [];
  for (const resume of resumed) resume();
}

/** To be told whenever a finger comes to the screen or leaves it. */
export function noteTouch(isDown: boolean): void {
  clearTimeout(timer);
  timer = setTimeout(letGo, isDown ? LONGEST : REST);
}

/** Resolves as soon as something may move on the screen without slipping away under the reader's finger. */
export const handsOff = (): Promise<void> =>
  timer === undefined ? Promise.resolve() : new Promise((resolve) => waiting.push(resolve));
