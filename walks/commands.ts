import { tabbar } from '../publisher/config/screens';
import type { Fault } from '../publisher/desk/faults';
import type { WalkedApp } from './app';
import {
  dayAfter,
  deskName,
  editionsOf,
  findTitle,
  isLocal,
  issueDays,
  type Model,
  newestDay,
  newModel,
} from './model';
import { checkSentences } from './sentences';

/** The home screen, an open edition that lies over it, or a screen that lies over both. */
export type Place = 'home' | 'edition' | 'elsewhere';

type Command = {
  /** Readers touch what lies in front of them. In another place their command is nothing. */
  where?: Place;
  /** Always, when absent. */
  when?: (model: Readonly<Model>) => boolean;
  /** How many there are to choose from, when absent one. */
  choices?: number;
  /** Changes the model as well. */
  run: (app: WalkedApp, model: Model, choice: number) => Promise<void>;
};

/** Of the choices that there are now. */
const pick = <Item>(items: readonly Item[], choice: number): Item | undefined => items[choice % items.length];

/** Has the reader open another screen, from which back leads to what is on show now. */
async function open(app: WalkedApp, model: Model, opening: () => Promise<void> | undefined): Promise<void> {
  const { reader, address } = await app.look();
  await opening();
  const opened = (await app.look()).address;
  if (!opened || opened === address) return;
  model.page = reader?.pages[0];
  model.screens.push(opened);
}

/**
 * The newest day, unless the app may not know of it yet, and older ones that no list has ever begun with: else the app
 * would take them for the newest.
 */
const daysToChoose = (model: Model) => [
  model.hasNews ? undefined : newestDay(model),
  ...issueDays(model.edition, model.firstDay, 100).slice(1),
];

const isOpen = (model: Readonly<Model>) => model.isOpen;

/** Milliseconds that an unhindered login may take. */
const LOGIN = 5000;
/** And a start, or the opening of an issue. */
const START = 10_000;
/** And the archive of an issue. */
const ARRIVAL = 200;
const SHORTEST_SESSION = 60_000;

const EPAPER = '/(epaper|hugo|fcms)/';
const troubles: Fault[] = [
  { path: '.', delay: 5000 },
  { path: EPAPER, status: 500 },
  { path: EPAPER, stall: true },
  { path: '/config/', status: 500 },
  { path: '/konto/', status: 500 },
  { path: '.', stall: true },
  { path: EPAPER, cutAfter: 2000 },
  { path: '/grids/', status: 500 },
  // An app that is updated looks in a new folder.
  { path: '/config/[2-9]', status: 404 },
];

/** Those of these commands that are possible, at once. */
async function perform(app: WalkedApp, model: Model, ...names: string[]): Promise<void> {
  for (const name of names) if (commands[name]?.when?.(model) !== false) await commands[name]?.run(app, model, 0);
}

/** What puts the world in order, whatever has happened. */
const cure = [
  'the network comes back',
  'the phone finds a Wi-Fi',
  'the servers are well again',
  'the phone has room again',
  'the app is started',
  'the reader comes back',
  'the reader looks in again',
  'the reader answers about mobile data',
];

/** Each walk ends with it. */
export const REST = 'all is well';

/** What readers do, and what the world does meanwhile. */
export const commands: Record<string, Command> = {
  'the reader leaves the app': {
    when: isOpen,
    async run(app, model) {
      model.isOpen = false;
      await app.leave();
    },
  },
  'the reader comes back': {
    when: ({ isRunning, isOpen }) => isRunning && !isOpen,
    async run(app, model) {
      Object.assign(model, { isOpen: true, hasNews: false });
      await app.comeBack();
    },
  },
  'the reader looks in again': {
    when: ({ isOpen, hasNews }) => isOpen && hasNews,
    run: (app, model) => perform(app, model, 'the reader leaves the app', 'the reader comes back'),
  },
  'the app is closed': {
    when: ({ isRunning }) => isRunning,
    async run(app, model) {
      const gone = { page: undefined, screens: [], chosenDay: undefined, removed: [] };
      Object.assign(model, { isOpen: false, isRunning: false, ...gone });
      await app.close();
    },
  },
  'the app is started': {
    when: ({ isRunning }) => !isRunning,
    async run(app, model) {
      Object.assign(model, { isOpen: true, isRunning: true, hasNews: false });
      await app.start();
    },
  },
  'the reader chooses edition': {
    where: 'home',
    when: isOpen,
    choices: 3,
    async run(app, model, choice) {
      const others = editionsOf(model.server).filter((title) => title !== model.edition);
      const edition = pick(others, choice);
      if (!edition || !(await app.chooseEdition(edition))) return;
      Object.assign(model, { edition, favourites: [edition], chosenDay: undefined });
    },
  },
  'the reader chooses day': {
    where: 'home',
    when: isOpen,
    choices: 4,
    async run(app, model, choice) {
      const [newest, ...older] = daysToChoose(model);
      const day = pick([newest, ...older.slice(0, 3)], choice);
      if (day && (await app.chooseDay(day))) model.chosenDay = day === newest ? undefined : day;
    },
  },
  'the reader pulls the home screen': { where: 'home', when: isOpen, run: (app) => app.pull() },
  'the reader opens the edition': { where: 'home', when: isOpen, run: (app) => app.openEdition() },
  'the reader turns pages': {
    where: 'edition',
    when: isOpen,
    choices: 6,
    async run(app, model, choice) {
      await app.turnPages(choice + 1);
      model.page = (await app.look()).reader?.pages[0];
    },
  },
  'the reader turns the device': {
    when: isOpen,
    async run(app, model) {
      await app.turnDevice();
      const pages = (await app.look()).reader?.pages;
      // Of two pages side by side, the left one is on show when the device is turned back.
      if (model.page && pages?.includes(model.page)) model.page = pages[0];
    },
  },
  'the reader closes the edition': {
    where: 'edition',
    when: isOpen,
    async run(app, model) {
      model.page = undefined;
      if (model.screens.at(-1) === (await app.look()).address) model.screens.pop();
      await app.closeEdition();
    },
  },
  'the reader switches tab': {
    where: 'home',
    when: isOpen,
    choices: 8,
    run: (app, _model, choice) => app.switchTab(choice),
  },
  'the reader removes the issue': {
    where: 'home',
    // The magazine comes back with each issue that it is bound into.
    when: ({ isOpen, edition }) => isOpen && isLocal(edition),
    async run(app, model) {
      const { home } = await app.look();
      if (!home?.isStored) return;
      model.removed.push(`${model.edition} ${home.day}`);
      await app.removeEdition();
    },
  },
  'the reader sets or deletes a bookmark': {
    where: 'edition',
    when: isOpen,
    async run(app, { bookmarks }) {
      const article = await app.bookmark();
      if (!article) return;
      const others = bookmarks.onPhone.filter((id) => id !== article);
      bookmarks.onPhone = others.length < bookmarks.onPhone.length ? others : [...others, article];
      bookmarks.recent.push(article);
    },
  },
  'the reader follows a link to day': {
    // Without an answer from the servers, the reader is told so and stays where they are.
    when: ({ isOpen, isOnline, isTroubled }) => isOpen && isOnline && !isTroubled,
    choices: 3,
    async run(app, model, choice) {
      const [newest, ...older] = daysToChoose(model);
      const day = pick([newest, older[0], older.at(-1)], choice);
      if (!day || !(await app.look()).home) return;
      const chosenDay = day === newest ? undefined : day;
      Object.assign(model, { chosenDay, page: undefined, screens: [] });
      await app.followLink(`pubday/${day}`);
      await app.pass(START);
    },
  },
  'the reader looks into another issue': {
    where: 'home',
    when: ({ isOpen, isOnline, isTroubled }) => isOpen && isOnline && !isTroubled,
    choices: 8,
    async run(app, model, choice) {
      const title = pick(editionsOf(model.server), choice);
      const day = title && issueDays(title, model.firstDay, 100)[choice % 3];
      if (day) await app.lookInto?.(day, title);
    },
  },
  'the reader ticks favourite': {
    where: 'home',
    when: isOpen,
    choices: 4,
    async run(app, model, choice) {
      const title = pick(editionsOf(model.server), choice);
      const others = model.favourites.filter((favourite) => favourite !== title);
      const favourites = title && others.length === model.favourites.length ? [...others, title] : others;
      const [edition] = favourites;
      if (!title || !edition || !(await app.tickFavourite?.(title))) return;
      if (edition !== model.edition) model.chosenDay = undefined;
      Object.assign(model, { favourites, edition });
    },
  },
  'the reader opens the covers': {
    where: 'home',
    when: isOpen,
    run: (app, model) => open(app, model, () => app.openCovers?.()),
  },
  'the reader swipes to cover': {
    where: 'elsewhere',
    when: isOpen,
    choices: 3,
    async run(app, model, choice) {
      const edition = findTitle(model.server, await app.swipeCovers?.(choice));
      // On a chosen day, the covers are those of that day.
      if (edition) model.edition = edition;
    },
  },
  'the reader opens a cover': {
    where: 'elsewhere',
    // Over mobile data the reader is asked first, and it opens by itself when there is Wi-Fi.
    when: ({ isOpen, isMobile }) => isOpen && !isMobile,
    run: (app, model) => open(app, model, () => app.openCover?.()),
  },
  'the reader chooses a range': {
    where: 'elsewhere',
    // Tomorrow's issue may be out, and the app need not know of it.
    when: ({ isOpen, newest, today }) => isOpen && newest === today,
    choices: 10,
    async run(app, model, choice) {
      const day = choice === 0 ? dayAfter(model.today) : dayAfter(model.firstDay, -choice);
      // Without an issue on that day, the one on show stays.
      if ((await app.chooseRange?.(day)) && issueDays(model.edition, day, 1)[0]) model.chosenDay = day;
    },
  },
  'the reader answers about mobile data': {
    when: isOpen,
    choices: 3,
    run: async (app, _model, choice) => app.allowMobileData?.(pick(['no', 'once', 'always'], choice) ?? 'no'),
  },
  'the reader logs in': {
    where: 'home',
    // Whether a login works that the network leaves half-way is a matter of luck.
    when: ({ isOpen, isLoggedIn, isOnline, isTroubled }) => isOpen && !isLoggedIn && isOnline && !isTroubled,
    async run(app, model) {
      const { bookmarks } = model;
      if (!(await app.logIn('wiebke', 'gezeiten'))) return;
      model.isLoggedIn = true;
      bookmarks.recent.push(...bookmarks.onPhone, ...bookmarks.unsure);
      bookmarks.onPhone = [...new Set([...bookmarks.onPhone, ...bookmarks.inAccount])];
      await app.pass(LOGIN);
    },
  },
  'the reader logs out': {
    where: 'home',
    when: ({ isOpen, isLoggedIn }) => isOpen && isLoggedIn,
    async run(app, model) {
      if (!(await app.logOut())) return;
      model.isLoggedIn = false;
      const { bookmarks } = model;
      model.bookmarks = { ...bookmarks, onPhone: [], recent: [], unsure: [...bookmarks.unsure, ...bookmarks.recent] };
    },
  },
  'the reader opens tab': {
    where: 'home',
    when: isOpen,
    choices: 4,
    run: (app, model, choice) => open(app, model, () => app.openTab?.(choice + 1)),
  },
  'the reader searches': {
    where: 'home',
    when: isOpen,
    run: (app, model) => open(app, model, () => app.search?.('Brücke')),
  },
  'the reader chooses section': {
    where: 'edition',
    when: isOpen,
    choices: 30,
    async run(app, model, choice) {
      if (!app.chooseSection) return;
      await app.chooseSection(choice);
      model.page = (await app.look()).reader?.pages[0];
    },
  },
  'the reader opens the contents': {
    where: 'edition',
    when: isOpen,
    run: (app, model) => open(app, model, () => app.openContents?.()),
  },
  'the reader opens an article': {
    when: isOpen,
    run: (app, model) => open(app, model, () => app.openArticle?.()),
  },
  'the reader goes back': {
    where: 'elsewhere',
    when: isOpen,
    async run(app, model) {
      model.screens.pop();
      await app.goBack?.();
    },
  },

  'the network goes': {
    when: ({ isOnline }) => isOnline,
    async run(app, model) {
      Object.assign(model, { isOnline: false, isMobile: false });
      await app.setNetwork('none');
    },
  },
  'the network comes back': {
    when: ({ isOnline }) => !isOnline,
    async run(app, model) {
      model.isOnline = true;
      await app.setNetwork('wifi');
    },
  },
  'the phone leaves the Wi-Fi': {
    when: ({ isOnline, isMobile }) => isOnline && !isMobile,
    async run(app, model) {
      model.isMobile = true;
      await app.setNetwork('mobile');
    },
  },
  'the phone finds a Wi-Fi': {
    when: ({ isMobile }) => isMobile,
    async run(app, model) {
      model.isMobile = false;
      await app.setNetwork('wifi');
    },
  },
  'the phone fills up': {
    when: ({ isFull }) => !isFull,
    async run(app, model) {
      model.isFull = true;
      await app.setFull(true);
    },
  },
  'the phone has room again': {
    when: ({ isFull }) => isFull,
    async run(app, model) {
      model.isFull = false;
      await app.setFull(false);
    },
  },
  'the servers have trouble': {
    choices: troubles.length,
    async run(app, model, choice) {
      model.isTroubled = true;
      await app.setFault(pick(troubles, choice));
    },
  },
  'the servers forget all sessions': {
    async run(app) {
      await app.pass(SHORTEST_SESSION);
      await app.desk('expire', { tickets: true, tokens: true });
    },
  },
  'the servers are well again': {
    when: ({ isTroubled }) => isTroubled,
    async run(app, model) {
      model.isTroubled = false;
      await app.setFault();
    },
  },
  'days go by': {
    when: ({ isOpen }) => !isOpen,
    choices: 3,
    async run(app, model, choice) {
      model.today = dayAfter(model.today, choice + 1);
      if (model.newest < model.today) model.newest = model.today;
      await app.turnTo(model.today);
    },
  },
  'the app is updated': {
    when: ({ isRunning }) => !isRunning,
    run: async (app) => app.update?.(),
  },
  'the reader gets a new phone': {
    when: ({ isRunning }) => !isRunning,
    async run(app, model) {
      if (!app.replacePhone) return;
      const { server, firstDay, bookmarks } = model;
      const { edition, favourites, removed } = newModel(server, firstDay);
      Object.assign(model, { edition, favourites, removed, brought: undefined, isLoggedIn: false });
      model.bookmarks = { ...bookmarks, onPhone: [], recent: [], unsure: [...bookmarks.unsure, ...bookmarks.recent] };
      await app.replacePhone();
    },
  },
  'the reader reads a stored issue offline': {
    where: 'home',
    when: ({ isOpen, chosenDay }) => isOpen && chosenDay === undefined,
    async run(app, model) {
      const stored = (await app.look()).home;
      // A start leads to the newest issue, which may have come out since the reader chose this one.
      if (!stored?.isStored || stored.day !== newestDay(model)) return;
      await perform(app, model, 'the network goes', 'the app is closed', 'the app is started');
      await app.pass(START);
      await app.openEdition();
      await app.pass(START);
      const { reader } = await app.look();
      if (reader?.isReadable && reader.edition === stored.edition && reader.day === stored.day) return;
      throw new Error(`${stored.edition} ${stored.day} can't be read offline: ${JSON.stringify(reader)}`);
    },
  },
  'the reader opens what a push message has just brought': {
    where: 'home',
    // Messages are about the first edition that a reader had, and need access to it.
    when: (model) =>
      model.isOpen &&
      model.isLoggedIn &&
      model.isOnline &&
      !(model.isMobile || model.isTroubled || model.isFull || model.hasNews || model.chosenDay) &&
      // Where the publisher holds issues back, those that have arrived wait too.
      !(model.server === 'zarn' && model.isHeldBack) &&
      model.newest === model.today &&
      model.edition === editionsOf(model.server)[0],
    choices: 4,
    async run(app, model, choice) {
      const day = dayAfter(model.today);
      // One server's issues come page by page, and only when the reader is back.
      if (!app.announce || model.server === 'fcms' || !issueDays(model.edition, day, 1)[0]) return;
      await perform(app, model, 'the reader leaves the app', 'the publisher puts out the next issue');
      await app.announce(day);
      await perform(app, model, 'the reader comes back');
      await app.pass(ARRIVAL * (choice + 1));
      await perform(app, model, 'the network goes');
      await app.pass(START);
      await app.openEdition();
      await app.pass(START);
      const { reader } = await app.look();
      model.brought = `${model.edition} ${day}`;
      if (reader?.isReadable && reader.day === day) return;
      throw new Error(`${model.edition} ${day} has arrived and can't be read: ${JSON.stringify(reader)}`);
    },
  },
  'the publisher puts out the next issue': {
    async run(app, model) {
      await app.desk('publish', { day: dayAfter(model.today) });
      Object.assign(model, { newest: dayAfter(model.today), hasNews: model.hasNews || model.isOpen });
    },
  },
  'a push message tells of the newest issue': {
    // Elsewhere it would be a matter of luck whether an issue is there before its day.
    when: ({ isHeldBack, newest, today }) => !isHeldBack || newest === today,
    run: async (app, { newest }) => app.announce?.(newest),
  },
  'the publisher holds issues back until the morning': {
    // Only one server says when issues are ready. One that was on show already doesn't go.
    when: ({ server, isHeldBack, newest, today }) => server === 'zarn' && !isHeldBack && newest === today,
    async run(app, model) {
      await app.desk('ready', { time: '+5' });
      Object.assign(model, { isHeldBack: true, hasNews: model.hasNews || model.isOpen });
    },
  },
  'the publisher corrects page': {
    choices: 6,
    async run(app, model, choice) {
      const day = issueDays(model.edition, model.today)[0];
      await app.desk('pages', { edition: deskName(model.edition), day, page: choice + 1 });
      model.hasNews ||= model.isOpen;
    },
  },
  'the publisher renames edition': {
    choices: 4,
    async run(app, { server }, choice) {
      const title = pick(editionsOf(server), choice);
      if (title) await app.desk('rename', { edition: deskName(title), title: `${title} und Umland` });
    },
  },
  'the publisher renames the tabs': {
    async run(app) {
      const tabs = tabbar.tabs.map((tab) => ({ ...tab, name: `${tab.name} neu` }));
      await app.desk('documents', { path: '/config/config.json', merge: { tabbar: { tabs } } });
    },
  },

  [REST]: {
    async run(app, model) {
      await perform(app, model, ...cure);
      await checkSentences(app, model);
      const { bookmarks: onPhone, hidden } = await app.look();
      if (hidden?.includes('bookmarks')) return;
      const known = model.isLoggedIn ? { inAccount: onPhone, unsure: [] } : {};
      model.bookmarks = { ...model.bookmarks, ...known, onPhone, recent: [] };
    },
  },
};
