import type { Device, NativeSide } from './device';

type Work = (...args: unknown[]) => void;
const FRAME = 16;

class TextEncoder {
  get encoding() {
    return 'utf-8';
  }
  encode(text = '') {
    return new Uint8Array(Buffer.from(text));
  }
}

/** What React Native and Hermes add to JavaScript: timers, the log, a few functions of browsers. */
export function createLanguage(device: Device): NativeSide {
  /**
   * Android has all timers rest while no screen of the app is in front, and makes up for them when one is
   * (`JavaTimerManager.kt`).
   */
  const late = new Map<number, () => void>();
  device.wakes.add(() => {
    for (const [timer, work] of late) {
      late.delete(timer);
      work();
    }
  });
  /** None of them keeps the process: the test does that. */
  const start = (begin: typeof setTimeout | typeof setInterval, work: () => void, time: number) => {
    const timer: number = Number(begin(() => (device.isAsleep ? late.set(timer, work) : work()), time).unref());
    return timer;
  };
  const stop = (timer = 0) => {
    clearTimeout(timer);
    late.delete(timer);
  };
  return {
    globals: {
      setTimeout: (work: Work, time = 0, ...args: unknown[]) => start(setTimeout, () => work(...args), time),
      setInterval: (work: Work, time = 0, ...args: unknown[]) => start(setInterval, () => work(...args), time),
      requestAnimationFrame: (work: Work) => start(setTimeout, () => work(performance.now()), FRAME),
      clearTimeout: stop,
      clearInterval: stop,
      cancelAnimationFrame: stop,
      nativePerformanceNow: () => performance.now(),
      nativeLoggingHook: (text: string) => device.phone.log.push(text),
      TextEncoder,
      atob,
      btoa,
      RN$Bridgeless: true,
      HermesInternal: { hasPromise: () => true },
    },
    reactNative: {
      NativeMicrotasksCxx: { queueMicrotask },
      NativeIdleCallbacksCxx: {
        requestIdleCallback(work: Work) {
          setImmediate(() => work({ didTimeout: false, timeRemaining: () => FRAME }));
        },
      },
    },
  };
}
