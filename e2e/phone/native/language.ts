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
   * Android has all timers rest while no screen of the app is in front (`JavaTimerManager.kt`). Here none of them keeps the
   * process: the test does that.
   */
  const start = (timer: () => NodeJS.Timeout) => (device.isAsleep ? 0 : Number(timer().unref()));
  return {
    globals: {
      setTimeout: (work: Work, time = 0, ...args: unknown[]) => start(() => setTimeout(work, time, ...args)),
      setInterval: (work: Work, time = 0, ...args: unknown[]) => start(() => setInterval(work, time, ...args)),
      requestAnimationFrame: (work: Work) => start(() => setTimeout(() => work(performance.now()), FRAME)),
      clearTimeout: (timer?: number) => clearTimeout(timer),
      clearInterval: (timer?: number) => clearInterval(timer),
      cancelAnimationFrame: (timer?: number) => clearTimeout(timer),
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
