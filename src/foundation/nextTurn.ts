/** Lets the interface draw and answer touches between the steps of long work. */
export const nextTurn = () => new Promise<void>((resolve) => setTimeout(resolve));

const LONG_TEXT = 200_000;

/** The same between two steps of work on one text, where that takes long enough to be felt. */
export async function nextTurnIfLong(text: string): Promise<void> {
  if (text.length > LONG_TEXT) await nextTurn();
}
