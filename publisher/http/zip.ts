/*
 * Wraps fflate's callback in a promise, which rejects when packing fails.
 */
import { type Zippable, zip } from 'fflate';

export const packed = (content: Zippable): Promise<Uint8Array> =>
  new Promise((resolve, reject) => {
    zip(content, { level: 6 }, (error, bytes) => (error ? reject(error) : resolve(bytes)));
  });
