import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { BackendKind } from '../../publisher/http/types';
import { setUpHarness } from '../harness/app';
import { countColours } from '../packed/packedFrame';
import { buyPhone, type Phone } from './phone';

// The script that a Gradle build packs, from the first start on.
const harness = setUpHarness();
/**
 * The same day stands in whole, in announced and in the link of a test below, so they change
 * together.
 */
const today = 'Birkenfurt, 15. Januar 2027';
/** The button of an edition that is on the phone as a whole. */
const isStored = 'Ausgabe löschen';
/**
 * phone.has looks for this path; the tests take it as the sign that the edition is stored
 * completely.
 */
const whole = 'pubdays/2027-01-15/birkenfurt/2027-01-15_birkenfurt.exists';
const paragraph = /^Eigentlich sollte nur die Heizung erneuert werden/;

/** Opens the edition, and the article in the middle of its first page. */
async function read(phone: Phone) {
  await phone.press(today);
  // A web page exists before anything is drawn on it. More than 20 colours show that the
  // newspaper's page has been painted, so that the tap below hits something.
  const page = await phone.until('drawn page', async () => {
    const [first] = await phone.webPages();
    return first && (await first.evaluate(countColours)) > 20 ? first : undefined;
  });
  // The point has to lie on the article that begins with paragraph, so it depends on the layout of
  // this first page.
  await page.touchscreen.tap(160, 300);
  await phone.see(paragraph);
}

test('the first start leads to the front page, an edition to its pages, and a page to its articles', async (t) => {
  const phone = await buyPhone(t, harness);
  await phone.open();
  await phone.see('Alle Nachrichten');
  await read(phone);
});

test('an episode plays', async (t) => {
  const phone = await buyPhone(t, harness);
  await phone.open();
  // The order is the way through the app, from the menu down to the play button.
  for (const name of ['Mehr', 'Podcasts', 'Hafenrunde', 'Abspielen']) await phone.press(name);
  // Two things are checked: that something really plays, and that the app shows it.
  await phone.until('sound', () => phone.sound);
  await phone.see('Pause');
});

test('what is stored can be read without a network', async (t) => {
  const phone = await buyPhone(t, harness);
  await phone.open();
  // Without this wait the network could go while parts of the edition are still to come.
  await phone.until('whole edition', () => phone.has(whole));
  await phone.leave();
  // Set before the second start, so that not even its first request gets through.
  phone.network = 'none';
  await phone.open();
  await read(phone);
});

test('after an update the stored newspaper goes on until the new server answers', async (t) => {
  const phone = await buyPhone(t, harness);
  await phone.open();
  await phone.until('whole edition', () => phone.has(whole));
  // The updated app asks a host with "neu." in front, so its server differs from the one that the
  // stored edition came from.
  await phone.update(harness.address().replace('tidegram.', 'neu.tidegram.'));
  // Set before the start, so that the new server fails from the first request on and the app has
  // to live on what it has stored.
  await harness.desk('faults', { path: '^/config/', status: 503 });
  await phone.open();
  await phone.see(isStored);
  await phone.press('Ausgaben');
  await phone.see('Do, 14. Jan. 2027');
  await phone.press('Heute');
  await read(phone);
});

test('a link opens the app with what it names, and only once', async (t) => {
  const phone = await buyPhone(t, harness);
  const link = 'tidegram://org.example.tidegram/article/20270115101001';
  await phone.open(link);
  await phone.see(paragraph);
  phone.endActivity();
  // Started without a link, the app has to show the front page and not the article again.
  await phone.open();
  await phone.see(today);
  phone.endActivity();
  // The same link given anew has to work again: only a fresh start without it must not repeat it.
  await phone.open(link);
  await phone.see(paragraph);
});

/**
 * What the push message carries. Its day is the one that buyOnEve withdraws and the tests publish
 * again.
 */
const announced = { content_available: '1', pubday: '2027-01-15', epaperDate: '2027-01-15', paper: 'morgenglocke' };

/** A phone on the evening before today's issue, of a reader who may read everything. */
async function buyOnEve(t: TestContext, backend?: BackendKind): Promise<Phone> {
  const phone = await buyPhone(t, harness, backend);
  await harness.desk('anonymous', { granted: true });
  // Withdrawn before the first start, so that the app finds the issue of the 14th as the newest.
  await harness.desk('withdraw', { day: '2027-01-15' });
  await phone.open();
  await phone.see('Birkenfurt, 14. Januar 2027');
  // The issue of the 14th has to be stored first, so that what a test sees afterwards concerns the
  // 15th.
  await phone.see(isStored);
  return phone;
}

test('a push message brings its issue onto the phone while the app is closed', async (t) => {
  const phone = await buyOnEve(t);
  await phone.leave();
  await harness.desk('publish', { day: '2027-01-15' });
  await phone.receive(announced);
  assert.deepEqual(phone.notifications, ['Die neue Ausgabe ist da']);
  // With the network gone, whatever is read now must have been stored while the message was
  // handled.
  phone.network = 'none';
  await phone.open();
  await phone.see(isStored);
  await read(phone);
});

test('an issue that arrives while the reader is looking already can be read at once', async (t) => {
  const phone = await buyOnEve(t);
  await phone.leave();
  await harness.desk('publish', { day: '2027-01-15' });
  // Holds the archive back, so that the reader can open the app before the issue is there as a
  // whole.
  await harness.desk('faults', { path: 'pdf.zip', delay: 5000 });
  phone.network = 'cellular';
  await phone.receive(announced, async () => {
    await phone.open();
    await phone.press('Abbrechen');
    await phone.see(today);
  });
  // The button appears only with the complete issue, so the delayed download must have come to its
  // end after all.
  await phone.see(isStored);
  await read(phone);
});

test('who refuses mobile data pays for no issue that a push message announces', async (t) => {
  const phone = await buyOnEve(t, 'fcms');
  phone.putAside();
  // The issue has to be on the server, or the empty lists of requests below would prove nothing.
  await harness.desk('publish', { day: '2027-01-15' });
  await phone.receive(announced);
  phone.network = 'cellular';
  await phone.open();
  await phone.press('Abbrechen');
  // It would have begun with a request for that day alone.
  assert.deepEqual(await harness.requests('fs-date-start=2027-01-15'), []);
  // The same check for the pages of that day, which have an address of their own on this backend.
  assert.deepEqual(await harness.requests('/fcms/seiten/20270115'), []);
});
