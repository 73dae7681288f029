import type { Listeners } from '@/platform/listeners';
import type { NativeWorld } from '../engine/engine';
import type { Phone } from '../phone';
import type { Screen } from '../screen/screen';
import type { WebViews } from '../screen/webViews';

/** What the stand-ins for the native side share while an app runs. */
export type Device = {
  /** It outlives the app. */
  phone: Phone;
  screen: Screen;
  webViews: WebViews;
  /** The link that has opened the app's activity. */
  link: string | null;
  /** No screen of the app is in front. */
  isAsleep: boolean;
  /** Told when one comes to the front. */
  wakes: Listeners<void>;
  /** The address of what is playing. */
  sound?: string;
  /** Numbers of the tasks that the app has done without a screen. */
  finishedTasks: number[];
  /** Sends the app an event of React Native's: `emit('url', { url })`. */
  emit(event: string, ...data: unknown[]): void;
  /** Sends the listeners of a module of Expo's an event. */
  emitTo(module: string, event: string, data: unknown): void;
};

/** The stand-ins for one facility, under the names that the app asks for. null stands for what this build lacks. */
export type NativeSide = Partial<Pick<NativeWorld, 'globals' | 'reactNative' | 'expo' | 'expoGlobals'>>;
