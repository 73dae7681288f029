/*
 * Carries out one request with Node's http behind the callbacks of XMLHttpRequest. `open` and
 * `setRequestHeader` gather what `send` then uses; the answer fills the status, headers and text
 * before `onload` runs. Success, failure and the time limit all end in `end`, which lets the first
 * of them through, and `abort` shares its `isDone` flag.
 */
import { type ClientRequest, type IncomingMessage, request } from 'node:http';

/** React Native's, as XMLHttpRequest.js and NetworkingModule.kt have it: as much of it as the app uses. */
export class StandInXMLHttpRequest {
  onload = () => {};
  onerror = () => {};
  ontimeout = () => {};
  onabort = () => {};
  timeout = 0;
  status = 0;
  statusText: string | undefined;
  responseText = '';
  private method = 'GET';
  private url = '';
  private headers: Record<string, string> = {};
  private answer?: IncomingMessage;
  private call?: ClientRequest;
  private isDone = false;

  open(method: string, url: string) {
    if (!url) throw new Error('Cannot load an empty url');
    this.method = method;
    this.url = url;
  }

  setRequestHeader(name: string, value: string) {
    // Lower case makes a repeated header replace the earlier one, and lets `send` find
    // 'content-type' however it was written.
    this.headers[name.toLowerCase()] = value;
  }

  getAllResponseHeaders() {
    const headers = Object.entries(this.answer?.headers ?? {});
    return `${headers.map(([name, value]) => `${name}: ${value}`).join('\r\n')}\r\n`;
  }

  send(body?: string) {
    const end = (tell: () => void) => {
      // One failure may arrive twice, from the answer and from the call; the caller must hear of
      // one outcome.
      if (this.isDone) return;
      this.isDone = true;
      clearTimeout(timer);
      tell();
    };
    // The limit for the whole call is told like any other error, and never early, as Node's timers may be.
    const limit = Date.now() + this.timeout;
    const tellLate = () => {
      // If a timer of 50 milliseconds fires after 49, this looks again 1 millisecond later.
      if (Date.now() >= limit) end(this.onerror);
      else timer = setTimeout(tellLate, 1);
    };
    let timer = this.timeout ? setTimeout(tellLate, this.timeout) : undefined;
    // A body without a content type fails without a request; the delay lets `send` return before
    // `onerror` runs, as with any network error.
    if (body !== undefined && !this.headers['content-type']) return setImmediate(() => end(this.onerror));
    this.call = request(this.url, { method: this.method, headers: this.headers, agent: false }, (answer) => {
      this.answer = answer;
      this.status = answer.statusCode ?? 0;
      const pieces: Buffer[] = [];
      answer.on('data', (piece: Buffer) => pieces.push(piece));
      answer.on('error', () => end(this.onerror));
      answer.on('end', () => {
        // Decoded in one go, as a character of several bytes may be split between two pieces.
        this.responseText = Buffer.concat(pieces).toString();
        end(this.onload);
      });
    });
    this.call.on('error', () => end(this.onerror));
    this.call.end(body);
  }

  abort() {
    const isRunning = this.call !== undefined && !this.isDone;
    // Set before the call is destroyed, so the error that follows doesn't reach `onerror`. After
    // the end, or before `send`, `abort` tells nothing.
    this.isDone = true;
    this.call?.destroy();
    if (isRunning) this.onabort();
  }
}
