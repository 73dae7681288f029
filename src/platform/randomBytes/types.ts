/** Random bytes that are good enough for keys. */
export type RandomBytes = (count: number) => Uint8Array;
