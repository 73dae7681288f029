import type { Point } from '../pageDrawing/geometry';
import { WHOLE, type Zoom } from './zoom';

const GLIDE_TIME = 220;
/** What is left of the speed after a millisecond. */
const FRICTION = 0.996;
const SLOWEST = 0.02;

/** Where the pages are, and the moves they make by themselves. `limit` gives the nearest allowed position. */
export function createMotion(limit: (wanted: Zoom) => Zoom, show: (position: Zoom) => void) {
  let position = WHOLE;
  let running = 0;

  function moveTo(wanted: Zoom) {
    position = limit(wanted);
    show(position);
  }

  function stop() {
    cancelAnimationFrame(running);
    running = 0;
  }

  /** Calls `step` for each picture of the screen until it returns false. */
  function animate(step: (passed: number, sinceLast: number) => boolean) {
    stop();
    const begin = performance.now();
    let last = begin;
    const frame = (now: number) => {
      const goesOn = step(Math.max(0, now - begin), Math.max(0, now - last));
      last = now;
      running = goesOn ? requestAnimationFrame(frame) : 0;
    };
    running = requestAnimationFrame(frame);
  }

  return {
    position: () => position,
    stop,
    jump(wanted: Zoom) {
      stop();
      moveTo(wanted);
    },
    glide(wanted: Zoom) {
      const from = position;
      const to = limit(wanted);
      const time = matchMedia('(prefers-reduced-motion: reduce)').matches ? 1 : GLIDE_TIME;
      animate((passed) => {
        const way = 1 - (1 - Math.min(1, passed / time)) ** 3;
        const between = (a: number, b: number) => a + (b - a) * way;
        moveTo({ zoom: between(from.zoom, to.zoom), x: between(from.x, to.x), y: between(from.y, to.y) });
        return way < 1;
      });
    },
    throwAt(speed: Point) {
      let { x, y } = speed;
      animate((_, time) => {
        const wanted = { ...position, x: position.x + x * time, y: position.y + y * time };
        moveTo(wanted);
        // At an edge the pages stand still, whatever speed is left.
        x = position.x === wanted.x ? x * FRICTION ** time : 0;
        y = position.y === wanted.y ? y * FRICTION ** time : 0;
        return Math.hypot(x, y) > SLOWEST;
      });
    },
  };
}
