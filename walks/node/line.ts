import type { Fault } from '../../publisher/desk/faults';
import type { Connection } from '../app';
import type { Haste } from '../haste';
import type { Clock } from './clock';

export type World = {
  connection: Connection;
  /** The phone has no room for files. */
  isFull: boolean;
  /** Of the newspaper's servers. */
  fault?: Fault;
  haste: Haste;
};

/** Milliseconds that an answer takes. It depends on the path alone, so that a walk takes the same course each time. */
const travelTime = (path: string) => 20 + ([...path].reduce((sum, sign) => sum + sign.charCodeAt(0), 0) % 60);

const lost = () => new TypeError('fetch failed');

/** What the app reads of an answer. Node's own would take a while of real time to give its body. */
function createAnswer({ status, statusText, headers }: Response, body: ArrayBuffer, cutAfter = body.byteLength) {
  const isCut = cutAfter < body.byteLength;
  const pieces = cutAfter > 0 ? [new Uint8Array(body, 0, Math.min(cutAfter, body.byteLength))] : [];
  const whole = async () => {
    if (isCut) throw lost();
    return new TextDecoder().decode(body);
  };
  const read = async () => {
    if (isCut && pieces.length === 0) throw lost();
    return { value: pieces.shift() };
  };
  return {
    status,
    statusText,
    headers,
    text: whole,
    json: async () => JSON.parse(await whole()),
    body: { getReader: () => ({ read }), cancel: async () => {} },
  };
}
type Answer = ReturnType<typeof createAnswer>;

async function ask(address: string, { method, headers, body }: RequestInit, cutAfter?: number): Promise<Answer> {
  // Node doesn't know that names below "localhost" are this computer. Every version of the app has the same configuration.
  const place = address.replace('tidegram.localhost', '127.0.0.1').replace(/\/config\/\d+_0\//, '/config/');
  const answer = await fetch(place, { method, headers, body });
  return createAnswer(answer, await answer.arrayBuffer(), cutAfter);
}

/** The line between the app and the newspaper. Answers arrive by the time of the walk. */
export function createLine(clock: Clock, world: World, log: (line: string) => void) {
  const { setTimeout, clearTimeout } = clock.globals;
  /** Answers that are due, and still have to come out of the server. */
  const due: Promise<void>[] = [];
  const onTheirWay = new Set<() => void>();

  function noteRequest(request: string): void {
    log(`asks: ${request}`);
    world.haste.note(request, clock.now());
  }

  function send(address: string, request: RequestInit = {}): Promise<Answer> {
    const { fault } = world;
    const isOnline = world.connection !== 'none';
    const { pathname } = new URL(address);
    noteRequest(`${request.method ?? 'GET'} ${pathname}`);
    const { status, stall, cutAfter, delay = 0 } = fault && new RegExp(fault.path).test(pathname) ? fault : {};

    return new Promise((resolve, reject) => {
      const fail = (error: Error) => {
        clearTimeout(timer);
        onTheirWay.delete(breakOff);
        reject(error);
      };
      const breakOff = () => fail(lost());
      request.signal?.addEventListener('abort', () => fail(new DOMException('It was aborted.', 'AbortError')));
      onTheirWay.add(breakOff);

      const isAnswered = isOnline && !status && !stall;
      const answer = isAnswered ? ask(address, request, cutAfter) : undefined;
      // The walk may end, or the network, before anybody looks at it.
      answer?.catch(() => {});
      const arrive = () => {
        if (!isOnline) return breakOff();
        if (stall) return;
        onTheirWay.delete(breakOff);
        if (answer) due.push(answer.then(resolve, reject));
        else resolve(createAnswer(new Response(null, { status }), new ArrayBuffer(0)));
      };
      const timer = setTimeout(arrive, travelTime(pathname) + delay);
    });
  }

  return {
    send,
    /** Whatever is on its way is lost. */
    cut(): void {
      for (const breakOff of [...onTheirWay]) breakOff();
    },
    isBusy: () => due.length > 0,
    rest: () => Promise.all(due.splice(0)),
  };
}
