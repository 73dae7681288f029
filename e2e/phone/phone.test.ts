import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setUpHarness } from '../harness/app';
import { countColours } from '../packed/packedFrame';
import { buyPhone, type Phone } from './phone';

// The script that a Gradle build packs, from the first start on.
const harness = setUpHarness();
const today = 'Birkenfurt, 15. Januar 2027';
/** The button of an edition that is on the phone as a whole. */
const isStored = 'Ausgabe löschen';
const paragraph = /^Eigentlich sollte nur die Heizung erneuert werden/;

/** Opens the edition, and the article in the middle of its first page. */
async function read(phone: Phone) {
  await phone.press(today);
  const page = await phone.until('drawn page', async () => {
    const [first] = await phone.webPages();
    return first && (await first.evaluate(countColours)) > 20 ? first : undefined;
  });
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
  for (const name of ['Mehr', 'Podcasts', 'Hafenrunde', 'Abspielen']) await phone.press(name);
  await phone.until('sound', () => phone.sound);
  await phone.see('Pause');
});

test('what is stored can be read without a network', async (t) => {
  const phone = await buyPhone(t, harness);
  await phone.open();
  await phone.until('whole edition', () => phone.has('pubdays/2027-01-15/birkenfurt/2027-01-15_birkenfurt.exists'));
  await phone.leave();
  phone.hasNetwork = false;
  await phone.open();
  await read(phone);
});

test('a link opens the app with what it names', async (t) => {
  const phone = await buyPhone(t, harness);
  await phone.open('tidegram://org.example.tidegram/article/20270115101001');
  await phone.see(paragraph);
});

test('a push message brings its issue onto the phone while the app is closed', async (t) => {
  const phone = await buyPhone(t, harness);
  await harness.desk('anonymous', { granted: true });
  await harness.desk('withdraw', { day: '2027-01-15' });
  await phone.open();
  await phone.see('Birkenfurt, 14. Januar 2027');
  await phone.see(isStored);
  await phone.leave();
  await harness.desk('publish', { day: '2027-01-15' });
  await phone.receive({ content_available: '1', pubday: '2027-01-15', paper: 'morgenglocke' });
  assert.deepEqual(phone.notifications, ['Die neue Ausgabe ist da']);
  phone.hasNetwork = false;
  await phone.open();
  await phone.see(isStored);
  await read(phone);
});
