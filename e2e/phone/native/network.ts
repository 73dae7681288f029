/*
 * Lets the app reach servers in two ways: React Native's module answers a request by events, and
 * Expo's fetch fills a response object. Both send through ask, which fails when the phone has no
 * network. The state of the network is read from device.phone whenever it is needed, and the app
 * is told of it each time a screen comes to the front.
 */
import { ask } from './ask';
import type { Device, NativeSide } from './device';

type Pair = [name: string, value: string];
type Body = { string?: string };
type Rest = [type: string, isIncremental: boolean, timeout: number];

/** React Native's requests, as `NetworkingModule.kt` answers them. */
function createNetworking(device: Device) {
  // Requests under way by React Native's id, for abortRequest.
  const running = new Map<number, AbortController>();
  async function answer(id: number, url: string, options: RequestInit, timeout: number): Promise<void> {
    // 0 stands for no limit; a signal made with 0 would abort the request almost at once.
    const timer = timeout > 0 ? AbortSignal.timeout(timeout) : undefined;
    const controller = new AbortController();
    running.set(id, controller);
    // Either signal ends the request, but they stay apart because the catch below has to know
    // which one it was.
    const signal = timer ? AbortSignal.any([controller.signal, timer]) : controller.signal;
    try {
      const response = await ask(device, url, { ...options, signal });
      // The order counts: status and headers, then the text in one piece, then the end. An empty
      // body sends no data event.
      device.emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url]);
      const text = await response.text();
      if (text) device.emit('didReceiveNetworkData', [id, text]);
      device.emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      // The app hears nothing more of a request that it has aborted itself. After a timeout,
      // request 7 ends with [7, error, true], after any other failure with [7, error].
      if (!controller.signal.aborted) {
        device.emit('didCompleteNetworkResponse', [id, String(error), ...(timer?.aborted ? [true] : [])]);
      }
    } finally {
      running.delete(id);
    }
  }
  return {
    addListener() {},
    removeListeners() {},
    sendRequest(method: string, url: string, id: number, headers: Pair[], body: Body, ...rest: Rest) {
      // isIncremental is passed over, since the text comes whole in any case.
      const [type, , timeout] = rest;
      if (type !== 'text') throw new Error(`The stand-in phone answers with texts only, not with ${type}`);
      void answer(id, url, { method, headers: new Headers(headers), body: body.string }, timeout);
    },
    abortRequest: (id: number) => running.get(id)?.abort(),
  };
}

/** Expo's `fetch`: a request fills the response that the app has made for it. */
class NativeResponse {
  /**
   * Missing until start has an answer; until then the getters give -1, an empty text, false or an
   * empty list.
   */
  answer?: Response;
  get status() {
    return this.answer?.status ?? -1;
  }
  get statusText() {
    return this.answer?.statusText ?? '';
  }
  get url() {
    return this.answer?.url ?? '';
  }
  get redirected() {
    return this.answer?.redirected ?? false;
  }
  get _rawHeaders() {
    return [...(this.answer?.headers ?? [])];
  }
  /**
   * Nothing is streamed: this waits for the whole body and returns it as one array. It uses the
   * body up, as text() does, so a response can serve only one of the two.
   */
  async startStreaming() {
    return new Uint8Array((await this.answer?.arrayBuffer()) ?? []);
  }
  async text() {
    return this.answer?.text();
  }
}

const createRequestClass = (device: Device) =>
  class NativeRequest {
    private controller = new AbortController();
    constructor(private readonly response: NativeResponse) {}
    async start(url: string, { method, headers }: { method: string; headers: Pair[] }, body?: Uint8Array<ArrayBuffer>) {
      const { signal } = this.controller;
      // This is done when the headers are there. The body is read later, and cancel can still
      // break that off, as the signal covers both.
      this.response.answer = await ask(device, url, { method, headers: new Headers(headers), body, signal });
    }
    cancel() {
      this.controller.abort();
    }
  };

export function createNetwork(device: Device): NativeSide {
  const state = () => {
    const { network: type } = device.phone;
    const isConnected = type !== 'none';
    return { type, isConnected, isInternetReachable: isConnected, details: null };
  };
  // A network that changed while the app was asleep becomes known to it here.
  device.wakes.add(() => device.emit('netInfo.networkStatusDidChange', state()));
  return {
    reactNative: {
      Networking: createNetworking(device),
      // Answers are asked for as texts, so nothing becomes a blob.
      BlobModule: null,
      FileReaderModule: {},
      RNCNetInfo: {
        addListener() {},
        removeListeners() {},
        configure: undefined,
        getCurrentState: async () => state(),
      },
    },
    expo: { ExpoFetchModule: { NativeRequest: createRequestClass(device), NativeResponse } },
  };
}
