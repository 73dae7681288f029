/*
 * Runs each behaviour of the contract as a test of its own, with one fault server for all.
 */
import { contract } from './contract';
import { startFaultServer } from './faultServer';

let server: Awaited<ReturnType<typeof startFaultServer>>;
beforeAll(async () => {
  server = await startFaultServer();
});
afterAll(() => server.stop());

describe.each(Object.entries(contract))('%s', (_facility, behaviours) => {
  test.each(Object.entries(behaviours))('%s', (_name, check) => check(server.address));
});
