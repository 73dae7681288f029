/** Milliseconds after which a frame counts as missing. */
const MISSING = 50;

/**
 * Android may give a web view beside the screen no frames, and the PDF renderer waits for one after each piece of its
 * work: so what waits for a frame goes on without it after a moment, and the next page is drawn before it is swiped in.
 */
export function keepFramesComing(): void {
  const request = window.requestAnimationFrame.bind(window);
  const cancel = window.cancelAnimationFrame.bind(window);
  const timers = new Map<number, ReturnType<typeof setTimeout>>();
  const end = (frame: number) => {
    cancel(frame);
    clearTimeout(timers.get(frame));
    timers.delete(frame);
  };
  window.requestAnimationFrame = (work) => {
    const run = (time: number) => {
      end(frame);
      work(time);
    };
    const frame = request(run);
    timers.set(
      frame,
      setTimeout(() => run(performance.now()), MISSING),
    );
    return frame;
  };
  window.cancelAnimationFrame = (frame?: number | null) => {
    if (frame) end(frame);
  };
}
