/*
 * Runs the common contract on the device's files, then two cases of their own: handing files to
 * other apps, and the link that opened the app. One fault server is started before all tests and
 * stopped after them, and each check gets its address.
 */
import { documents } from '@/platform/documents';
import { links } from '@/platform/links';
import { mail } from '@/platform/mail';
import { reloadApp } from '@/platform/reloadApp';
import { shareFile } from '@/platform/share';
import { contract } from './contract';
import { startFaultServer } from './faultServer';
import { handOver as mockHandOver, received } from './standIns/sharing';
import { StandInXMLHttpRequest } from './standIns/xmlHttpRequest';

// Jest moves these mocks above the imports and lets their factories use only outside variables
// whose names begin with "mock", hence `mockHandOver`.
jest.mock('expo', () => ({
  reloadAppAsync: async () => {},
  requireNativeModule: () => mockHandOver,
}));
jest.mock('expo-linking', () => ({ getInitialURL: async () => 'tidegram://reading/2027-01-15' }));

// The files that run on Android, with a stand-in for each native module.
let server: Awaited<ReturnType<typeof startFaultServer>>;
beforeAll(async () => {
  // Node has neither of these, so they are put in place before any check runs.
  Object.assign(globalThis, {
    XMLHttpRequest: StandInXMLHttpRequest,
    requestIdleCallback: (work: () => void) => setImmediate(work),
  });
  server = await startFaultServer();
});
afterAll(() => server.stop());

describe.each(Object.entries(contract))('%s', (_facility, behaviours) => {
  test.each(Object.entries(behaviours))('%s', (_name, check) => check(server.address));
});

test('another app gets files together with their texts, and shared ones under the name that they were given', async () => {
  const address = `${documents.root}pdf/4711 #1.pdf`;
  await documents.write(address, 'page');
  const texts = { title: 'Hafenfest', text: 'Lies das!\n\nhttps://a.example/4711' };
  await shareFile({ address, type: 'application/pdf', name: 'Stadt/Land 2027-01-15 #1.pdf', ...texts });
  await mail.compose({
    recipients: ['a@b.example'],
    subject: 'Lob',
    body: '<b>Moin</b>',
    attachments: [address, address],
  });
  // The slash in "Stadt/Land" would part folders in a file name and becomes a hyphen. The mail's
  // attachments keep the name from their address, and the same address given twice arrives as two
  // files.
  expect(received).toEqual([
    { files: [['Stadt-Land 2027-01-15 #1.pdf', 'page']], subject: texts.title, text: texts.text },
    { files: Array(2).fill(['4711 #1.pdf', 'page']), subject: 'Lob', text: '<b>Moin</b>' },
  ]);
});

// The mock gives the same link at each call. The first reading after a reload has to hide it, and
// the one after that gives it again.
test('the link that opened the app is followed once, not again after a reload', async () => {
  expect(await links.initial()).toBe('tidegram://reading/2027-01-15');
  await reloadApp();
  expect(await links.initial()).toBeNull();
  expect(await links.initial()).toBe('tidegram://reading/2027-01-15');
});
