/*
 * Checks `sendHttpRequest` against the fault server: what it sends and returns, when it repeats a
 * request, and which reason it gives for a failure. Expected failures go through `failure`, which
 * turns the error into a list that `same` can compare.
 */
import { sendHttpRequest } from '@/platform/http';
import { HttpError } from '../http/httpError';
import { same } from './expectations';

/**
 * A success or a foreign error becomes a 'no HttpError' string, which equals none of the expected
 * lists.
 */
const failure = async (request: Parameters<typeof sendHttpRequest>[0]) => {
  const error = await sendHttpRequest(request).catch((reason) => reason);
  return error instanceof HttpError ? [error.reason, error.status, error.body] : `no HttpError: ${error}`;
};

export const httpContract = {
  'sends and receives': async (server: string) => {
    const headers = { 'X-Own': 'mine', 'Content-Type': 'application/x-www-form-urlencoded' };
    const answer = await sendHttpRequest({ url: `${server}echo`, method: 'POST', headers, body: 'a=ä' });
    same([answer.status, JSON.parse(answer.text)], [200, { method: 'POST', own: 'mine', body: 'a=ä' }]);
    const head = await sendHttpRequest({ url: `${server}good`, method: 'HEAD' });
    same([head.headers['last-modified'], head.text], ['today', '']);
  },

  'repeats what may get better': async (server: string) => {
    // The server answers 503, 503 and then 200 with its count, so two retries make three requests
    // and the text '3'. The count lives as long as the server's module: a second run against it
    // would get '4'.
    same((await sendHttpRequest({ url: `${server}flaky/1`, retries: 2 })).text, '3');
    // One retry makes two requests, and the error carries the body of the last one.
    same(await failure({ url: `${server}flaky/2`, retries: 1 }), ['status', 503, '2']);
    same(await failure({ url: `${server}missing`, retries: 60 }), ['status', 404, 'not here']);
  },

  'tells failures apart': async (server: string) => {
    same(await failure({ url: `${server}silent`, timeout: 50, retries: 1 }), ['timeout', 0, '']);
    same(await failure({ url: `${server}stalled`, timeout: 50 }), ['timeout', 0, '']);
    same(await failure({ url: `${server}torn` }), ['network', 0, '']);
    // This path would answer at once, so the reason can come from the signal alone.
    same(await failure({ url: `${server}good`, signal: AbortSignal.abort(), retries: 60 }), ['aborted', 0, '']);
    const controller = new AbortController();
    setTimeout(() => controller.abort(), 50);
    same(await failure({ url: `${server}silent`, signal: controller.signal, retries: 60 }), ['aborted', 0, '']);
  },
};
