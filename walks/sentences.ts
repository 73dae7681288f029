import type { View, WalkedApp } from './app';
import { issueDays, type Model } from './model';

type Sentence = (view: View, model: Readonly<Model>) => boolean;

/** What holds soon after the world is well again, whatever has happened before. */
const sentences: Record<string, Sentence> = {
  'there are tabs': ({ tabs }) => tabs.length > 0,
  'the home screen shows the edition that the reader chose': ({ home }, { edition }) => home?.edition === edition,
  'the home screen shows the newest issue, or the day that the reader chose': ({ home }, model) => {
    const { edition, chosenDay, known, today, newest } = model;
    return [known, today, newest].some((day) => home?.day === (chosenDay ?? issueDays(edition, day)[0]));
  },
  'an open edition has pages': ({ reader }) => reader === undefined || reader.pages.length > 0,
  'its page on show is the one that the reader turned to': ({ reader }, { page }) =>
    page === undefined || reader?.pages.includes(page) === true,
  'an issue that the reader removed stays away': ({ home }, { removed }) =>
    !home?.isStored || `${home.edition} ${home.day}` !== removed,
  'the bookmarks are those that the reader set': ({ bookmarks }, { bookmarks: { onPhone, recent } }) => {
    const isSure = (id: string) => !recent.includes(id);
    return onPhone.filter(isSure).sort().join() === bookmarks.filter(isSure).sort().join();
  },
  'nothing is thrown': ({ thrown }) => thrown.length === 0,
  'no request is repeated without a pause': ({ hurried }) => hurried.length === 0,
};

/** By then the longest of the app's own pauses are over, and what follows them has had its time. */
const PATIENCE = 180_000;
const GLANCE = 5000;

/** Waits until all sentences hold. */
export async function checkSentences(app: WalkedApp, model: Model): Promise<void> {
  let broken: string[] = [];
  let view: View | undefined;
  for (let time = 0; time < PATIENCE; time += GLANCE) {
    await app.pass(GLANCE);
    const seen = await app.look();
    view = seen;
    broken = Object.keys(sentences).filter((name) => !sentences[name]?.(seen, model));
    if (broken.length === 0) return;
  }
  const facts = `On show: ${JSON.stringify(view)}\nExpected: ${JSON.stringify(model)}`;
  throw new Error(`It doesn't hold that ${broken.join(', nor that ')}.\n${facts}`);
}
