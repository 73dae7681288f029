import type { Part, View, WalkedApp } from './app';
import { favouriteIssues, findTitle, type Model, newestDay } from './model';

type Sentence = (view: View, model: Readonly<Model>) => boolean;

/** A line that stands beside title, bar and way back. */
const content = /^- (?!heading|tablist|img$|button "Zurück")/m;

/** What holds soon after the world is well again, whatever has happened before, by the part that shows it. */
const sentences: Record<Part | 'any', Record<string, Sentence>> = {
  home: {
    'the home screen shows the edition that the reader chose': ({ home }, { edition }) =>
      // It may have got a longer name.
      home?.edition.startsWith(edition) === true,
    'the home screen shows the newest issue, or the day that the reader chose': ({ home }, model) =>
      home?.day === (model.chosenDay ?? newestDay(model)),
    'the front page can be seen': ({ home }) => home?.isDim !== true,
    'the issue on the home screen is on the phone, unless the reader has removed it': (
      { home },
      { edition, removed },
    ) => home?.isStored === !removed.includes(`${edition} ${home?.day}`),
  },
  covers: {
    'each favourite shows its newest issue, or that of the day that the reader chose': ({ covers }, model) => {
      const issues = favouriteIssues(model);
      const shown = covers?.map(({ edition, day }) => `${findTitle(model.server, edition)} ${day}`);
      return !shown || !issues || shown.join() === issues.join();
    },
  },
  reader: {
    'an open edition can be read': ({ reader }) => reader === undefined || reader.isReadable,
    'its page on show is the one that the reader turned to': ({ reader }, { page }) =>
      page === undefined || reader?.pages.includes(page) === true,
  },
  bookmarks: {
    'the bookmarks are those that the reader set': ({ bookmarks }, { bookmarks: { onPhone, recent } }) => {
      const isSure = (id: string) => !recent.includes(id);
      return onPhone.filter(isSure).sort().join() === bookmarks.filter(isSure).sort().join();
    },
  },
  any: {
    'there are tabs': ({ tabs }) => tabs.length > 0,
    'the screen on show is the one that the reader opened': ({ address }, { screens }) =>
      screens.length === 0 || address === screens.at(-1),
    'no screen is empty': ({ words }) => words === undefined || content.test(words),
    'every wait ends': ({ words = '' }) => !words.includes('progressbar'),
    'nothing is thrown': ({ thrown }) => thrown.length === 0,
    'no request is repeated without a pause': ({ hurried }) => hurried.length === 0,
  },
};

/** The names of those that don't hold. What is hidden can't be asked for. */
const findBroken = (view: View, model: Readonly<Model>): string[] =>
  Object.entries(sentences)
    .filter(([part]) => !view.hidden?.some((hidden) => hidden === part))
    .flatMap(([, about]) => Object.entries(about))
    .filter(([, holds]) => !holds(view, model))
    .map(([name]) => name);

/** By then the longest of the app's own pauses are over, and what follows them has had its time. */
const PATIENCE = 180_000;
const GLANCE = 5000;

/** Waits until all sentences hold. */
export async function checkSentences(app: WalkedApp, model: Model): Promise<void> {
  let broken: string[] = [];
  let view: View | undefined;
  for (let time = 0; time < PATIENCE; time += GLANCE) {
    await app.pass(GLANCE);
    view = await app.look();
    broken = findBroken(view, model);
    if (broken.length === 0 && view.home?.isStored) {
      const wrong = (await app.checkFiles?.()) ?? [];
      if (wrong.length > 0) broken = [`what lies on the phone is what the newspaper has now (${wrong.join(', ')})`];
    }
    if (broken.length === 0) return;
  }
  const { words = '', ...shown } = view ?? {};
  const facts = `On show: ${JSON.stringify(shown)}\nExpected: ${JSON.stringify(model)}\n${words}`;
  throw new Error(`It doesn't hold that ${broken.join(', nor that ')}.\n${facts}`);
}
