/** A storage that fails once is often well again at the next moment. */
const PAUSES = [50, 200, 800];

/** Reads anew after each failure, and rejects with the last one. */
export async function readAgain<Value>(read: () => Promise<Value>): Promise<Value> {
  for (const pause of PAUSES) {
    try {
      return await read();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return read();
}
