/*
 * Tests thrown pages with animation frames that are run by hand. Requested frames collect in
 * `frames`, and `countFrames` runs them until no new one is requested.
 */
import { createMotion } from './motion.dom';

let frames: ((now: number) => void)[] = [];
beforeEach(() => {
  frames = [];
  // Animations begin at time 0, so the first frame, at 16, has 16 ms to cover.
  jest.spyOn(performance, 'now').mockReturnValue(0);
  Object.assign(globalThis, {
    requestAnimationFrame: (frame: (now: number) => void) => frames.push(frame),
    cancelAnimationFrame: () => {
      frames = [];
    },
  });
});
afterEach(() => jest.restoreAllMocks());

/** Lets the pages move until they stand still by themselves, 16 ms a picture. */
function countFrames(): number {
  let count = 0;
  for (let frame = frames.shift(); frame; frame = frames.shift()) frame(++count * 16);
  return count;
}

it('ends a throw where the pages end, and goes on along their edge', () => {
  const hold = (at: { zoom: number; x: number; y: number }) => ({
    ...at,
    x: Math.max(-40, at.x),
    y: Math.min(0, at.y),
  });
  const motion = createMotion(hold, () => {});
  motion.jump({ zoom: 2, x: 0, y: 0 });
  motion.throwAt({ x: -2, y: 2 });
  // Frame one moves x to -32 and stops y at 0. Frame two wants about -62, is held at -40, and no
  // speed is left.
  expect(countFrames()).toBeLessThan(5);
  expect(motion.position()).toEqual({ zoom: 2, x: -40, y: 0 });

  motion.throwAt({ x: -2, y: -2 });
  // Now x stands at its edge while y goes on for about 72 frames, to roughly -510.
  expect(countFrames()).toBeGreaterThan(20);
  expect(motion.position().y).toBeLessThan(-300);
});
