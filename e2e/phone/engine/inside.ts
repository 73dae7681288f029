// Runs in the phone's JavaScript engine, before the app. What comes from outside was made with other classes than the app
// has: its `instanceof Array`, `Promise` or `Error` would fail. So all of it is copied on its way in.
import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';

installExpoGlobalPolyfill();
const { NativeModule, SharedObject } = globalThis.expo;

type Work = (...args: unknown[]) => unknown;
type Values = Record<string, unknown>;
type OuterClass = new (...args: unknown[]) => Values;

/** What the phone wants to hear of its app. */
export type Reports = {
  /** An exception that the app hasn't caught. */
  thrown: (error: unknown) => void;
  /** The app wants something of its native side that this phone doesn't have. */
  missing: (name: string) => void;
};

let reports: Reports;
let hasEnded = false;
/** The outer objects behind those that the app holds, and the app's classes for theirs. */
const behind = new WeakMap<object, Values>();
const classes = new Map<unknown, { prototype: object }>();

/** Names that JavaScript itself asks any object for, and constants, which may belong to the other platform. */
const isHarmless = (name: string) =>
  ['then', 'toJSON', '$$typeof', '__esModule', 'prototype', 'constructor'].includes(name) || /^[A-Z_]+$/.test(name);

/** Tells when the app asks an object for something unknown. */
function watch<Watched extends object>(object: Watched, name: string): Watched {
  return new Proxy(object, {
    get(target, key, self) {
      if (typeof key === 'string' && !(key in target) && !isHarmless(key)) reports.missing(`${name}.${key}`);
      return Reflect.get(target, key, self);
    },
  });
}

/** Calls the app from outside. */
function enter(work: Work, args: unknown[]): unknown {
  if (hasEnded) return undefined;
  try {
    return work(...args.map(bringIn));
  } catch (error) {
    reports.thrown(error);
    return undefined;
  }
}

/** What the outside gets of the app: a function that it may call at any time, the object behind one of the app's. */
function handOut(value: unknown): unknown {
  if (typeof value === 'function') return (...args: unknown[]) => enter(value as Work, args);
  return (typeof value === 'object' && value !== null && behind.get(value)) || value;
}

function bringInWork(work: Work): Work {
  return function (this: unknown, ...args) {
    try {
      return bringIn(work.apply(handOut(this), args.map(handOut)));
    } catch (error) {
      throw bringIn(error);
    }
  };
}

const accessTo = (name: string): PropertyDescriptor => ({
  get(this: object) {
    return bringIn(behind.get(this)?.[name]);
  },
  set(this: object, value: unknown) {
    const outer = behind.get(this);
    if (outer) outer[name] = handOut(value);
  },
  configurable: true,
});

/** Puts an outer object behind one of the app's, which passes on its events. */
function join<Own extends object>(own: Own, outer: Values): Own {
  behind.set(own, outer);
  outer.emit = handOut((...event: unknown[]) => (own as unknown as { emit: Work }).emit(...event));
  return own;
}

function bringInClass(Outer: OuterClass) {
  const Own = class extends SharedObject {
    constructor(...args: unknown[]) {
      super();
      // biome-ignore lint/correctness/noConstructorReturn: the app must not get past the watch
      return join(watch(this, Outer.name), new Outer(...args.map(handOut)));
    }
  };
  for (let from = Outer.prototype; from; from = Object.getPrototypeOf(from)) {
    for (const [name, { value }] of Object.entries(Object.getOwnPropertyDescriptors(from))) {
      if (name in Own.prototype) continue;
      const property = typeof value === 'function' ? { value: bringInWork(value), writable: true } : accessTo(name);
      Object.defineProperty(Own.prototype, name, property);
    }
  }
  classes.set(Outer, Own);
  return Own;
}

const isClass = (value: object) => Object.getOwnPropertyDescriptor(value, 'prototype')?.writable === false;

const isPlain = (value: object) => {
  const from = Object.getPrototypeOf(value);
  return from === null || Object.getPrototypeOf(from) === null;
};

const isOuter = (value: unknown): value is object =>
  value !== null && (typeof value === 'object' || typeof value === 'function') && !(value instanceof Object);

/** Makes a value of the outside one of the app's own. Other things than data are passed as they are, to be handed back. */
export function bringIn(value: unknown): unknown {
  if (!isOuter(value)) return value;
  if (typeof value === 'function')
    return isClass(value) ? bringInClass(value as OuterClass) : bringInWork(value as Work);
  const Own = classes.get(value.constructor);
  if (Own) return join(watch(Object.create(Own.prototype), value.constructor.name), value as Values);
  switch (Object.prototype.toString.call(value)) {
    case '[object Promise]':
      return new Promise((resolve, reject) => {
        (value as Promise<unknown>).then(handOut(resolve) as Work, handOut(reject) as Work);
      });
    case '[object Error]': {
      const { message, code } = value as Error & { code?: string };
      return Object.assign(new Error(message), { code });
    }
    case '[object Uint8Array]':
      return new Uint8Array(value as Uint8Array);
    case '[object Array]':
      return Array.from(value as unknown[], bringIn);
    default:
      if (!isPlain(value)) return value;
      return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, bringIn(part)]));
  }
}

type Modules = Record<string, Values | null>;

/** Native modules under their names; null stands for one that this build of the app lacks. */
function bringInModules(modules: Modules, kind: string, make: (members: object, name: string) => object) {
  const own = Object.entries(modules).map(([name, members]) => [
    name,
    members && watch(make(bringIn(members) as object, name), name),
  ]);
  return watch(Object.fromEntries(own), kind);
}

/** All that the native side gives to the app. */
export type NativeWorld = {
  reports: Reports;
  /** Milliseconds by which the phone's clock is ahead of the computer's. */
  clockAhead: number;
  /** What the native side adds to the language. */
  globals: Values;
  reactNative: Modules;
  expo: Modules;
  /** Beside the modules of Expo. */
  expoGlobals: Values;
};

function setClock(ahead: number): void {
  const { now } = Date;
  Date.now = () => now() + ahead;
  globalThis.Date = new Proxy(Date, {
    construct: (Real, args, self) => Reflect.construct(Real, args.length > 0 ? args : [Date.now()], self),
  });
}

export function setUp(world: NativeWorld): void {
  reports = world.reports;
  setClock(world.clockAhead);
  for (const [name, value] of Object.entries(world.globals)) {
    const own = bringIn(value);
    const watched = typeof own === 'object' && own !== null ? watch(own, name) : own;
    Object.defineProperty(globalThis, name, { value: watched, writable: true, configurable: true });
  }
  const nativeModuleProxy = bringInModules(world.reactNative, 'NativeModules', (members) => members);
  const modules = bringInModules(world.expo, 'expo.modules', (members, __expo_module_name__) =>
    Object.assign(new NativeModule(), { __expo_module_name__ }, members),
  );
  const register = (name: string, load: () => Record<string, Work>) => callable.set(name, load);
  Object.assign(globalThis, { nativeModuleProxy, RN$registerCallableModule: register });
  Object.assign(globalThis.expo, bringIn(world.expoGlobals), { modules });
}

/** The app keeps errors that it survives to itself. They are heard of here. */
export function watchErrors(): void {
  const { ErrorUtils } = globalThis as unknown as { ErrorUtils: Record<string, Work> };
  for (const name of ['reportError', 'reportFatalError']) {
    const report = ErrorUtils[name];
    ErrorUtils[name] = (error) => {
      reports.thrown(error);
      return report?.(error);
    };
  }
}

const callable = new Map<string, () => Record<string, Work>>();

/** Calls what React Native's side of the app has registered for it. */
export function call(module: string, method: string, ...args: unknown[]): void {
  const load = callable.get(module);
  if (load) enter((...own) => load()[method]?.(...own), args);
}

/** Takes away what the app has drawn under this number (`AppRegistryBinding.cpp`). */
export function stopSurface(surface: number): void {
  const { RN$stopSurface: stop } = globalThis as unknown as Record<string, Work>;
  enter(() => stop?.(surface), []);
}

/** Sends the listeners of a module of Expo's an event. */
export function emit(module: string, event: string, data: unknown): void {
  enter(() => globalThis.expo.modules[module]?.emit(event, bringIn(data)), []);
}

/** From now on nothing reaches the app any more. */
export function end(): void {
  hasEnded = true;
}
