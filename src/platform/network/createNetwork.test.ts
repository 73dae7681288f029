/*
 * Tests the joining of device connection and reachability test against a local server whose paths
 * answer in different ways. Each test gets a network of its own from `connect`, drives the
 * device's side by `change` and reads results through `next`. Tests that leave a watch running end
 * with `change(offline)`, which stops its timers.
 */
import { startFaultServer } from '../contract/faultServer';
import { type ConnectionSource, createNetwork } from './createNetwork';
import type { NetworkState } from './types';

let server: Awaited<ReturnType<typeof startFaultServer>>;
beforeAll(async () => {
  server = await startFaultServer();
});
afterAll(() => server.stop());

const online: NetworkState = { type: 'wifi', isConnected: true, isInternetReachable: true };
const offline: NetworkState = { type: 'none', isConnected: false, isInternetReachable: false };

/**
 * Stands in for the device: `change` sets the state for `read` before it tells the listener, so
 * both ways agree.
 */
function connect() {
  let current = online;
  let tell: Parameters<ConnectionSource['onChange']>[0] = () => {};
  const network = createNetwork({
    read: async () => current,
    onChange(listener) {
      tell = listener;
      // Told during `createNetwork`, so the network is online before a test configures anything.
      tell(current);
    },
  });
  const change = (next: NetworkState) => {
    current = next;
    tell(next);
  };
  const next = () =>
    new Promise<boolean | null>((resolve) => {
      // The listener isn't called before `onChange` has returned, so `stop` is set by the time it
      // is used.
      const stop = network.onChange((state) => {
        stop();
        resolve(state.isInternetReachable);
      });
    });
  const whenReachable = async () => {
    let isReachable = await next();
    // A known state is told to each new listener, so this asks again and again while it is still
    // false.
    for (let tries = 0; !isReachable && tries < 500; tries++) isReachable = await next();
    expect(isReachable).toBe(true);
  };
  // After a success the next request would come a minute later, beyond the test's end; after a
  // failure it comes after 20 ms. Only "silent" has a short time-out, as it has to run into it.
  const test = (path: string, isActive = true, onTested?: (status: number) => void) =>
    network.configure({
      url: server.address + path,
      expectedStatus: 200,
      interval: 60_000,
      retryInterval: 20,
      timeout: path === 'silent' ? 50 : 10_000,
      shouldTest: () => isActive,
      onTested,
    });
  return { network, change, next, whenReachable, test };
}

test('the internet is reachable when the test address gives the expected answer', async () => {
  const { network, next, whenReachable, test, change } = connect();
  const statuses: number[] = [];
  test('good', true, (status) => statuses.push(status));
  // The device's own "reachable" no longer counts once an address is configured, and the first
  // answer isn't in yet.
  expect((await network.fetch()).isInternetReachable).toBeNull();
  expect(await next()).toBe(true);
  test('missing', true, (status) => statuses.push(status));
  expect(await next()).toBe(false);
  // Checked right after the first 404, before the retry 20 ms later can add another.
  expect(statuses).toEqual([200, 404]);
  test('silent');
  expect(await next()).toBe(false);

  // Two refusals, then the expected answer.
  test('flaky/network');
  expect(await next()).toBe(false);
  await whenReachable();
  // Offline, the device's word counts again, although the last test succeeded.
  change(offline);
  expect(await network.fetch()).toEqual(offline);
});

test('finds another page when the first one is gone for good', async () => {
  const { network, next, whenReachable, change } = connect();
  const terms = { expectedStatus: 200, interval: 60_000, retryInterval: 20, timeout: 10_000, shouldTest: () => true };
  const otherwise = { url: `${server.address}good`, expectedStatus: 200 };
  network.configure({ ...terms, url: `${server.address}missing`, otherwise });
  // The first page has failed; the next attempt, 20 ms later, goes to the other one.
  expect(await next()).toBe(false);
  await whenReachable();
  change(offline);
});

test('goes on testing when an aborted request never ends', async () => {
  const { next, test, change } = connect();
  // This promise ignores the abort signal, so only the watch's own time-out can end the wait.
  const request = jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(new Promise(() => {}));
  test('silent');
  expect(await next()).toBe(false);
  test('good');
  expect(await next()).toBe(true);
  request.mockRestore();
  change(offline);
});

test('nothing is tested while the app is away, nor offline', async () => {
  const { network, test, change } = connect();
  const tested = jest.fn();
  test('good', false, tested);
  // Time for several rounds at 20 ms, each of which asks `shouldTest` and sends nothing.
  await new Promise((resolve) => setTimeout(resolve, 60));
  change(offline);
  test('good', true, tested);
  await new Promise((resolve) => setTimeout(resolve, 60));
  expect(tested).not.toHaveBeenCalled();
  expect((await network.fetch()).isInternetReachable).toBe(false);
});

test('a new listener hears the present state, but not what is still being looked up', async () => {
  const { network, test, change, next } = connect();
  change(offline);
  // The change came before anyone listened, so this is the present state being told.
  expect(await next()).toBe(false);
  test('silent');
  change(online);
  const early = jest.fn();
  const stop = network.onChange(early);
  // Long enough for the present state to be told, but short of the 50 ms after which the test
  // would answer false.
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(early).not.toHaveBeenCalled();
  stop();
  change(offline);
});

test('without a test address the device decides', async () => {
  expect(await connect().network.fetch()).toEqual(online);
});
